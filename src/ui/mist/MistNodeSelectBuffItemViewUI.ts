/*
 * Lays out one row of a list of buffs: a card, an icon in its rim, and name over description.
 */
import { layout, View } from 'engine';
import { buffIcon, buffName, buffRim, buffText, card } from './parts';

export class MistNodeSelectBuffItemViewUI extends layout(
  View,
  { width: 618, height: 141 },
  {
    ui_ground: card(618, 141),
    ui_iconBg: buffRim(18, 20, 100),
    ui_buffIcon: buffIcon(20, 22, 96),
    ui_name: buffName(136, 14, 470),
    ui_des: buffText(136, 48, 470, 86),
  },
) {}
