import { Dialog, html, image, label, layout, panel } from 'engine';
import { dialogFrame, FOOT, ground, thumbArea } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { agreementLink } from './parts';

const [WIDTH, HEIGHT] = [745, 1030];
const CHECK = 66;

export class UnregAgreementDialogUI extends layout(
  Dialog,
  { width: WIDTH, height: HEIGHT },
  {
    ...dialogFrame(WIDTH, HEIGHT, '账号注销协议', { ui_nextBtn: '下一步' }),
    ui_ground: ground(WIDTH, HEIGHT, FOOT + CHECK),
    ui_termsPanel: panel(
      { x: 24, y: 87, width: 697, height: HEIGHT - FOOT - CHECK - 97, barV: { skin: 'ui/vscroll.png' } },
      {
        ui_terms: html({ x: 14, y: 10, width: 660, style: { fontSize: 26, leading: 16 } }),
        ui_agreementLabel: agreementLink(14, 0, 26),
      },
    ),
    ui_agreementCheck: image(
      { x: 184, y: HEIGHT - FOOT - CHECK + 16, skin: 'ui/check_1.png' },
      {
        ui_agreementCheck1: image({ skin: 'ui/check_2.png', visible: false }),
        ui_agreementCheckArea: thumbArea(-20, -12),
      },
    ),
    ui_agreementText: label({
      x: 230,
      y: HEIGHT - FOOT - CHECK,
      height: CHECK,
      text: '我已看过并同意《账号注销协议》',
      fontSize: 24,
      color: textColor.label,
      valign: 'middle',
    }),
  },
) {}
