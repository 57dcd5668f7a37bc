import { box, button, html, image, label, panel } from 'engine';
import { countSlider, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Pieces of the dialogs about people and their trade.

const caption = { fontSize: 20, color: textColor.label } as const;

/** The name of the friendship's level, across a dialog of 750. */
export const relationshipBar = (y: number) =>
  image(
    { x: 44, y, ...stretched('p_117'), width: 665, height: 55 },
    {
      ui_heart: image({ x: 22, y: 11, width: 33, height: 33, skin: 'ui/icon_101_hp.png' }),
      ui_rsCaption: label({ x: 70, y: 15, text: '你和他/她的亲密度:', fontSize: 20, color: textColor.label }),
      m_txtRS: label({ x: 250, y: 15, text: '一般', fontSize: 20, bold: true, color: '#ffd27a', stroke: 3 }),
    },
  );

/** The friendship with the person, under the head of a dialog. */
export const relationshipLine = <Name extends string>(name: Name) =>
  ({
    ui_heart: image({ x: 24, y: 78, width: 32, height: 32, skin: 'ui/icon_101_hp.png' }),
    [name]: html({ x: 64, y: 82, width: 660 }),
  }) as { ui_heart: ReturnType<typeof image> } & Record<Name, ReturnType<typeof html>>;

/** A hint about other places to go, under the rows of a list. */
export const hint = (text: string, y = 842) =>
  label({ y, width: 750, text, fontSize: 20, color: textColor.quiet, align: 'center' });

/** The traded thing, with the price of one piece. */
export const goodsGround = () => image({ x: 24, y: 84, ...stretched('p_117'), width: 697, height: 204 });
export const costParts = () => ({
  ui_costGround: image({ x: 24, y: 298, ...stretched('p_117'), width: 697, height: 196 }),
  ui_costCaption: label({ x: 44, y: 310, text: '消耗：', ...caption }),
  ui_costPanel: panel(
    { x: 44, y: 338, width: 675, height: 154, barV: { skin: 'ui/vscroll.png' } },
    { ui_costItemView: box({}) },
  ),
});

/** The number to trade: a slider with a button at each end. */
export const countParts = (text: string) => ({
  ui_sliderView: box(
    { x: 24, y: 512, width: 697, height: 176 },
    {
      ui_countCaption: label({ y: 12, width: 697, text, ...caption, align: 'center' }),
      ui_count: label({ y: 38, width: 697, fontSize: 40, bold: true, color: '#f5ecc5', align: 'center' }),
      ui_btnSub: button({ x: 64, y: 108, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
      ui_slider: countSlider(150, 116, 396),
      ui_btnPlus: button({ x: 572, y: 108, skin: 'ui/btn_add.png' }, { ui_plusArea: thumbArea(-8) }),
    },
  ),
});
