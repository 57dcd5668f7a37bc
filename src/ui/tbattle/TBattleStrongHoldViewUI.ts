import { button, image, layout, View, view } from 'engine';
import { actionButton, frame, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { say } from './parts';

const rightButton = (label: string) => button({ x: 490, y: 616, ...plate('main', 200, label, 72), visible: false });

/** The panel of a stronghold lies over the battlefield and takes the taps there. The stronghold stands on its frame. */
export class TBattleStrongHoldViewUI extends layout(
  View,
  { width: 750, height: 715 },
  {
    ui_cover: button({ ...stretched('bg_black'), width: 750, height: 715, alpha: 0.7 }),
    ui_strongHold: image({ x: 396, y: 20, width: 330, height: 194 }),
    ui_tabPH: view({ x: 30, y: 82, width: 400, height: 58 }),
    ui_frame: frame(750, 575, 140),
    ui_stackPH: view({ x: 30, y: 166, width: 690, height: 414, mouseThrough: true }),
    ui_closeBtn: actionButton('other', 60, 620, 200, '关闭'),
    ui_startBtn: rightButton('开始匹配'),
    ui_stopBtn: rightButton('结束匹配'),
    /** The time that the team has to wait before it may go in again. */
    ui_exitCDBtn: button(
      { x: 490, y: 616, ...plate('main', 200, '', 72), disabled: true, visible: false },
      { ui_exitCDText: say(36, 22, '等待:') },
    ),
  },
) {}
