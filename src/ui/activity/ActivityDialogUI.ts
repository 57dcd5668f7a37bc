import { Dialog, image, label, layout, panel, view } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** A sign at an end of the tab bar, shown while more tabs lie beyond it. */
const moreSign = { y: 74, width: 60, height: 62, skin: 'ui/tab_more.png', touch: 'off', visible: false } as const;

export class ActivityDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...dialogFrame(750, 1175, '活动'),
    ui_gcTip: label({
      x: 160,
      y: 4,
      height: 65,
      text: '请注意:兑换码功能已迁移到设置中',
      fontSize: 20,
      color: textColor.quiet,
      valign: 'middle',
      visible: false,
    }),
    ui_ground: inset(15, 132, 720, 1000),
    ui_tabPH: panel({ x: 18, y: 78, width: 714, height: 58, barH: { skin: '' } }),
    ui_moreLeft: image({ ...moreSign, x: 76, scaleX: -1 }),
    ui_moreRight: image({ ...moreSign, x: 676 }),
    ui_stacksPH: view({ x: 15, y: 129, width: 720, height: 1000, mouseThrough: true }),
  },
) {}
