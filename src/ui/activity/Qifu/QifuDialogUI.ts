import { Dialog, layout } from 'engine';
import { festivalFrame } from 'ui/activity/festival';

export class QifuDialogUI extends layout(Dialog, { width: 750, height: 1175 }, festivalFrame('春节活动')) {}
