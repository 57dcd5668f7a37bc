import { box, Dialog, html, image, label, layout } from 'engine';
import { blocker, shade } from 'ui/common/parts';
import { grid } from 'ui/skins';

/** The panel grows downwards with its text. */
export class BlockInfoDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    ui_shade: shade(),
    block: blocker(),
    ui_title: label({ y: 360, width: 750, fontSize: 30, bold: true, color: '#e3d7c7', align: 'center', stroke: 3 }),
    ui_middle: image(
      { x: 36, y: 420, skin: 'ui/p_010.png', sizeGrid: grid.p_010, width: 678, height: 100 },
      { ui_inner: box({ x: 28, y: 50, width: 621, anchorY: 0.5 }, { ui_content: html({ width: 621 }) }) },
    ),
  },
) {}
