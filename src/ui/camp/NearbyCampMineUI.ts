import { box, image, label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** The player's own camp at the head of the list, or the ways to one. */
export class NearbyCampMineUI extends layout(
  View,
  { width: 690, height: 155 },
  {
    ui_bg: image({ ...stretched('bg_black'), width: 690, height: 155, alpha: 0.35 }),
    m_none: box(
      { width: 689, height: 154 },
      {
        ui_noCamp: label({
          x: 58,
          y: 36,
          width: 585,
          text: '你在当前场景没有营地',
          fontSize: 20,
          color: textColor.label,
          align: 'center',
        }),
        ui_createBtn: actionButton('main', 97, 77, 177, '创建营地'),
        ui_moveBtn: actionButton('other', 427, 77, 177, '搬 家'),
        m_moveInNotallowLabel: label({ x: 435, y: 97, text: '该位置不支持搬家', fontSize: 20, color: '#b41b16' }),
      },
    ),
    m_has: box({ width: 691, height: 154 }),
  },
) {}
