import { box, html, image, layout } from 'engine';
import { stretched } from 'ui/skins';
import { CoverDialogUI } from './CoverDialogUI';
import { titleBar } from './parts';

/** The panel grows downwards with its text. */
export class BlockInfoDialogUI extends layout(
  CoverDialogUI,
  {},
  {
    ui_top: box({ x: 36, y: 460, width: 678, height: 69 }, { ui_titleBar: titleBar(678, 'TITLE') }),
    ui_middle: image(
      { x: 36, y: 529, ...stretched('p_010'), width: 678, height: 100 },
      { ui_inner: box({ x: 28, y: 50, width: 621, anchorY: 0.5 }, { ui_content: html({ width: 621 }) }) },
    ),
  },
) {}
