/*
 * Lays out one camp card: a picture, a dark strip with the camp's and owner's names, a tag and a
 * selection frame.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Both tags lie at this one place, so a card can show only one of them properly.
 */
const tag = { x: 136, y: 8, width: 110, height: 32 } as const;
/**
 * The same size as the tag, so the text is centred on it.
 */
const tagText = { width: 110, height: 32, fontSize: 18, align: 'center', valign: 'middle' } as const;
/**
 * Names are cut at 222 wide, which keeps them inside the card.
 */
const name = { x: 14, width: 222, fontSize: 18, stroke: 3, overflow: 'hidden' } as const;

/**
 * The thumbnail is enlarged to 201 * 1.2 = 241 by 122 * 1.2 = 146, which fills the frame but for a
 * narrow border. ui_select reaches 9 beyond each side, so the list needs that much room.
 */
export class MemberCampEntryItemUI extends layout(
  View,
  { width: 250, height: 155 },
  {
    ui_frame: image({ width: 250, height: 155, ...stretched('p_106') }),
    ui_thumb: image({
      x: 4,
      y: 4,
      width: 201,
      height: 122,
      scaleX: 1.2,
      scaleY: 1.2,
      skin: 'node/bg_thumb/1.png',
    }),
    ui_shade: image({ x: 4, y: 94, width: 241, height: 56, ...stretched('bg_black'), alpha: 0.55 }),
    ui_campNodeName: label({ ...name, y: 98, bold: true, color: textColor.name }),
    ui_ownerName: label({ ...name, y: 123, color: textColor.label }),
    ui_tagMine: image(
      { ...tag, skin: 'ui/member_camp_mine.png' },
      { ui_mineText: label({ ...tagText, text: '我的营地', color: textColor.title }) },
    ),
    ui_tagTop: image(
      { ...tag, skin: 'ui/member_camp_top.png' },
      { ui_topText: label({ ...tagText, text: '已置顶', color: textColor.onPaper }) },
    ),
    ui_select: image({ x: -9, y: -11, width: 268, height: 177, ...stretched('select'), visible: false }),
  },
) {}
