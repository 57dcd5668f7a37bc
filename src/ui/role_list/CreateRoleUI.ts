import { box, checkBox, image, label, layout, panel, View } from 'engine';
import { actionButton, textField } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { FIGURE_Y, shelter } from './parts';

export class CreateRoleUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...shelter('创建角色'),
    ui_figurePH: box({ x: 225, y: FIGURE_Y }),
    m_genderCheck: checkBox({ x: 14, y: 136, skin: 'ui/check_gender.png' }),
    /** As high as the selector with the largest group open. */
    ui_nielianPanel: panel({ x: 316, y: 126, width: 434, height: 896, barV: { skin: 'ui/vscroll.png' } }),
    ui_backgroundPanel: image(
      { y: 1026, width: 750, height: 172, ...stretched('common_bg') },
      {
        ui_backgroundTitle: label({
          x: 20,
          y: 8,
          text: '幸存者,你在末世前的职业是:',
          fontSize: 20,
          color: textColor.title,
        }),
        ui_backgroundTabs: box({ x: 20, y: 36, width: 710, height: 63 }),
        backgroundDesLabel: label({ x: 20, y: 104, width: 710, fontSize: 24, color: textColor.label, wordWrap: true }),
      },
    ),
    m_backBtn: actionButton('other', 14, 1230, 150, '返 回'),
    m_nameInput: textField({ x: 178, y: 1230, width: 394, height: 64, prompt: '请输入名字，不超过8个字', maxChars: 8 }),
    m_continueBtn: actionButton('main', 586, 1230, 150, '继 续'),
  },
) {}
