/*
 * Shows one pet large in its den beside a scrolling list, with a button below the list to take a
 * pet out. The den has two layers of its full size, one for an empty nest and one for a pet with
 * name, level, growth and graph. Both start hidden, so only the den's picture is seen until one of
 * them is made visible, and showing one calls for hiding the other.
 */
import { box, image, label, layout, panel, View, view } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * What the texts on the dark plate share. It is spread first, so keys written after it win:
 * ui_name gets height 46 and size 30 instead of 38 and 22. Spread last, it would undo them. The
 * const keeps 'middle' a literal type instead of a plain string.
 */
const caption = { x: 28, height: 38, fontSize: 22, color: textColor.label, valign: 'middle' } as const;

/** The chosen pet in its den at the left, all pets of the nest at the right. */
export class FurnFuncPetContainerViewUI extends layout(
  View,
  { width: 710, height: 818 },
  {
    ui_selectView: view(
      { x: 4, width: 435, height: 725 },
      {
        ui_den: image({ skin: 'ui/pet_den.jpg', width: 435, height: 725 }),
        ui_noneView: view(
          { width: 435, height: 725, visible: false },
          {
            ui_noneText: label({
              y: 300,
              width: 435,
              height: 60,
              text: '宠物窝里没有宠物',
              fontSize: 26,
              bold: true,
              color: textColor.title,
              stroke: 3,
              align: 'center',
              valign: 'middle',
            }),
          },
        ),
        ui_hasView: view(
          { width: 435, height: 725, visible: false },
          {
            ui_outlook: view(
              { width: 435, height: 725 },
              { ui_outlookPH: box({ x: 206, y: 640, scaleX: 1.7, scaleY: 1.7 }) },
            ),
            ui_plate: image({ x: 12, y: 12, ...stretched('bg_black'), width: 411, height: 186, alpha: 0.62 }),
            ui_name: label({ ...caption, y: 20, height: 46, text: '--', fontSize: 30, bold: true, color: '#ffffff' }),
            ui_lvCaption: label({ ...caption, y: 68, text: '等级：' }),
            ui_lv: label({ ...caption, x: 94, y: 68, text: '--', bold: true, color: '#f5ecc5' }),
            ui_qualityCaption: label({ ...caption, y: 110, text: '成长:' }),
            ui_quality: image({ x: 90, y: 113, skin: 'ui/pet_q_sss1.png' }),
            ui_mgraphPH: box({ x: 252, y: 44, width: 150, height: 115 }),
          },
        ),
      },
    ),
    ui_listPanel: panel(
      { x: 444, width: 262, height: 630, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ x: 4 }) },
    ),
    ui_takeBtn: actionButton('main', 454, 647, 240, '取 出'),
  },
) {}
