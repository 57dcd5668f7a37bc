/*
 * Builds the dialog in which a piece of gear is modified for caps. What belongs to the chosen
 * piece, from icon to price, sits in `m_selectedView` and is placed from that box's corner at 14,
 * 531; the caps owned stand outside it, in the dialog's own coordinates. The two button boxes
 * share y 962: `m_btnsNone` starts the work, while `m_btnsWait`, hidden at first, offers to save
 * or go on. A change of state therefore has to switch both.
 */
import { box, Dialog, html, image, label, layout, panel, progressBar } from 'engine';
import { actionButton, dialogFrame, inset, itemName, noneText } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * For use inside `m_selectedView`: x 24 there is 14 + 24 = 38 in the dialog, in line with
 * `ui_hasCaption`.
 */
const caption = (y: number, text: string) =>
  label({ x: 24, y, height: 40, text, fontSize: 20, color: textColor.label, valign: 'middle' });
/**
 * Likewise 14 + 146 = 160, the x of `m_capHas`; move one and the other has to follow.
 */
const caps = (y: number) =>
  label({ x: 146, y, height: 40, fontSize: 24, bold: true, color: '#f5ecc5', valign: 'middle' });
/**
 * Sets no x, so the icon is not beside its amount until code places it there. The 2 added to y
 * lowers it a little against the text: 300 becomes 302.
 */
const capIcon = (y: number) => image({ y: y + 2, skin: 'ui/wallet_1.png', scaleX: 0.5, scaleY: 0.5 });

/** The smith speaks at the top; below lie the gear that can be modified and the chosen piece with its next values. */
export class EquipModifyDialogUI extends layout(
  Dialog,
  { width: 750, height: 1050 },
  {
    ...dialogFrame(750, 1050, '装备改造'),
    ui_npcGround: inset(14, 77, 722, 186),
    m_bustPH: box({ x: 28, y: 53, width: 158, height: 202 }),
    ui_paper: image({ x: 198, y: 92, ...stretched('talk_6'), width: 522, height: 156 }),
    m_npcNameLabel: label({ x: 226, y: 108, fontSize: 24, bold: true, color: textColor.onPaper }),
    m_npcTalkHtml: html({ x: 226, y: 146, width: 470 }),
    ui_listGround: inset(14, 271, 722, 252),
    m_equipIconsPanel: panel(
      { x: 34, y: 281, width: 690, height: 232, barV: { skin: 'ui/vscroll.png' } },
      { m_equipIconsView: box() },
    ),
    ui_noModifyEquips: noneText(14, 271, 722, 252, '没有可以改造的装备'),
    ui_selectedGround: inset(14, 531, 722, 412),
    m_selectedView: box(
      { x: 14, y: 531, width: 722, height: 420 },
      {
        m_selectedEquipIconPH: box({ x: 24, y: 24, width: 100, height: 100 }),
        m_selectEquipName: itemName(146, 18, 552),
        m_selectEquipDes: html({ x: 146, y: 54, width: 552 }),
        m_selectEquipProperties: box({ x: 24, y: 146, width: 680, height: 90 }),
        ui_modifyPView: box(
          { y: 248 },
          {
            ui_modifyPCaption: caption(0, '改造进度'),
            ui_modifyPProgress: progressBar({
              x: 146,
              y: 4,
              width: 552,
              skin: 'ui/progress_104.png',
              barSkin: 'ui/progress_104_bar.png',
            }),
          },
        ),
        ui_costCaption: caption(300, '每次花费'),
        m_capCost: caps(300),
        m_capIcon1: capIcon(300),
      },
    ),
    ui_hasCaption: label({
      x: 38,
      y: 883,
      height: 40,
      text: '持有瓶盖',
      fontSize: 20,
      color: textColor.label,
      valign: 'middle',
    }),
    m_capHas: label({ x: 160, y: 883, height: 40, fontSize: 24, bold: true, color: '#f5ecc5', valign: 'middle' }),
    m_capIcon2: capIcon(883),
    m_btnsNone: box({ y: 962 }, { m_startModifyBtn: actionButton('main', 255, 0, 240, '开始改造') }),
    m_btnsWait: box(
      { y: 962, visible: false },
      {
        m_saveBtn: actionButton('main', 155, 0, 200, '保 存'),
        m_continueBtn: actionButton('other', 395, 0, 200, '继续改造'),
      },
    ),
  },
) {}
