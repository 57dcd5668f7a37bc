import { box, Dialog, layout } from 'engine';
import { footButton, mistFrame } from './parts';

export class MistBuffDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ...mistFrame(1170, '迷雾禁区特殊状态'),
    ui_closeBtn1: footButton(1170, '关 闭'),
    ui_tabPH: box({ x: 44, y: 84 }),
    ui_viewPH: box({ x: 35, y: 144, width: 680, height: 915 }),
  },
) {}
