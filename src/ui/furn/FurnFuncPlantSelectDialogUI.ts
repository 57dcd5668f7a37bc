import { box, Dialog, label, layout } from 'engine';
import { actionButton, allTab, dialogFrame, inset, listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { chosenItem } from './cards';

/** From the top: seeds, the chosen one with its cost, how long it grows. */
export class FurnFuncPlantSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 1180 },
  {
    ...dialogFrame(750, 1180, '种植'),
    ui_tab: allTab(26, 84),
    ui_gridGround: inset(14, 142, 722, 494),
    ui_listPanel: listPanel({ x: 56, y: 152, width: 675, height: 475 }),
    ui_detailGround: inset(14, 648, 722, 410),
    m_selectItemDetail: box(
      { y: 648, width: 750, height: 410 },
      {
        ...chosenItem(20),
        ui_costTitle: label({ x: 36, y: 178, text: '每格需要：', fontSize: 20, color: textColor.label }),
        ui_requirePH: box({ x: 36, y: 214, width: 678, height: 180 }),
      },
    ),
    m_labelPlantTime: label({
      x: 34,
      y: 1084,
      width: 230,
      height: 64,
      fontSize: 20,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_plantBtn: actionButton('main', 255, 1084, 240, '种 植'),
  },
) {}
