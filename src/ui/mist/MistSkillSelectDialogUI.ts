/*
 * Lays out the choice of a skill, wholly from skillList.
 */
import { Dialog, layout } from 'engine';
import { skillList } from './parts';

export class MistSkillSelectDialogUI extends layout(Dialog, { width: 750, height: 950 }, skillList('选择技能')) {}
