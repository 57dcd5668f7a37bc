import type { ListShape } from 'g/ui/fillList';

/** Of both lists on the team page. */
export const ROWS: ListShape = { width: 620, height: 120, gapY: 20, top: 10 };
