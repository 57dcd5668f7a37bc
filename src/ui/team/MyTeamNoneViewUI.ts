/*
 * Lays out what a player without a team sees. The upper box offers to create one; the lower box
 * takes a team's ID and applies to it. Both buttons are centred: 235 + 250 / 2 = 360, half the
 * width.
 */
import { box, html, label, layout, View } from 'engine';
import { actionButton, inset, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const LINE = { width: 720, align: 'center' } as const;
/**
 * Works only inside `html`. The text goes into the markup as it stands, so a `<` in it would be
 * read as a tag.
 */
const key = (text: string) => `<font color='${textColor.accent}'>${text}</font>`;

export class MyTeamNoneViewUI extends layout(
  View,
  { width: 720, height: 853 },
  {
    ui_ground: inset(0, 0, 720, 832),
    ui_upperBox: box(
      { y: 130, width: 720, height: 250 },
      {
        ui_none: label({ ...LINE, text: '你当前不在队伍中', fontSize: 30, bold: true, color: textColor.title }),
        ui_choice: html({
          y: 66,
          width: 720,
          style: { fontSize: 24, color: textColor.label, align: 'center' },
          innerHTML: `你可以选择${key('创建一个队伍')}或者${key('加入一个队伍')}`,
        }),
        m_createBtn: actionButton('main', 235, 130, 250, '创建队伍'),
      },
    ),
    ui_lowerBox: box(
      { y: 420, width: 720, height: 250 },
      {
        m_teamIDInput: textField({ x: 160, width: 400, prompt: '请输入小队ID', align: 'center', digits: true }),
        m_applyBtn: actionButton('other', 235, 84, 250, '申请加入'),
      },
    ),
  },
) {}
