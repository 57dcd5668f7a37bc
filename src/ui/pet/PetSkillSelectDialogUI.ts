import { Dialog, layout } from 'engine';
import { chooser } from 'ui/common/chooser';

export class PetSkillSelectDialogUI extends layout(
  Dialog,
  { width: 745, height: 950 },
  chooser(745, 950, '选择技能', { width: 670, height: 800 }),
) {}
