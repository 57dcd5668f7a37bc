/*
 * Lays out the news of a monster tide: its picture above a frame, and in the frame two panels that
 * take turns. Both have lvKey, lvValue and labelTime, so code that fills in the strength or the
 * time must pick the panel it shows.
 */
import { box, Dialog, html, image, label, layout } from 'engine';
import { actionButton, frame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const caption = (y: number, text: string) => label({ x: 30, y, text, fontSize: 24, color: textColor.label });
const value = (y: number, text: string, color: string) => label({ x: 160, y, text, fontSize: 24, bold: true, color });
/**
 * Shared by the ground and both panels, so changing panels moves nothing. Positions inside a panel
 * count from here: a caption at y 34 stands at 214 + 34 = 248 in the dialog.
 */
const place = { x: 14, y: 214, width: 612, height: 216 };

/** The tide stands on the frame. One of the two panels is shown: for its way, or for its stay. */
export class MonsterTideDialogUI extends layout(
  Dialog,
  { width: 640, height: 534 },
  {
    ui_frame: frame(640, 334, 200),
    ui_ground: inset(place.x, place.y, place.width, place.height),
    ui_dlgImg: image({ x: 252, y: 206, anchorX: 0.5, anchorY: 1 }),
    m_viewWait: box(place, {
      lvKey: caption(34, '尸潮强度:'),
      lvValue: value(34, '1级', textColor.name),
      htmlWaitShort: html({ x: 30, y: 95, width: 552 }),
      ui_waitTimeKey: caption(150, '到达时间:'),
      labelTime: value(150, '30H40M', textColor.accent),
    }),
    m_viewRun: box(place, {
      lvKey: caption(20, '尸潮强度:'),
      lvValue: value(20, '1级', textColor.name),
      ui_guimoLabel: caption(68, '尸潮规模:'),
      phProgress: box({ x: 158, y: 56, width: 420, height: 40 }),
      ui_runTimeKey: caption(116, '转移时间:'),
      labelTime: value(116, '30H40M', textColor.accent),
      ui_endStr: label({
        x: 30,
        y: 166,
        width: 552,
        text: '转移时间到达后,尸潮将会离开当前场景',
        fontSize: 20,
        color: textColor.quiet,
      }),
    }),
    ui_closeBtn: actionButton('other', 220, 450, 200, '关 闭'),
  },
) {}
