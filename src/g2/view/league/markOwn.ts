import { Sprite } from 'engine';
import { Const } from 'g2/define/Const';

const [BAR, FAINT] = [5, '29'];

/** Marks the player's own row. The mark lies on the row's ground, its first child. */
export function markOwn(row: Sprite): void {
  const { graphics } = row.addChildAt(new Sprite().size(row.width, row.height), 1);
  graphics.drawRect(0, 0, row.width, row.height, Const.BATTLE_GROUP_1_COLOR + FAINT);
  graphics.drawRect(0, 0, BAR, row.height, Const.BATTLE_GROUP_1_COLOR);
}
