/*
 * Lays out the battle line and the marker of a single fighter. The line view stacks layers of
 * equal size for ground effects, positions and throws, and has touch off as a whole so that it
 * never takes a tap from the controls.
 */
import { box, image, label, layout, View } from 'engine';

/**
 * Equal for the stacked layers, so that one x means the same place in each of them. The line's
 * middle at y 105 comes to 480 + 105 = 585 on the screen.
 */
const layer = { y: 480, width: 750, height: 250 } as const;

/** The line on which a battle is fought, with its fighters, the effects on the ground and the aim of a throw. */
export class BattlePlayerPosLineUI extends layout(
  View,
  { width: 750, height: 1334, touch: 'off' },
  {
    ui_posEffect: box(layer),
    m_posView: box(layer, {
      m_posLine: image({ x: 375, y: 105, anchorX: 0.5, anchorY: 0.5, skin: 'ui/battle_pos_line.png' }),
    }),
    ui_throwView: box(layer),
    ui_throwSpansView: box({ ...layer, alpha: 0.6 }),
    ui_throwSpanEffect: box(layer),
  },
) {}

/**
 * Shared by the marker, its inner boxes and the selection picture. The visible name plate fills
 * the lower part, 18 + 23 = 41, and the upright line stands on the right edge at x 75.
 */
const plate = { width: 75, height: 41 } as const;

/** One fighter on the line. */
export class BattleUnitPosViewUI extends layout(
  View,
  { ...plate, anchorY: 0.5 },
  {
    ui_inner: box(plate, {
      m_battlePosVLine: image({ x: 75, height: 100, anchorX: 0.5, alpha: 0, skin: 'ui/battle_pos_v_line_1.png' }),
      ui_offset: box(plate, {
        ui_plate: image({ y: 18, width: 75, height: 23, skin: 'ui/p_115.png', sizeGrid: '10,10,10,10' }),
        m_nameLabel: label({
          y: 5,
          height: 12,
          fontSize: 16,
          bold: true,
          color: '#ffffff',
          stroke: 2,
          strokeColor: '#000000',
          valign: 'middle',
        }),
        m_selectImg: image({ ...plate, skin: 'ui/battle_pos_view1.png' }),
        m_buffView: box({ x: 80, y: 14, width: 150, height: 30 }),
      }),
      m_circle: box(
        { width: 8, height: 8, anchorX: 0.5, anchorY: 0.5 },
        { ui_me: image({ x: 4, y: 4, anchorX: 0.5, anchorY: 0.5, skin: 'ui/battle_mypos.png', visible: false }) },
      ),
    }),
  },
) {}
