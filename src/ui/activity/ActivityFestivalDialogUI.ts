import { Dialog, layout } from 'engine';
import { festivalFrame } from './festival';

export class ActivityFestivalDialogUI extends layout(Dialog, { width: 750, height: 1175 }, festivalFrame('活动')) {}
