import { Dialog, layout } from 'engine';
import { festivalFrame } from 'ui/activity/festival';

export class MazeDialogUI extends layout(Dialog, { width: 750, height: 1175 }, festivalFrame('万圣节活动')) {}
