import { box, html, image, label, panel } from 'engine';
import { actionButton, dialogFrame, frame, ground, textField, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

// Pieces that the account screens share.

const SIGNS = { mobile: 'ui/field_mobile.png', code: 'ui/field_code.png', password: 'ui/field_password.png' };

/** A text field, with a sign of what belongs into it. */
const field = (kind: keyof typeof SIGNS, y: number, width: number, prompt: string, maxChars: number) =>
  textField(
    {
      x: 26,
      y,
      width,
      padding: '0,14,0,66',
      prompt,
      maxChars,
      digits: kind === 'mobile',
      password: kind === 'password',
    },
    { ui_fieldSign: image({ x: 18, y: 15, skin: SIGNS[kind] }) },
  );

export const mobileField = (y: number) => field('mobile', y, 610, '请输入手机号', 11);
export const passwordField = (y: number) => field('password', y, 610, '请输入密码', 16);
/** Leaves room at its right for the button that asks for the code. */
export const codeField = (y: number) => field('code', y, 394, '验证码', 16);
export const codeButtonPlace = (y: number) => box({ x: 432, y, width: 204, height: 62 });

/** Marks a server that has just opened. */
export const newTag = (x: number, y: number) =>
  image(
    { x, y, skin: 'ui/new_2.png', visible: false },
    {
      ui_newText: label({
        x: 1,
        width: 38,
        height: 32,
        text: '新',
        bold: true,
        color: textColor.onPaper,
        align: 'center',
        valign: 'middle',
      }),
    },
  );

/** A steel frame of 678 with a title, and an inset down to `foot` above its end. */
export const titledFrame = (height: number, title: string, foot = 23) => ({
  ui_frame: frame(678, height),
  ui_inset: ground(678, height, foot),
  ui_titleBar: titleBar(678, title),
});

/** The announcement in such a frame, which becomes as high as its text. */
export const announcement = (height: number, fontSize: number) => ({
  ui_annoBg: frame(678, height),
  ui_annoGround: ground(678, height, 23),
  ui_annoTitleBar: titleBar(678, '公告'),
  m_annoPanel: panel(
    { x: 30, y: 91, width: 626, height: height - 128, barV: { skin: 'ui/vscroll.png' } },
    { m_annoDiv: html({ width: 604, style: { fontSize, leading: 15 } }) },
  ),
});

/** Parts of a dialog that sets a password by a code. Its action stands at the left of "关闭". */
export const passwordByCode = (title: string) => ({
  ...dialogFrame(662, 412, title),
  m_mobileInput: mobileField(92),
  m_validCodeInput: codeField(164),
  m_getValidCodeBtnPH: codeButtonPlace(164),
  m_passwordInput: passwordField(236),
  m_closeBtn: actionButton('other', 341, 322, 200, '关闭'),
});
