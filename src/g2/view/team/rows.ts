import type { ListShape } from 'g/ui/fillList';

/** The shape of both lists on the team page. */
export const ROWS: ListShape = { gapY: 5, top: 10 };
