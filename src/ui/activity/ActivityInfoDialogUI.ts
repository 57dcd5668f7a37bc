import { Dialog, layout } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';
import { announcement } from './festival';

export class ActivityInfoDialogUI extends layout(
  Dialog,
  { width: 750, height: 1050 },
  { ...dialogFrame(750, 1050, '活动'), ui_ground: ground(750, 1050, 34), ...announcement(20, 67, 600) },
) {}
