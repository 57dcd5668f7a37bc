import { box, image } from 'engine';
import { chooser, rowButton, rowEnd, rowGround } from './chooser';
import { actionButton, itemName, noneText } from './parts';

/** A row of gear to choose from: its facts, and the tags of the plans that use it. */
export const GEAR_ROW = { width: 655, height: 140 };
const { width, height } = GEAR_ROW;
const BUTTON_X = width - 134;

const planMark = (index: number) =>
  image({ x: 35 * index, skin: `ui/btn_yjhz_${index}.png`, scaleX: 0.5, scaleY: 0.5 });

export const gearRow = {
  ui_ground: rowGround(width, height),
  ui_end: rowEnd(BUTTON_X - 16, 150, height),
  m_iconPH: box({ x: 14, y: 20, width: 100, height: 100 }),
  m_htmlName: itemName(130, 12, 366),
  ui_planView: box(
    { x: 360, y: 8, width: 136, height: 41 },
    { ui_plan0: planMark(0), ui_plan1: planMark(1), ui_plan2: planMark(2), ui_plan3: planMark(3) },
  ),
};

/** The middle one of three places, or the upper or lower one. */
export const gearButton = (label: string, place: 'middle' | 'top' | 'bottom' = 'middle') =>
  rowButton(BUTTON_X, { top: 8, middle: 40, bottom: 72 }[place], label);

/** The dialog with such rows, 750 x 1020. `none` stands there when there are no rows. */
export const gearChooser = (title: string, none: string) => ({
  ...chooser(750, 1020, title, { width: 670, height: 760 }, 140),
  ui_none: noneText(40, 98, 670, 760, none),
  m_cancelBtn: actionButton('other', 275, 918, 200, '取消'),
});
