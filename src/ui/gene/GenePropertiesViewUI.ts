/*
 * Draws three values of a gene as tubes in one column and their lock boxes in another. Both
 * columns take their heights from rowY, so row and lock of the same index stay level.
 */
import { box, checkBox, custom, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Rows of 38 with gaps of 8: they start at 10, 56 and 102, and the last ends at 140, inside the
 * view's 145.
 */
const rowY = (row: number) => 10 + row * 46;

/** A measuring tube, which fills with the value. */
class GenePropertyRowUI extends layout(
  View,
  { width: 490, height: 38 },
  {
    ui_tube: image({ skin: 'ui/gene_tube.png' }),
    progressBar: image({ x: 3, y: 3, height: 26, ...stretched('gene_liquid') }),
    tip: label({
      x: 18,
      width: 460,
      height: 32,
      fontSize: 20,
      bold: true,
      color: '#ffffff',
      stroke: 2,
      valign: 'middle',
    }),
  },
) {}
/**
 * Makes a new row view on each call.
 */
const row = (index: number) => custom(GenePropertyRowUI)({ y: rowY(index) });
/**
 * The locks' column starts at x 503, 13 past the end of the 490 wide rows.
 */
const lock = (index: number) =>
  checkBox({
    y: rowY(index),
    height: 38,
    skin: 'ui/checkbox_01.png',
    label: '锁定',
    labelSize: 22,
    labelBold: false,
    labelColors: `${textColor.label},${textColor.label},#ffffff`,
  });

/** The values of a gene, one below the other, each with a box that locks it. */
export class GenePropertiesViewUI extends layout(
  View,
  { width: 601, height: 145 },
  {
    ui_progressView: box({}, { ui_row0: row(0), ui_row1: row(1), ui_row2: row(2) }),
    ui_lockedView: box({ x: 503 }, { ui_lock0: lock(0), ui_lock1: lock(1), ui_lock2: lock(2) }),
  },
) {}
