import { Dialog, layout } from 'engine';
import { chooser } from 'ui/common/chooser';

export class SkillListDialogUI extends layout(
  Dialog,
  { width: 750, height: 1000, closeEffect: false },
  chooser(750, 1000, '--', { width: 680, height: 850 }),
) {}
