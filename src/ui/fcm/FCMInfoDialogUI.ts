/*
 * Tells the player about the limit on play time and offers real-name registration.
 */
import { Dialog, label, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { lines } from './parts';

/**
 * Line breaks in the template are part of the text, so indenting these lines would show in the
 * label.
 */
const LAW = `根据国家相关法律
未进行实名认证的玩家,每日游玩时间限制为60分钟
完成实名认证可以解除该限制`;

export class FCMInfoDialogUI extends layout(
  Dialog,
  { width: 750, height: 450 },
  {
    ...dialogFrame(750, 450, '防沉迷保护', { ui_smrzBtn: '实名认证' }),
    ui_ground: ground(750, 450, FOOT),
    ui_fcmMinutes: label({ x: 34, y: 116, width: 682, fontSize: 28, bold: true, color: textColor.accent }),
    ui_remainTimeLabel: lines(34, 176, 682, 150, LAW),
  },
) {}
