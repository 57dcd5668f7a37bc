import { button, image, layout, View } from 'engine';
import { plate } from 'ui/common/parts';

export class MazeDocumentTabViewUI extends layout(
  View,
  { width: 200, height: 80 },
  {
    ui_selected: image({ x: 174, y: 20, skin: 'ui/maze_pointer.png', visible: false }),
    ui_btn: button({ ...plate('other', 180, '', 80), labelBold: true }),
    ui_lock: image({ x: 14, y: 22, skin: 'ui/maze_lock.png' }),
  },
) {}
