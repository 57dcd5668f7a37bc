/*
 * Lays out the dialog for choosing a skill, built wholly by chooser.
 */
import { Dialog, layout } from 'engine';
import { chooser } from 'ui/common/chooser';

export class SkillSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 850 },
  chooser(750, 850, '选择技能', { width: 702, height: 698 }),
) {}
