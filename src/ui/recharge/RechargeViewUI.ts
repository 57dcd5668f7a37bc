import { box, image, label, layout, panel, View, view } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

export class RechargeViewUI extends layout(
  View,
  { width: 750, height: 972 },
  {
    ui_frame: image({ y: 2, ...stretched('p_010'), width: 750, height: 968 }),
    m_topBanner: view(
      { width: 750, height: 67 },
      {
        ui_heap: image({ x: 16, y: 8, skin: 'recharge/icon/heap.png' }),
        m_walletValuePH: box({ x: 530, y: 5, width: 200, height: 63 }),
      },
    ),
    ui_ground: image({ x: 15, y: 67, ...stretched('p_116'), width: 720, height: 806 }),
    m_listPanel: panel(
      { x: 17, y: 69, width: 715, height: 803, barV: { skin: 'ui/vscroll.png' } },
      { m_listView: view({ x: 8, y: 10, width: 715, height: 803 }) },
    ),
    ui_chargeTip4IosLabel: label({
      x: 30,
      y: 874,
      text: '充值不到账时，可以尝试再点击一次\n对应充值档的购买按钮。',
      fontSize: 24,
      color: textColor.label,
      visible: false,
    }),
  },
) {}
