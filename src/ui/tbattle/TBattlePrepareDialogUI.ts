/*
 * Lays out the wait before a battle. A shade and a blocker fill the stage, and the rest sits in a
 * panel at y 259, from which its children count. The notice for those who are not enrolled lies
 * inside the area of `ui_enrolledPH` and starts hidden, as do the count of leagues and the list
 * button.
 */
import { box, button, Dialog, layout } from 'engine';
import { blocker, closeButton, frame, inset, plate, shade, titleBar } from 'ui/common/parts';
import { say, whisper } from './parts';

/**
 * `ui_hint` wraps it at 664. It has 63 pixels, from y 121 to the next title at 184, so a longer
 * text would run into that title.
 */
const HINT =
  '提示:在准备阶段,参战联盟可以创建或者选择一个小队，领地战开始后所有小队将自动创建，战斗过程中无法更换队伍，请谨慎选择';

/** Members of a squad wait here for the battle to begin. It covers the stage: a tap beside it does nothing. */
export class TBattlePrepareDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    ui_shade: shade(),
    block: blocker(),
    ui_panel: box(
      { y: 259 },
      {
        ui_frame: frame(750, 968),
        ui_titleBar: titleBar(750, '--'),
        ui_closeBtn: closeButton(680),
        ui_field: inset(16, 222, 718, 726),
        ui_remainTime: say(44, 84, '战斗即将开始:'),
        ui_hint: whisper(44, 121, HINT, { width: 664, wordWrap: true }),
        ui_teamsTitle: say(44, 184, '本联盟参战小队:'),
        ui_enroll: whisper(420, 190, '--', { visible: false }),
        ui_listBtn: button({ x: 596, y: 166, ...plate('small', 112, '列表', 58), visible: false }),
        ui_enrolledPH: box({ x: 43, y: 234, width: 664, height: 601 }),
        ui_notEnrolled: say(44, 560, '* 您当前未加入联盟或联盟未对改位置宣战,无法加入领地战', {
          width: 662,
          align: 'center',
          visible: false,
        }),
      },
    ),
  },
) {}
