import { box, button, html, image, label, layout, View, view } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const name = { y: 20, fontSize: 30, bold: true, color: '#f5ecc5' } as const;

export class RechargeItemViewUI extends layout(
  View,
  { width: 695, height: 133 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 695, height: 133 }),
    m_imgIcon: image({ x: 74, y: 66, width: 160, height: 150, anchorX: 0.5, anchorY: 0.5, scaleX: 0.8, scaleY: 0.8 }),
    ui_price: label({ x: 527, y: 14, width: 156, text: 'xxx', fontSize: 32, color: '#ffffff', align: 'center' }),
    m_btnBuy: button({ x: 527, y: 61, ...plate('main', 156, '购 买', 60) }),
    m_viewNormal: view(
      { x: 152, width: 250, height: 133, visible: false },
      { m_nName: label({ ...name, text: '999 瓶盖' }), m_nDes: html({ y: 68, width: 246 }) },
    ),
    m_viewMonthCard: view(
      { x: 152, width: 370, height: 133, visible: false },
      {
        m_mcName: label({ ...name, text: '月卡' }),
        ui_mcNote: label({ x: 72, y: 30, text: '(多次购买可叠加时长)', fontSize: 20, color: textColor.label }),
        m_mcDes: html({ y: 68, width: 366 }),
      },
    ),
    ui_firstRewardView: view(
      { x: 408, y: 17, width: 100, height: 100, visible: false },
      {
        ui_firstRewardIconPH: box({ x: -4, y: -4, width: 108, height: 108 }),
        ui_firstRewardBadge: image({
          x: 8,
          y: 5,
          anchorX: 0.5,
          anchorY: 0.5,
          rotation: -14,
          skin: 'ui/first_reward.png',
        }),
      },
    ),
  },
) {}
