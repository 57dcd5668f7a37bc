import { image, label } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Shared by the screens of a battle for a place.

/** A sentence or a heading, with its size and colour as most have them. */
export const say = (x: number, y: number, text: string, more: Partial<Parameters<typeof label>[0]> = {}) =>
  label({ x, y, text, fontSize: 24, bold: true, color: textColor.title, ...more });
export const whisper = (x: number, y: number, text: string, more: Partial<Parameters<typeof label>[0]> = {}) =>
  label({ x, y, text, fontSize: 20, color: textColor.label, ...more });

/** The ground of a squad's or team's card. */
export const card = (width: number, height: number) => image({ ...stretched('p_117'), width, height });

/** The sign of a squad's status, before its name. */
export const squadMark = () => image({ x: 14, y: 6, width: 46, height: 54, skin: 'ui/squad_1.png' });
/** The ground behind the faces of a squad. */
export const memberPlaces = (x: number, y: number) => image({ x, y, skin: 'ui/member_places.png' });
