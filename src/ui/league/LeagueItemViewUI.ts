/*
 * Lays out one league in the list, with a button to apply.
 */
import { box, button, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { columnLabels, LEAGUES } from './columns';

/**
 * The last column ends at 424 + 67 = 491, before the button at 508.
 */
export class LeagueItemViewUI extends layout(
  View,
  { width: 680, height: 71 },
  {
    ui_bg: box({ width: 680, height: 71 }),
    ...columnLabels(71, LEAGUES),
    ui_reqBtn: button({ x: 508, y: 5, ...plate('small', 150, '申请加入', 60) }),
  },
) {}
