import { image, label } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** The band on which a row of the league's shop stands. */
export const band = () => image({ ...stretched('bg_black'), width: 656, height: 120, alpha: 0.4 });

const RIGHT = 524;
/** The button of a row. A reason takes its place when nothing can be done. */
export const rowButton = { x: RIGHT, y: 31, ...plate('small', 112, '', 58) } as const;
export const rowRefusal = (text: string) =>
  label({
    x: RIGHT - 84,
    width: 196,
    height: 120,
    text,
    fontSize: 24,
    bold: true,
    color: '#d8482e',
    align: 'right',
    valign: 'middle',
    visible: false,
  });
