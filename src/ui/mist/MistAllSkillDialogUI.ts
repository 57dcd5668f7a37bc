import { Dialog, layout } from 'engine';
import { skillList } from './parts';

export class MistAllSkillDialogUI extends layout(Dialog, { width: 750, height: 950 }, skillList('技能列表')) {}
