import { box, button, html, image } from 'engine';
import { inset, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

// Shared by the dialogs about a gene.

/** The raised end of a sunken field, for its price and buttons. */
export const foot = (x: number, y: number, width: number, height: number) =>
  image({ x, y, width, height, ...stretched('gene_foot') });

/** A lit board with the gene's jar and facts. Its name stands at 160, 20. */
export const jarStand = (y = 0) => ({
  ui_stand: image({ y, skin: 'ui/gene_stand.png' }),
  ui_geneIcon: image({ x: 22, y: y + 26, width: 114, height: 114 }),
  ui_desHtml: html({ x: 160, y: y + 60, width: 500 }),
});

/** The fields of the slot dialog's pages: the gene above, its buttons below. */
export const slotFields = () => ({
  ui_upperField: inset(0, 0, 678, 190),
  ui_lowerField: inset(0, 204, 678, 391),
  ui_foot: foot(2, 432, 674, 161),
});

/** The place of a price, in the middle. */
export const costPlace = (x: number, y: number, width: number, height: number) => box({ x, y, width, height });

export const geneButton = (kind: 'main' | 'other', x: number, y: number, label: string) =>
  button({ x, y, ...plate(kind, 196, label, 90) });
