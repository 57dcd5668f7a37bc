import { box, button, image, label } from 'engine';
import { divider, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// A row of rewards: its condition at the head, the things below, and a button at the right.

export const ROW_HEIGHT = 153;
const head = { height: 42, valign: 'middle' } as const;

export const rowGround = (width: number) => ({
  ui_bg: image({ ...stretched('p_117'), width, height: ROW_HEIGHT }),
  /** Light behind a reward that can be claimed now. */
  ui_light: image({ skin: 'ui/reward_light.png', visible: false }),
  ui_line: divider(0, 40, width),
});
export const rowName = (text: string, x = 18) =>
  label({ x, ...head, text, fontSize: 24, bold: true, color: textColor.title });
/** The row's state, which ends at its right edge. */
export const rowState = (width: number, text: string) =>
  label({ x: width - 316, width: 300, ...head, text, fontSize: 20, align: 'right' });
/** The rewards are a little smaller than the cells of a bag. */
export const rowRewards = (width: number) => box({ x: 14, y: 47, width, height: 100, scaleX: 0.93, scaleY: 0.93 });

export const rowButton = (width: number, label: string, kind: 'main' | 'other' = 'main') =>
  button({ x: width - 166, y: 66, ...plate(kind, 150, label, 60), visible: false });
/** Takes the place of the button when the reward was claimed. */
export const fetchedLabel = (place: { x: number; y: number; width: number; height: number }) =>
  label({
    ...place,
    text: '已领取',
    fontSize: 24,
    bold: true,
    color: textColor.done,
    align: 'center',
    valign: 'middle',
    visible: false,
  });
export const rowFetched = (width: number) => fetchedLabel({ x: width - 166, y: 66, width: 150, height: 60 });
