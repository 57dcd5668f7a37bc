import { box, Dialog, layout } from 'engine';
import { readingFrame } from './parts';

export class MistBuffDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ...readingFrame(1170, '迷雾禁区特殊状态'),
    ui_tabPH: box({ x: 44, y: 84 }),
    ui_viewPH: box({ x: 35, y: 144, width: 680, height: 915 }),
  },
) {}
