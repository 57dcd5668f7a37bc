/*
 * Lays out the dialog for entering the camps of league members: a scrolling list of cards above,
 * and the chosen camp below. The lower area starts with ui_selectNone, a request to choose, while
 * ui_selectHas is hidden; both fill the same 693 by 153, so a choice must hide the one and show
 * the other.
 */
import { box, button, Dialog, image, label, layout, panel } from 'engine';
import { dialogFrame, ground, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Texts end at 24 + 500 = 524 and are cut there, so a long name cannot run under the buttons at x
 * 530.
 */
const fact = { x: 24, width: 500, overflow: 'hidden' } as const;
/**
 * The empty caption is a filler: each button sets its own label after the spread. ui_btnSetTop and
 * ui_btnUnsetTop share x 530 and y 12, so only the one that fits the camp's state should be
 * visible.
 */
const action = { x: 530, ...plate('small', 140, '', 60) } as const;

/** The rooms, and below them the chosen one. */
export class MemberCampEntryDialogUI extends layout(
  Dialog,
  { width: 750, height: 1094 },
  {
    ...dialogFrame(750, 1094, '地下通道通往联盟成员的营地'),
    ui_ground: ground(750, 1094),
    ui_listPanel: panel(
      { x: 44, y: 94, width: 662, height: 776, barV: { skin: 'ui/vscroll.png' } },
      // The list stands in the middle, so that the frame of the chosen card has room at both sides.
      { ui_listView: box({ x: 52, width: 662, height: 776 }) },
    ),
    ui_select: image(
      { x: 28, y: 900, width: 693, height: 153, ...stretched('p_117') },
      {
        ui_selectNone: box(
          { width: 693, height: 153 },
          {
            ui_selectNoneText: label({
              width: 693,
              height: 153,
              text: '请选择一个营地',
              fontSize: 24,
              color: textColor.quiet,
              align: 'center',
              valign: 'middle',
            }),
          },
        ),
        ui_selectHas: box(
          { width: 693, height: 153, visible: false },
          {
            ui_selectName: label({ ...fact, y: 18, fontSize: 26, bold: true, color: textColor.name }),
            ui_selectAdr: label({
              ...fact,
              y: 64,
              text: '位置:xxxx.xxxxx.xxxxx',
              fontSize: 20,
              color: textColor.label,
            }),
            ui_selectEngCost: label({ ...fact, y: 102, text: '消耗精力:100', fontSize: 20, color: textColor.label }),
            ui_btnSetTop: button({ ...action, y: 12, label: '置顶' }),
            ui_btnUnsetTop: button({ ...action, y: 12, label: '取消置顶' }),
            ui_btnGo: button({ ...action, y: 80, label: '前 往' }),
          },
        ),
      },
    ),
  },
) {}
