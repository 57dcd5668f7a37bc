/*
 * Guides the player with a hint panel and arrows over a slightly darkened screen, and with four
 * covers that leave a gap for the button to tap.
 */
import { button, html, image, label, layout, View } from 'engine';
import { blocker } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/**
 * The view and its dark layer both take this size, so they cover the same area.
 */
const screen = { width: 750, height: 1334 } as const;
/** The drawn arrow points up. */
const arrow = (x: number, y: number, rotation: number) =>
  image({ x, y, rotation, anchorX: 0.5, anchorY: 0.5, skin: 'ui/guide_array.png', visible: false });

/**
 * The view lets taps through and the dark layer takes none, so blocking is left to the children.
 * The four covers have no place or size yet and must be laid around the target first. The arrows'
 * middles stand 24 outside the panel's edges, as 504 is 480 + 24.
 */
export class GuideViewUI extends layout(
  View,
  { ...screen, mouseThrough: true },
  {
    m_mask: image({ ...stretched('bg_black'), ...screen, alpha: 0.2, touch: 'off' }),
    // Four covers around the button that the player shall tap.
    m_blockT: button({}),
    m_blockL: button({}),
    m_blockR: button({}),
    m_blockB: button({}),
    m_panel: image(
      { x: 135, y: 517, ...stretched('p_005'), width: 480, height: 200 },
      {
        m_hint: html({ x: 13, y: 18, width: 453 }),
        m_icon: image({ x: -30, y: -36, skin: 'ui/guide_icon.png' }),
        m_arrowB: arrow(240, 224, 180),
        m_arrowL: arrow(-24, 100, -90),
        m_arrowT: arrow(240, -24, 0),
        m_arrowR: arrow(504, 100, 90),
      },
    ),
    m_clickView: blocker(),
    m_debugLabel: label({ text: '--', visible: false }),
  },
) {}
