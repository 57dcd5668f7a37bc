import { one, type Row } from '../draw/picture';
import { circle, line, path } from '../draw/svg';
import { colour } from '../draw/tokens';

/** Letters: one that waits, and one that has been read. */

const BODY = 'M4,12H52V42H4Z';
const outlined = (d: string, fill: string) => line(d, colour.contour, 4, 'stroke-linejoin="round"') + path(d, fill);

const shut = one(
  () =>
    outlined(BODY, '#dccfad') +
    path('M4,42L24,25H32L52,42Z', '#b9a77e') +
    line('M4,42L24,25M52,42L32,25', '#8d7c58', 1.5) +
    outlined('M4,12H52L28,30Z', '#f4ead0') +
    circle(28, 29, 7, colour.contour) +
    circle(28, 29, 5, '#d8482e') +
    circle(26.5, 27, 1.5, '#ffb19e'),
);

/** The icon of a letter that was read: quieter, for there is nothing left to do about it. */
const open = one(
  () =>
    outlined('M4,18L28,2L52,18V42H4Z', '#5d5443') +
    outlined('M10,8H46V32H10Z', '#a99c82') +
    line('M15,14H41M15,20H34', '#6b6252', 2.5) +
    path('M4,18L28,34L52,18V42H4Z', '#8a7d64') +
    line('M4,18L28,34L52,18', colour.contour, 1.5) +
    line('M4,42L22,30M52,42L34,30', '#6b6252', 1.5),
);

export const mail: Row[] = [
  ['unread', 56, 44, shut],
  ['read', 56, 44, open],
];
