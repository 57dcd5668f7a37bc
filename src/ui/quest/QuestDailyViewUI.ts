/*
 * The daily quests in a list, and below it a bar of activity points with a pop-up that tells what
 * a reward box holds. The caption and points have a negative y and so stand above the view.
 */
import { box, button, html, image, label, layout, View } from 'engine';
import { listPanel } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * ui_boxClose fills the view behind the pop-up, so a tap beside it can be caught, while the pop-up
 * takes its own taps. Pop-up and arrow have no x here; with anchorX 0.5, the same x for both
 * centres them on each other.
 */
export class QuestDailyViewUI extends layout(
  View,
  { width: 678, height: 792 },
  {
    ui_activityCaption: label({ x: 470, y: -60, width: 120, text: '今日活跃:', fontSize: 22, align: 'right' }),
    ui_activityPoint: label({ x: 598, y: -66, text: '--', fontSize: 32, bold: true, color: textColor.accent }),
    ui_shelf: image({ x: -26, y: 674, ...stretched('p_117'), width: 718, height: 144 }),
    ui_listPanel: listPanel({ width: 655, height: 665 }),
    ui_boxClose: button({ width: 678, height: 792, visible: false }),
    ui_activityPointProgress: image(
      { y: 716, width: 589, height: 32, skin: 'ui/progress_104.png' },
      { ui_activityPointProgressBar: image({ y: 4, ...stretched('progress_104_bar'), width: 589, height: 24 }) },
    ),
    ui_boxInfoBG: image(
      { y: 426, anchorX: 0.5, ...stretched('p_005'), width: 480, height: 200, visible: false, touch: 'on' },
      {
        ui_boxItemPH: box({ x: 32, y: 50, width: 100, height: 100 }),
        ui_boxDes: html({ x: 156, y: 40, width: 298, height: 120 }),
      },
    ),
    ui_boxInfoArray: image({
      y: 648,
      anchorX: 0.5,
      anchorY: 0.5,
      rotation: 180,
      skin: 'ui/guide_array.png',
      visible: false,
    }),
  },
) {}
