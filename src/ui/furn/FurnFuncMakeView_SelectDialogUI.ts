import { box, button, Dialog, html, image, label, layout, panel, slider } from 'engine';
import { actionButton, closeButton, frame, inset, textField, titleBar } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** From the top: categories, recipes, the chosen one with its cost, how many of it. */
export class FurnFuncMakeView_SelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ui_frame: frame(750, 1170),
    ui_titleBar: titleBar(750, ''),
    m_nameLabel: label({
      x: 78,
      y: 4,
      width: 580,
      height: 65,
      text: '家具名字',
      fontSize: 30,
      bold: true,
      color: textColor.title,
      valign: 'middle',
    }),
    m_closeBtn: closeButton(680),
    ui_tabPH: box({ x: 26, y: 88 }),
    ui_gridGround: inset(14, 146, 722, 470),
    m_selectPanel: panel(
      { x: 55, y: 163, width: 655, height: 435 },
      { m_selectView: box({ width: 640, height: 435 }) },
    ),
    ui_detailGround: inset(14, 630, 722, 342),
    ui_itemBack: image({ x: 40, y: 655, ...stretched('bg_black'), width: 112, height: 112, alpha: 0.4 }),
    ui_itemPH: box({ x: 42, y: 657, width: 100, height: 100 }),
    m_itemName: label({ x: 176, y: 652, width: 290, text: '户外斧', fontSize: 26, bold: true, overflow: 'hidden' }),
    m_furnLvRequireLabel: label({
      x: 466,
      y: 656,
      width: 244,
      text: '需要建筑等级达到Lv.10',
      fontSize: 18,
      align: 'right',
    }),
    m_itemDes: html({ x: 176, y: 692, width: 530 }),
    ui_requirePH: box({ x: 40, y: 786, width: 670, height: 130 }),
    ui_timeCost: label({
      x: 410,
      y: 932,
      width: 300,
      text: '耗时:1小时30分钟',
      fontSize: 20,
      color: textColor.quiet,
      align: 'right',
    }),
    ui_countTitle: label({
      x: 34,
      y: 990,
      height: 60,
      text: '制作数量',
      fontSize: 24,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_countInput: textField({ x: 148, y: 990, width: 110, height: 60, restrict: '0-9', maxChars: 4, align: 'center' }),
    m_btnSub: button({ x: 276, y: 990, skin: 'ui/btn_sub.png' }),
    m_countSlider: slider({ x: 352, y: 1002, width: 290, skin: 'ui/hslider.png', min: 1, max: 1, value: 1 }),
    m_btnAdd: button({ x: 658, y: 990, skin: 'ui/btn_add.png' }),
    m_makeBtn: actionButton('main', 186, 1074, 378, '开始制作'),
  },
) {}
