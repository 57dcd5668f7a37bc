import { Dialog, label, layout } from 'engine';
import { chooser } from 'ui/common/chooser';
import { textColor } from 'ui/textColor';

export class EmbedSelectItemDialogUI extends layout(
  Dialog,
  { width: 750, height: 616 },
  {
    ...chooser(750, 616, '选择改装部件', { width: 695, height: 470 }),
    ui_noParts: label({
      y: 98,
      width: 750,
      height: 470,
      text: '背包里没有合适的配件',
      fontSize: 24,
      color: textColor.quiet,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
