/*
 * Lays out the screen shown when the player is down: a shade and a blocker over the whole stage,
 * and a panel with advice, the lost items and a revive button. Either m_dropChanges or ui_noDrop
 * tells the outcome. Both start hidden, so the code that opens the view has to pick one.
 */
import { box, image, label, layout, panel, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { actionButton, blocker, frame } from './parts';

/**
 * Four lines of 24 with a leading of 5 take 111 pixels, from 89 to 200 inside the 234 high band.
 * There is room for one more line.
 */
const ADVICE = [
  '不要气馁，你可以通过以下方式变强：',
  '1、制作装备：在工作台上制作更好的装备 ',
  '2、提升知识与技能等级 ',
  '3、使用可增强属性的食物如烤肉',
];

/**
 * ui_dropTitle is at y = -42 inside m_dropChanges, so it stands above the list yet hides with it.
 * The list ends at 293 + 200 = 493, 10 above the button.
 */
export class DeadViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_black: image({ ...stretched('bg_black'), width: 750, height: 1334, alpha: 0.4 }),
    ui_blocker: blocker(),
    ui_panel: box(
      { x: 15, y: 461, width: 720, height: 590 },
      {
        ui_frame: frame(720, 590),
        ui_band: image(
          { x: 3, y: 3, width: 714, height: 234, skin: 'ui/dead_band.png' },
          {
            ui_pic: image({ x: 21, y: 21, skin: 'ui/dead.png' }),
            ui_title: label({
              x: 186,
              y: 25,
              text: '幸存者，你已奄奄一息',
              fontSize: 40,
              bold: true,
              color: textColor.title,
            }),
            ui_advice: label({
              x: 188,
              y: 89,
              text: ADVICE.join('\n'),
              fontSize: 24,
              leading: 5,
              color: textColor.label,
            }),
          },
        ),
        m_dropChanges: box(
          { x: 58, y: 293, width: 600, height: 135, visible: false },
          {
            ui_dropTitle: label({ y: -42, text: '你遗失了以下物品', fontSize: 24, color: textColor.title }),
            ui_drops: panel({ width: 600, height: 200, barV: { skin: 'ui/vscroll.png' } }),
          },
        ),
        ui_noDrop: label({
          x: 166,
          y: 335,
          text: '运气不错,没有遗失任何物品',
          fontSize: 30,
          color: '#d8482e',
          visible: false,
        }),
        m_btnReborn: actionButton('main', 260, 503, 200, '复活'),
      },
    ),
  },
) {}
