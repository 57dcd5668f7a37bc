import { box, button, Dialog, image, layout, view } from 'engine';
import { closeButton, frame, inset, plate, titleBar } from 'ui/common/parts';
import { say, whisper } from './parts';

/** The holder of a place, its yields, and the cost of declaring war on it. */
export class TBattleEnrollDialogUI extends layout(
  Dialog,
  { width: 750, height: 899 },
  {
    ui_frame: frame(750, 899),
    ui_titleBar: titleBar(750, '--'),
    ui_closeBtn: closeButton(680),
    ui_upperField: inset(14, 77, 722, 280),
    ui_middleField: inset(14, 371, 722, 366),
    ui_strongHold: image({ x: 310, y: 470, width: 418, height: 245 }),
    /** The holder's flag. */
    ui_flag: image({ x: 606, y: 80, width: 120, height: 160 }),
    ui_occupiedTitle: say(266, 94, '当前归属:'),
    ui_occupiedLeague: say(388, 94, '--', { color: '#ffffff' }),
    ui_rewardTitle: say(266, 138, '产出:'),
    ui_rewardPH: view({ x: 266, y: 178, width: 300, height: 100 }),
    ui_rewardNote: whisper(266, 300, '联盟成员每日可以在福利中心领取产出'),
    ui_enroll: whisper(40, 330, '参战联盟数:100', { visible: false }),
    ui_listBtn: button({ x: 560, y: 318, ...plate('small', 112, '列 表', 58), visible: false }),
    ui_middle: box(
      { x: 14, y: 371 },
      {
        ui_costTitle: say(26, 26, '宣战消耗:'),
        ui_costPH: view({ x: 26, y: 70, width: 300, height: 100 }),
        ui_tip1: whisper(26, 206, '提示: 仅联盟盟主可以发起宣战'),
        ui_tip2: whisper(26, 240, '在本地图宣战需要联盟等级达到N'),
        ui_remainTime: say(26, 306, '剩余时间:'),
      },
    ),
    ui_enrollBtn: button({ x: 248, y: 768, ...plate('main', 254, '宣战', 76) }),
    ui_enrolled: say(0, 788, '已对该位置宣战', { width: 750, align: 'center', visible: false }),
  },
) {}
