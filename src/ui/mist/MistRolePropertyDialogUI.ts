/*
 * Lays out a dialog for reading a role's values: two basic ones with icons above, and an open box
 * for the battle properties below.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { footButton, mistFrame } from './parts';

const heading = (y: number, text: string) =>
  label({ x: 44, y, text, fontSize: 24, bold: true, color: textColor.title });
/**
 * Both basic values share the line y 136, so a caller picks just the x, 10 past the 36 wide icon
 * in the case of ui_hpLabel: 68 + 36 + 10 = 114.
 */
const value = (x: number) => label({ x, y: 136, fontSize: 24, bold: true, color: '#ffffff' });

export class MistRolePropertyDialogUI extends layout(
  Dialog,
  { width: 750, height: 950 },
  {
    ...mistFrame(950, '迷雾禁区角色属性'),
    ui_confirmBtn: footButton(950, '确 定'),
    ui_basicGround: inset(16, 80, 718, 110),
    ui_basicTitle: heading(92, '基础属性'),
    ui_hpIcon: image({ x: 68, y: 134, width: 36, height: 36, skin: 'ui/icon_101_hp.png' }),
    ui_hpLabel: value(114),
    ui_sanIcon: image({ x: 408, y: 134, skin: 'ui/icon_mist_san.png' }),
    ui_sanLabel: value(454),
    ui_battleGround: inset(16, 200, 718, 640),
    ui_battleTitle: heading(212, '战斗属性'),
    ui_battlePropertyView: box({ x: 66, y: 262, width: 617, height: 490 }),
  },
) {}
