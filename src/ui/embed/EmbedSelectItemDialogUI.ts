/*
 * Offers parts to choose from; the text for an empty choice is as high as the list, 470.
 */
import { Dialog, layout } from 'engine';
import { chooser } from 'ui/common/chooser';
import { noneText } from 'ui/common/parts';

export class EmbedSelectItemDialogUI extends layout(
  Dialog,
  { width: 750, height: 616 },
  {
    ...chooser(750, 616, '选择改装部件', { width: 695, height: 470 }),
    ui_noParts: noneText(0, 98, 750, 470, '背包里没有合适的配件'),
  },
) {}
