/*
 * Offers logging out as its only button; no close button is passed to `notice`.
 */
import { layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { notice } from './parts';

export class FCMTimeoutDialogUI extends layout(CoverDialogUI, {}, notice({ ui_logoutBtn: '退出登录' })) {}
