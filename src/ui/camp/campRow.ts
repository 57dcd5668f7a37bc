import { image } from 'engine';
import { stretched } from 'ui/skins';

const picture = { x: 19, y: 22, width: 183, height: 110 };

/** A camp in a list, with its picture at the left. */
export const campRow = (width: number) => ({
  ui_bg: image({ ...stretched('p_117'), width, height: 154 }),
  m_pic: image(picture),
  ui_picFrame: image({ ...stretched('p_124'), ...picture }),
});
