import { label } from 'engine';
import { textColor } from 'ui/textColor';

/** A link that opens the whole agreement. */
export const agreementLink = (x: number, y: number, fontSize = 24) =>
  label({
    x,
    y,
    height: 56,
    text: '《游戏账号注销协议》',
    fontSize,
    color: textColor.accent,
    underline: true,
    valign: 'middle',
  });

/** Columns of the list of roles, with the text in each. */
const COLUMNS = { server: [0, 170], role: [170, 176], level: [346, 90], status: [436, 250] } as const;
export const column = (name: keyof typeof COLUMNS, height: number, text = '') => {
  const [x, width] = COLUMNS[name];
  return label({
    x: x + 4,
    width: width - 8,
    height,
    text,
    fontSize: 20,
    color: textColor.label,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
    overflow: 'hidden',
  });
};
