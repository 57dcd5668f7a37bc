/*
 * Lays out the upgrade of a room as three blocks from top to bottom: the present level, the cost,
 * and the effect of the next level. The first and last block repeat the same arrangement of
 * picture, frame and text.
 */
import { box, Dialog, html, image, label, layout } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Has no y, because each block sets its own; picture and frame must get the same one.
 */
const picture = { x: 38, width: 305, height: 189 } as const;
/**
 * Spread first wherever it is used, so that a later key wins: m_middleDes replaces the colour this
 * way.
 */
const caption = { x: 38, width: 670, fontSize: 24, bold: true, color: textColor.title } as const;

/**
 * The cost box is 699 wide, so its middle 580 pixels begin at -21 + 59.5 = 38.5, level with the
 * captions at 38.
 */
export class CampNodeUpgradeDialogUI extends layout(
  Dialog,
  { width: 750, height: 1174 },
  {
    ...dialogFrame(750, 1174, '房间升级', { ui_upgradeBtn: '升 级', ui_cancelBtn: '取 消' }),
    ui_nowGround: inset(14, 77, 722, 237),
    m_pic1: image({ ...picture, y: 101 }),
    ui_picFrame1: image({ ...picture, y: 101, ...stretched('p_124') }),
    m_desHtml1: html({ x: 372, y: 109, width: 340 }),
    ui_costGround: inset(14, 328, 722, 356),
    m_middleDes: label({ ...caption, y: 354, text: '木屋升到Lv.2', color: textColor.accent }),
    ui_costTitle: label({ ...caption, y: 410, text: '升级需求' }),
    // The list of costs has its content in its middle 580 pixels: from here they begin under their title.
    m_costPH: box({ x: -21, y: 502, width: 699, height: 110 }),
    ui_nextGround: inset(14, 698, 722, 378),
    ui_nextTitle: label({ ...caption, y: 724, text: '升级后效果:' }),
    m_pic2: image({ ...picture, y: 780 }),
    ui_picFrame2: image({ ...picture, y: 780, ...stretched('p_124') }),
    m_desHtml2: html({ x: 372, y: 788, width: 340 }),
  },
) {}
