import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { newTag } from './parts';

export class GameItemViewUI extends layout(
  View,
  { width: 305, height: 63 },
  {
    ui_bg: image({ ...stretched('server_item_bg2'), width: 305, height: 63 }),
    ui_chosen: image({ ...stretched('p_005'), width: 305, height: 63, visible: false }),
    ui_status: image({ x: 16, y: 20, skin: 'ui/game_status_3.png' }),
    m_name: label({
      x: 50,
      width: 200,
      height: 63,
      text: '游戏名称',
      fontSize: 24,
      color: textColor.name,
      valign: 'middle',
      overflow: 'hidden',
    }),
    ui_newTag: newTag(254, 0),
  },
) {}
