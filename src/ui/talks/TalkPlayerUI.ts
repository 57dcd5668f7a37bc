/*
 * Lays out a talk over the full 750 by 1334 stage. Children are drawn in order: the shade and the
 * blocker lie at the bottom, then come the frames, the photo and the place of the bust, and the
 * text box with its options is on top.
 */
import { box, html, image, layout, View } from 'engine';
import { blocker } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/**
 * Counts from `ui_text` at (32, 636), so on the stage the paper starts at (20, 573). Both grounds
 * spread it and cover the same spot.
 */
const paper = { x: -12, y: -63, width: 709, height: 204 } as const;

export class TalkPlayerUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_shade: image({ ...stretched('bg_black'), width: 750, height: 1334, alpha: 0.4 }),
    ui_blocker: blocker(),
    ui_frame1: image({ x: -1, y: 550, ...stretched('p_010'), width: 755, height: 270 }),
    ui_frame2: image({ x: 22, y: 616, ...stretched('p_116'), width: 705, height: 177 }),
    /** The photo lies half under the paper; the head stands out over its edge. */
    ui_photo: image({ x: 154, y: 586, anchorX: 0.5, anchorY: 0.5, rotation: -5, skin: 'ui/skin_dlg_pic_back2.png' }),
    ui_bustPH: box({ x: 35, y: 400, width: 225, height: 246 }),
    ui_text: box(
      { x: 32, y: 636, width: 680 },
      {
        ui_narrationBg: image({ ...paper, ...stretched('talk_7') }),
        ui_speechBg: image({ ...paper, ...stretched('talk_6') }),
        ui_rewardPH: box({ x: 36, y: 150 }),
        ui_content: html({ x: 36, y: -20, width: 615, style: { fontSize: 24, color: '#000000', leading: 10 } }),
        ui_options: box({ x: 35, y: 160, width: 610, height: 54 }),
      },
    ),
  },
) {}
