/*
 * Lays out the dialog for choosing a 专精, with a note that each skill takes just one.
 */
import { Dialog, label, layout } from 'engine';
import { chooser } from 'ui/common/chooser';
import { textColor } from 'ui/textColor';

/**
 * ui_note runs from 27 to 713, so its centred text is also centred in the width of 740.
 */
export class SkillZJSelectDialogUI extends layout(
  Dialog,
  { width: 740, height: 675 },
  {
    ...chooser(740, 675, '专精选择', { width: 693, height: 455 }),
    ui_note: label({
      x: 27,
      y: 566,
      width: 686,
      height: 62,
      text: '每个技能仅能装备一种专精',
      fontSize: 20,
      color: textColor.quiet,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
