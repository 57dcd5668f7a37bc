import { Dialog, html, label, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { agreementLink } from './parts';

const [WIDTH, HEIGHT] = [745, 610];
const line = (x: number, y: number, text: string) =>
  label({ x, y, height: 56, text, fontSize: 24, color: textColor.title, valign: 'middle' });

export class UnregConfirmDialogUI extends layout(
  Dialog,
  { width: WIDTH, height: HEIGHT },
  {
    ...dialogFrame(WIDTH, HEIGHT, '账号注销确认', { ui_unregConfirmBtn: '确认注销', ui_cancelBtn: '取消' }),
    ui_ground: ground(WIDTH, HEIGHT, FOOT),
    // One sentence, around a link as wide as ten characters.
    ui_question: line(34, 94, '为防止误操作，请您再次确认注销后的影响，'),
    ui_details: line(34, 136, '该影响包括但不限于（具体详见'),
    ui_agreementLabel: agreementLink(34 + 14 * 24, 136),
    ui_detailsEnd: line(34 + 24 * 24, 136, '）：'),
    ui_terms: html({ x: 34, y: 216, width: 677, style: { fontSize: 24, leading: 14 } }),
  },
) {}
