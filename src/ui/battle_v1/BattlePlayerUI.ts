/*
 * Lays out the stage of a battle from back to front: black ground, scene picture, a
 * half-transparent veil, light and mask, then figures, effects, the clock and the top banner. The
 * veil is declared before the figures, so it darkens the scene and not the fighters.
 */
import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/**
 * Shared by the scene picture and its veil, so that the veil covers exactly the picture.
 */
const scene = { y: 478, width: 750, height: 728 } as const;
const screen = { width: 750, height: 1334 } as const;

/**
 * The scene picture has its anchor at the middle and x 375, half of 750, so it covers 0 to 750
 * just as the veil does from x 0.
 */
export class BattlePlayerUI extends layout(View, screen, {
  ui_ground: image({ ...stretched('bg_black'), ...screen }),
  m_bgImg: image({ ...scene, x: 375, anchorX: 0.5 }),
  darker: image({ ...stretched('bg_black'), ...scene, alpha: 0.5 }),
  ui_light: image({ y: 690, skin: 'ui/battle_light.png' }),
  ui_mask: image({ skin: 'ui/skin_node_bg_mask.png' }),
  m_outlookView: box(screen),
  m_effectLayer: box(screen),
  m_elapseSeconds: label({
    x: 676,
    anchorX: 0.5,
    y: 498,
    width: 130,
    fontSize: 18,
    color: '#ffffff',
    stroke: 2,
    strokeColor: '#000000',
    align: 'right',
    valign: 'middle',
  }),
  ui_topBannerPH: box({ width: 750, height: 152 }),
}) {}

/** The ground of the figures: the right side mirrors the left one within its width. */
export class BattlePlayerUnitsPanelUI extends layout(View, screen, {}) {}
