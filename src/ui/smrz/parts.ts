import { label } from 'engine';
import { textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

// A row for an entry of the identity card.

export const caption = (y: number, text: string) =>
  label({ x: 34, y, width: 136, height: 62, text, fontSize: 24, color: textColor.label, valign: 'middle' });
const field = (y: number, maxChars: number, prompt: string) => textField({ x: 170, y, width: 474, maxChars, prompt });
export const nameField = (y: number, prompt = '') => field(y, 24, prompt);
export const identityField = (y: number, prompt = '') => field(y, 18, prompt);
