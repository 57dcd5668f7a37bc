/*
 * Shows an incoming challenge with its countdown and rules, to accept or reject. Positions inside
 * ui_dlg count from the panel, so countdown(160) is 160 below its top.
 */
import { box, html, label, layout } from 'engine';
import { CoverDialogUI } from 'ui/common/CoverDialogUI';
import { buttonRow, FOOT, frame, ground, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { countdown } from './parts';

/**
 * Frame, ground and button row follow this height, but the panel's y does not: 402 is (1334 - 530)
 * / 2, to be worked out again when the height changes.
 */
const HEIGHT = 530;

export class QCRespondDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_dlg: box(
      { x: 36, y: 402, width: 678, height: HEIGHT },
      {
        ui_frame: frame(678, HEIGHT),
        ui_titleBar: titleBar(678, '切磋'),
        ui_ground: ground(678, HEIGHT, FOOT),
        ui_label: label({
          x: 26,
          y: 104,
          width: 626,
          text: '--',
          fontSize: 28,
          bold: true,
          color: textColor.title,
          align: 'center',
          overflow: 'hidden',
        }),
        ...countdown(160),
        ui_rule: html({ x: 26, y: 250, width: 626 }),
        ...buttonRow(678, HEIGHT - FOOT + 15, { ui_acceptBtn: '接 受', ui_rejectBtn: '拒 绝' }),
      },
    ),
  },
) {}
