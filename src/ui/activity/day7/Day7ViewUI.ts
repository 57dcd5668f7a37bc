import { box, button, html, image, layout, panel, View } from 'engine';
import { fetchedLabel } from 'ui/activity/rewardRow';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

const claim = { x: 466, y: 878, width: 200, height: 76 } as const;

export class Day7ViewUI extends layout(
  View,
  { width: 720, height: 1000 },
  {
    ui_road: image({ x: 2, y: 5, skin: 'ui/day7_road.png' }),
    // The prize stands behind the last card and beside it.
    ui_prize: image({ x: 356, y: 392, skin: 'ui/day7_prize.png', visible: false }),
    m_listPanel: panel(
      { x: 36, y: 150, width: 676, height: 531, barV: { skin: 'ui/vscroll.png' } },
      { m_listView: box({ width: 667, height: 493 }) },
    ),
    ui_shelf: image({ x: 1, y: 682, ...stretched('p_117'), width: 718, height: 318 }),
    m_desHtml: html({ x: 54, y: 702, width: 610, height: 163 }),
    m_rewardPH: box({ x: 50, y: 862, width: 400, height: 111 }),
    m_fetchBtn: button({ ...claim, ...plate('main', 200, '领取奖励', 76), visible: false }),
    m_fetchedLabel: fetchedLabel(claim),
  },
) {}
