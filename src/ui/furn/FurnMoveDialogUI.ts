/*
 * A dialog that names the chosen furniture and offers a drop-down of rooms to move it to, with the
 * rules of moving below.
 */
import { Dialog, dropDown, label, layout } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Joined with line breaks into one label. The numbers are part of the texts, so a rule put in
 * between means renumbering those after it.
 */
const RULES = [
  '移动家具用于将选定家具从当前房间搬移到其他房间',
  '1、仅营地所有人有权限执行该操作.',
  '2、移动制作类家具,需确保该家具上没有正在制作的道具.',
  '3、需确保移动的家具上没有玩家存在',
  '4、不能将种植盆移动到非天台类房间.',
];
/**
 * As high as the field beside it and centred the same way, so both texts share a line when given
 * the same y.
 */
const caption = (y: number, text: string) =>
  label({ x: 50, y, height: 60, text, fontSize: 24, color: textColor.title, valign: 'middle' });

export class FurnMoveDialogUI extends layout(
  Dialog,
  { width: 750, height: 690 },
  {
    ...dialogFrame(750, 690, '移动家具', { ui_confirmBtn: '确 定', ui_cacnelBtn: '取 消' }),
    ui_ground: inset(14, 77, 722, 190),
    ui_furnTitle: caption(97, '选中家具:'),
    ui_furnName: label({
      x: 190,
      y: 97,
      width: 500,
      height: 60,
      fontSize: 24,
      bold: true,
      color: textColor.accent,
      valign: 'middle',
    }),
    ui_nodeTitle: caption(177, '目标房间:'),
    ui_campNodeSelector: dropDown({ x: 190, y: 177, width: 500, height: 60, ...stretched('input_001'), labelSize: 24 }),
    ui_rules: label({
      x: 50,
      y: 300,
      width: 650,
      text: RULES.join('\n'),
      fontSize: 22,
      color: textColor.quiet,
      leading: 18,
    }),
  },
) {}
