/*
 * Offers real-name registration, and unlike the timeout notice it can be closed from its head.
 */
import { layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { closeButton } from 'ui/common/parts';
import { notice } from './parts';

export class FCMTimeoutWarnDialogUI extends layout(
  CoverDialogUI,
  {},
  notice({ ui_smrzBtn: '实名认证' }, { ui_closeBtn: closeButton(608) }),
) {}
