import { box, button, Dialog, html, image, label, layout } from 'engine';
import { actionButton, closeButton, frame, inset, thumbArea, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** The furniture stands in the light at the left, its facts and buttons beside it, its own page below. */
export class FurnFrameDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ui_frame: frame(750, 1175),
    ui_titleBar: titleBar(750, ''),
    m_nameLabel: label({ x: 78, y: 4, height: 65, fontSize: 30, bold: true, color: textColor.title, valign: 'middle' }),
    ui_setNameBtn: button({ y: 16, skin: 'ui/btn_edit.png' }, { ui_setNameArea: thumbArea(-18, -10) }),
    m_closeBtn: closeButton(680),
    ui_headGround: inset(14, 77, 722, 280),
    ui_pictureGround: image({ x: 22, y: 85, skin: 'ui/furn_niche.png' }),
    m_iconPH: box({ x: 65, y: 146, width: 150, height: 150 }),
    m_htmlDes: html({ x: 274, y: 92, width: 450 }),
    m_upgradeBtn: actionButton('other', 270, 283, 144, '升 级'),
    m_maxLvLabel: label({
      x: 270,
      y: 283,
      width: 144,
      height: 64,
      text: '已升级至满级',
      fontSize: 20,
      bold: true,
      color: '#b41b16',
      align: 'center',
      valign: 'middle',
    }),
    ui_moveBtn: actionButton('other', 424, 283, 144, '挪动'),
    m_destroyButton: actionButton('other', 578, 283, 144, ' 拆除'),
    ui_tabPH: box({ x: 20, y: 364 }),
    ui_pageGround: inset(14, 422, 722, 739),
    m_stackPH: box({ x: 20, y: 432, width: 710, height: 681 }),
  },
) {}
