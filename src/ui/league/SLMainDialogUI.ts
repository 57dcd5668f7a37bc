import { Dialog, layout, view } from 'engine';
import { dialogFrame } from 'ui/common/parts';

/** The weekly trial of the leagues: the own page, and the ranking. */
export class SLMainDialogUI extends layout(
  Dialog,
  { width: 748, height: 1120 },
  {
    ...dialogFrame(748, 1120, '强者试炼'),
    ui_tabPH: view({ x: 24, y: 82, width: 100, height: 49 }),
    ui_stackPH: view({ x: 14, y: 146, width: 720, height: 950, mouseThrough: true }),
  },
) {}
