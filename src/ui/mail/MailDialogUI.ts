import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, FOOT, ground, head, noneText, titleText } from 'ui/common/parts';

export class MailDialogUI extends layout(
  Dialog,
  { width: 750, height: 1054 },
  {
    ...dialogFrame(750, 1054, '', { ui_batchFetchBtn: '一键领取', ui_batchDelBtn: '一键删除' }),
    ui_titleBar: head(750, { ui_mailTitle: titleText(750, '邮件') }),
    ui_ground: ground(750, 1054, FOOT),
    ui_listPanel: panel(
      { x: 45, y: 105, width: 659, height: 826, barV: { skin: 'ui/vscroll.png' } },
      {
        ui_listView: box({ width: 659, height: 826 }),
        ui_noneLabel: noneText(0, 0, 659, 826, '当前没有收到任何邮件'),
      },
    ),
  },
) {}
