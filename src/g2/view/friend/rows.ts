import type { ListShape } from 'g/ui/fillList';

/** Of all lists on the friend page. */
export const ROWS: ListShape = { width: 620, height: 120, gapY: 30, top: 10 };
