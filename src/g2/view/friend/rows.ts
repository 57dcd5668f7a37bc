import type { ListShape } from 'g/ui/fillList';

/** The shape of all lists on the friend page. */
export const ROWS: ListShape = { gapY: 14, top: 10 };
