/*
 * Shows one friend request; the touch area ends at x 434, clear of the ignore button at 487.
 */
import { box, button, layout, View } from 'engine';
import { roleRow } from 'ui/common/roleRow';

export class FriendRequestItemViewUI extends layout(
  View,
  { width: 654, height: 136 },
  {
    ...roleRow(136, 36),
    m_clickArea: box({ x: 4, y: 4, width: 430, height: 126, touch: 'on' }),
    m_ignoreBtn: button({ x: 487, y: 30, skin: 'ui/btn_no.png' }),
    m_agreeBtn: button({ x: 570, y: 30, skin: 'ui/btn_yes.png' }),
  },
) {}
