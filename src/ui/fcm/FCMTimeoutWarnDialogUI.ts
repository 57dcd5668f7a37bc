import { layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { closeButton } from 'ui/common/parts';
import { notice } from './parts';

const { ui_dlg } = notice({ ui_smrzBtn: '实名认证' });

export class FCMTimeoutWarnDialogUI extends layout(CoverDialogUI, {}, { ui_dlg, ui_closeBtn: closeButton(36 + 608) }) {}
