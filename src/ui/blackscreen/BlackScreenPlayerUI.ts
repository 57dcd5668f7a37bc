/*
 * Lays out a black screen that tells a story either as scrolling text or as a picture with text
 * below it. The picture page starts hidden, so text is what shows at first; switch the two
 * together. The blocker is declared last and lies over the rest.
 */
import { box, html, image, label, layout, panel, View } from 'engine';
import { blocker } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/**
 * The ground, the content, the picture page and its picture share this size, so that none of them
 * leaves a gap at the edge.
 */
const screen = { width: 750, height: 1334 } as const;

export class BlackScreenPlayerUI extends layout(View, screen, {
  ui_black: image({ ...stretched('bg_black'), ...screen }),
  ui_content: box(screen, {
    ui_textPanel: panel({ x: 75, y: 375, width: 600, height: 809 }),
    ui_imgPage: box(
      { ...screen, visible: false },
      {
        ui_img: image(screen),
        ui_imgText: html({ x: 75, y: 960, width: 600, height: 210 }),
      },
    ),
  }),
  ui_bottom: image({ y: 1197, skin: 'ui/skin_bottom.png' }),
  ui_top: image({ skin: 'ui/top_banner.png' }),
  ui_tip: label({ x: 495, y: 1248, text: '点击屏幕...', fontSize: 40, color: '#FFFFFF' }),
  ui_blocker: blocker(),
}) {}
