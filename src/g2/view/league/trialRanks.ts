import type { Image, Label, Sprite } from 'engine';
import { fillList } from 'g/ui/fillList';
import { TEXT } from 'g2/lang/LangMgr';
import { textColor } from 'ui/textColor';
import { markOwn } from './markOwn';

/** Rank 0 means that the league is on no list. */
export const rankText = (rank: number): string => (rank ? String(rank) : TEXT('@C_SLMYVIEW_UNLIST'));

/** The number of places with a medal. */
const MEDALS = 3;
const ON_MEDAL = '#2e1a08';

interface RankRow extends Sprite {
  ui_bg: Sprite;
  ui_medal: Image;
  ui_order: Label;
  ui_name: Label;
  ui_rank: Label;
}

/** Rows one below the other, numbered from 1; every second one is darker. */
export function showRanks<Row extends RankRow>(
  list: Sprite,
  Row: new () => Row,
  entries: readonly { name: string; score: number; isOwn: boolean }[],
  complete: (row: Row, name: string) => void = () => {},
): void {
  const ranked = [...entries].sort((a, b) => b.score - a.score);
  fillList(list, {}, ranked, ({ name, score, isOwn }, i) => {
    const row = new Row();
    row.ui_order.text = String(i + 1);
    row.ui_name.text = name;
    row.ui_rank.text = String(score);
    if (!i) row.ui_rank.color = textColor.lit;
    if (i < MEDALS) {
      row.ui_medal.skin = `ui/medal_${i + 1}.png`;
      row.ui_order.color = ON_MEDAL;
    }
    complete(row, name);
    if (i % 2) row.ui_bg.graphics.drawRect(0, 0, row.width, row.height, '#000000');
    row.ui_bg.alpha = 0.3;
    if (isOwn) markOwn(row);
    return row;
  });
}
