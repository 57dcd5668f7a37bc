/*
 * Lays mail, settings and activity buttons over the whole screen, with places for red dots.
 * mouseThrough lets touches beside the buttons reach what lies below.
 */
import { button, layout, View, view } from 'engine';

/** The place of a red dot on a button's upper right corner. */
const redSpotPlace = (x: number, y: number) => view({ x: x + 53, y: y - 11, width: 41, height: 41, touch: 'off' });

/**
 * m_advBtn and m_day7Btn share the place (662, 566) and one red dot. m_advBtn starts hidden, so
 * whoever shows it has to hide the other.
 */
export class NodeCommonViewUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    m_btnMail: button({ x: 576, y: 478, skin: 'ui/btn_mail.png' }),
    m_mailRedSpotPH: redSpotPlace(576, 478),
    m_btnSetting: button({ x: 662, y: 478, skin: 'ui/btn_sys_setting.png' }),
    m_advBtn: button({ x: 662, y: 566, skin: 'ui/btn_activity_adv.png', visible: false }),
    m_day7Btn: button({ x: 662, y: 566, skin: 'ui/btn_activity_day7.png' }),
    ui_activityRedSpotPH: redSpotPlace(662, 566),
    ui_bmartBtn: button({ x: 662, y: 654, skin: 'ui/btn_bmart.png' }),
    ui_activityInfoBtn: button({ x: 662, y: 742, skin: 'ui/btn_hdhb.png', visible: false }),
  },
) {}
