/*
 * One row for an action mode: name, HTML description and check box. The tick is a hidden child of
 * the box, so it moves with the box and is shown by its own visible flag.
 */
import { html, image, label, layout, View } from 'engine';
import { rowGround } from 'ui/common/chooser';
import { textColor } from 'ui/textColor';

export class PetSetAIItemUI extends layout(
  View,
  { width: 608, height: 100 },
  {
    ui_ground: rowGround(608, 100),
    ui_name: label({
      x: 20,
      width: 100,
      height: 100,
      text: '前进',
      fontSize: 24,
      bold: true,
      color: textColor.name,
      valign: 'middle',
    }),
    ui_desHTML: html({ x: 128, y: 17, width: 400, height: 66, style: { valign: 'middle' } }),
    ui_box: image(
      { x: 548, y: 33, skin: 'ui/check_1.png' },
      { m_check: image({ skin: 'ui/check_2.png', visible: false }) },
    ),
  },
) {}
