import { button, label, layout, progressBar, View } from 'engine';
import { actionButton, countSlider, inset, thumbArea } from 'ui/common/parts';
import { grid, stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** From the top: the water in the collector, and how much of it to take. */
export class FurnFuncCollectorViewUI extends layout(
  View,
  { width: 710, height: 715 },
  {
    ui_collectCountLabel: label({
      y: 100,
      width: 710,
      fontSize: 26,
      bold: true,
      color: textColor.name,
      align: 'center',
    }),
    ui_water: progressBar({
      x: 95,
      y: 152,
      width: 520,
      height: 20,
      ...stretched('progress_101_new'),
      barSkin: 'ui/progress_eng_bar2.png',
      barGrid: grid.progress_eng_bar2,
    }),
    ui_countTitle: label({
      x: 34,
      y: 290,
      height: 60,
      text: '数量',
      fontSize: 24,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_countGround: inset(98, 290, 110, 60),
    ui_count: label({
      x: 98,
      y: 290,
      width: 110,
      height: 60,
      text: '0',
      fontSize: 24,
      color: '#ffffff',
      align: 'center',
      valign: 'middle',
    }),
    ui_btnSub: button({ x: 228, y: 290, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
    ui_countSlider: countSlider(304, 298, 300, 99),
    ui_btnAdd: button({ x: 620, y: 290, skin: 'ui/btn_add.png' }, { ui_addArea: thumbArea(-8) }),
    ui_hint: label({
      y: 400,
      width: 710,
      text: '每取一瓶水需要消耗1个塑料瓶',
      fontSize: 20,
      color: textColor.label,
      align: 'center',
    }),
    ui_collectBtn: actionButton('main', 235, 452, 240, '取 水'),
  },
) {}
