/*
 * Stacks two invisible pulse pictures on a buff icon, ready to be faded in.
 */
import { image, layout, View } from 'engine';

/**
 * Anchored at the middle of the 66 by 80 view, so scaling keeps it centred.
 */
const pulse = (skin: string) => image({ x: 33, y: 40, skin, anchorX: 0.5, anchorY: 0.5, alpha: 0 });

export class TopBannerBuffViewUI extends layout(
  View,
  { width: 66, height: 80 },
  {
    ui_buff: image({ skin: 'ui/buff_top.png' }),
    m_imgDec: pulse('ui/buff_top_dec.png'),
    m_imgInc: pulse('ui/buff_top_inc.png'),
  },
) {}
