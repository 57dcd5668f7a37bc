/*
 * One daily quest: name, activity reward, progress, description and a button to fetch the reward.
 * The order of the children matters. ui_activeMask comes after the fetch button and is itself a
 * button, so once visible it darkens the row and takes the taps meant for what lies below. The
 * stamp for a fetched reward comes after the mask and stays bright.
 */
import { button, html, image, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class QuestDailyItemUI extends layout(
  View,
  { width: 655, height: 154 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 644, height: 154 }),
    m_name: label({ x: 20, y: 14, text: '任务名称', fontSize: 24, bold: true, color: textColor.name }),
    ui_activityPointReward: label({ y: 18, text: '奖励:30活跃', fontSize: 20, color: textColor.label }),
    m_progress: label({ x: 478, y: 16, width: 150, text: '进度: 10/10', fontSize: 20, align: 'right' }),
    m_desHTML: html({ x: 20, y: 56, width: 467, height: 76 }),
    ui_fetchBtn: button({ x: 478, y: 66, ...plate('main', 157, '领取奖励', 70) }),
    ui_activeMask: button(
      { width: 644, height: 154, visible: false },
      { ui_veil: image({ ...stretched('bg_black'), width: 644, height: 154, alpha: 0.35 }) },
    ),
    ui_isfetchedImg: image({
      x: 556,
      y: 98,
      anchorX: 0.5,
      anchorY: 0.5,
      rotation: -10,
      skin: 'ui/day7_feteched.png',
      visible: false,
    }),
  },
) {}
