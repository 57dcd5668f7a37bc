import type { ListShape } from 'g/ui/fillList';

/** Of all lists on the friend page. */
export const ROWS: ListShape = { gapY: 14, top: 10 };
