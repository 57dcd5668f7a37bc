import { box, button, checkBox, Dialog, label, layout, view } from 'engine';
import { actionButton, dialogFrame, inset, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const WIDTH = 650;
const ROW = 72;
const rowY = (row: number) => 10 + row * ROW;

const section = (rows: number) => ({ x: 14, width: WIDTH, height: rows * ROW + 20 });
const ground = (rows: number) => inset(0, 0, WIDTH, rows * ROW + 20);

const rowText = (row: number, text: string) =>
  label({ x: 28, y: rowY(row), height: ROW, text, fontSize: 24, color: textColor.title, valign: 'middle' });
/** The whole field takes the tap, the switch in it only shows the state. */
const switchPlace = (row: number) => button({ x: 512, y: rowY(row) + 6, width: 110, height: 60 });
const check = (row: number, text: string) =>
  checkBox({
    x: 28,
    y: rowY(row) + 6,
    height: 60,
    skin: 'ui/checkbox_01.png',
    label: text,
    labelSize: 24,
    labelBold: false,
    labelColors: textColor.title,
  });
const editorPlace = (row: number) => view({ x: 422, y: rowY(row) + 7, width: 200, height: 58 });
const smallButton = (row: number, x: number, text: string) => actionButton('other', x, rowY(row) + 4, 160, text);

/** The dialog puts the sections that are open below each other. */
export class SettingDialogUI extends layout(
  Dialog,
  { width: 678, height: 1000 },
  {
    ...dialogFrame(678, 1000, '设置'),
    ui_deviceView: box(section(3), {
      ui_deviceBg: ground(3),
      ui_musicLabel: rowText(0, '音乐'),
      ui_musicSwitchPH: switchPlace(0),
      ui_soundLabel: rowText(1, '音效'),
      ui_soundSwitchPH: switchPlace(1),
      ui_consumeUnbindCHK: check(2, '从营地储物箱扣除时，保留未绑定的物品'),
    }),
    ui_neiguaView: box(section(2), {
      ui_neiguaBg: ground(2),
      ui_autoRecoverHugCHK: check(0, '自动进食，饱食低于'),
      ui_hugThresholdPH: editorPlace(0),
      ui_autoHealCHK: check(1, '自动治疗，生命低于'),
      ui_autoHealThresholdPH: editorPlace(1),
    }),
    ui_secondPwdView: box(section(2), {
      ui_secondPwdBg: ground(2),
      ui_secondPwdCheck: check(0, '二级密码保护'),
      ui_secondPwdUsingBtn: smallButton(0, 462, '开启'),
      ui_secondSettingBtn: smallButton(1, 28, '保护项目'),
      ui_secondChangeBtn: smallButton(1, 204, '修改密码'),
      ui_forced_to_reset: rowText(1, '强制重置中，剩余'),
      ui_forcedToResetPH: view({ x: 228, y: rowY(1), width: 220, height: ROW }),
      ui_cencelBtn: smallButton(1, 462, '取消重置'),
    }),
    ui_giftcodeView: box(section(1), {
      ui_giftcodeBg: ground(1),
      ui_codeInput: textField({ x: 28, y: rowY(0) + 5, width: 410, prompt: '请输入兑换码' }),
      ui_fetchBtn: smallButton(0, 462, '领取'),
    }),
    ui_logoutBtn: actionButton('other', 239, 900, 200, '退出登录'),
    ui_about: label({ width: 678, align: 'center', color: textColor.quiet }),
  },
) {}
