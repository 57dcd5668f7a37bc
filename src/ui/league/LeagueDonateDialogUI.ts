/*
 * Lays out the dialog for giving items to the league. A scrolling list of items fills the upper
 * half, and the area below it describes the chosen one and sets how many to give, with a slider
 * between a minus and a plus button. ui_selectNone and ui_selectHas fill the same 694 by 375 area,
 * one for a bag with nothing to give and one for a chosen item, so the code that uses the dialog
 * has to switch between them. The boxes ui_lcPH and ui_selectItemIconPH only keep places for views
 * added later.
 */
import { box, button, Dialog, image, label, layout, panel } from 'engine';
import { allTab, countSlider, dialogFrame, FOOT, ground, noneText, plate, thumbArea, titleText } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Shared by the description and the daily limit tip, whose texts may take several lines.
 * ui_remainDailyDonate does without it: the tip starts only 32 below it, so a second line there
 * would run into the tip.
 */
const wrapped = { fontSize: 20, leading: 5, wordWrap: true } as const;

/** Gifts from the bag, and below them the chosen stack with its number. */
export class LeagueDonateDialogUI extends layout(
  Dialog,
  { width: 750, height: 1054 },
  {
    ...dialogFrame(750, 1054, ''),
    m_nameLabel: titleText(750, '捐献物资', 78, 4),
    ui_ground: ground(750, 1054, FOOT),
    ui_tab: allTab(28, 85),
    // The view's content begins at its left edge.
    ui_lcPH: box({ x: 586, y: 82, width: 176, height: 63 }),
    ui_itemGround: image({ x: 28, y: 143, width: 694, height: 422, ...stretched('p_117') }),
    ui_itemPanel: panel(
      { x: 34, y: 151, width: 680, height: 406, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemList: box({ x: 6, y: 6 }) },
    ),
    ui_select: image(
      { x: 28, y: 575, width: 694, height: 375 },
      {
        ui_selectNone: noneText(0, 0, 694, 375, '当前背包中没有可以捐献的物品'),
        ui_selectHas: box(
          { width: 694, height: 375 },
          {
            ui_selectItemIconPH: box({ x: 12, y: 8, width: 100, height: 100 }),
            ui_selectItemName: label({ x: 132, y: 4, width: 552, fontSize: 24, bold: true, color: textColor.name }),
            ui_selectItemDes: label({ x: 132, y: 42, width: 480, height: 65, ...wrapped, color: textColor.label }),
            ui_remainDailyDonate: label({ x: 132, y: 112, width: 552, fontSize: 20, color: '#34de1d' }),
            ui_dailyLimitTip: label({ x: 132, y: 144, width: 552, ...wrapped, color: '#34de1d' }),
            ui_countCaption: label({ x: 12, y: 312, text: '捐献数量', fontSize: 24, color: textColor.label }),
            ui_countGround: image({ x: 124, y: 300, width: 90, height: 54, ...stretched('gray_panel') }),
            ui_count: label({
              x: 124,
              y: 300,
              width: 90,
              height: 54,
              fontSize: 26,
              bold: true,
              color: '#f5ecc5',
              align: 'center',
              valign: 'middle',
            }),
            ui_btnSub: button({ x: 236, y: 297, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
            ui_countSlider: countSlider(312, 305, 296),
            ui_btnAdd: button({ x: 624, y: 297, skin: 'ui/btn_add.png' }, { ui_addArea: thumbArea(-8) }),
          },
        ),
      },
    ),
    ui_donateBtn: button({ x: 541, y: 967, ...plate('main', 181, '捐献', 72) }),
  },
) {}
