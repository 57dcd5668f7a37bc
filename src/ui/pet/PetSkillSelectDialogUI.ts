/*
 * A skill chooser; the text for having no skills takes the same 670 x 800 as the list.
 */
import { Dialog, layout } from 'engine';
import { chooser } from 'ui/common/chooser';
import { noneText } from 'ui/common/parts';

export class PetSkillSelectDialogUI extends layout(
  Dialog,
  { width: 745, height: 950 },
  {
    ...chooser(745, 950, '选择技能', { width: 670, height: 800 }),
    ui_none: noneText(37, 98, 670, 800, '你还没学会能教给宠物的技能'),
  },
) {}
