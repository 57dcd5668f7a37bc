import { Dialog, image, layout } from 'engine';
import { readingFrame } from './parts';

export class MistHelpDialogUI extends layout(
  Dialog,
  { width: 750, height: 1190 },
  {
    ...readingFrame(1190, '帮助'),
    ui_help1: image({ x: 20, y: 82, skin: 'ui/mist_help_1.png', width: 710, height: 500 }),
    ui_help2: image({ x: 20, y: 590, skin: 'ui/mist_help_2.png', width: 710, height: 500 }),
  },
) {}
