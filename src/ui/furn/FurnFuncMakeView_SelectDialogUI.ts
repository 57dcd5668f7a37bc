import { box, button, Dialog, image, label, layout, panel } from 'engine';
import {
  actionButton,
  closeButton,
  countSlider,
  frame,
  inset,
  textField,
  thumbArea,
  titleBar,
  titleText,
} from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { chosenItem } from './cards';

/** From the top: categories, recipes, the chosen one with its cost, and the number to make. */
export class FurnFuncMakeView_SelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ui_frame: frame(750, 1170),
    ui_titleBar: titleBar(750, ''),
    m_nameLabel: titleText(750, '', 78, 4),
    m_closeBtn: closeButton(680),
    ui_tabPH: box({ x: 20, y: 84 }),
    ui_gridGround: inset(14, 142, 722, 458),
    m_selectPanel: panel(
      { x: 55, y: 154, width: 655, height: 435 },
      { m_selectView: box({ width: 640, height: 435 }) },
    ),
    ui_detailGround: inset(14, 610, 722, 370),
    ...chosenItem(626),
    m_furnLvRequireLabel: label({
      x: 36,
      y: 776,
      width: 330,
      height: 36,
      fontSize: 20,
      bold: true,
      valign: 'middle',
    }),
    ui_timeSign: image({ y: 781, skin: 'ui/work_time.png', visible: false }),
    ui_timeCost: label({
      x: 414,
      y: 776,
      width: 300,
      height: 36,
      fontSize: 20,
      color: textColor.title,
      align: 'right',
      valign: 'middle',
    }),
    ui_requirePH: box({ x: 36, y: 828, width: 678, height: 130 }),
    ui_countTitle: label({
      x: 34,
      y: 994,
      height: 60,
      text: '制作数量',
      fontSize: 24,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_countInput: textField({ x: 148, y: 994, width: 110, height: 60, restrict: '0-9', maxChars: 4, align: 'center' }),
    m_btnSub: button({ x: 276, y: 994, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
    m_countSlider: countSlider(352, 1002, 290),
    m_btnAdd: button({ x: 658, y: 994, skin: 'ui/btn_add.png' }, { ui_addArea: thumbArea(-8) }),
    m_makeBtn: actionButton('main', 186, 1074, 378, '开始制作'),
  },
) {}
