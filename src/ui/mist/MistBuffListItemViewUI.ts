import { layout, View } from 'engine';
import { buffIcon, buffName, buffRim, buffText, card } from './parts';

export class MistBuffListItemViewUI extends layout(
  View,
  { width: 588, height: 130 },
  {
    ui_ground: card(588, 130),
    ui_iconBg: buffRim(8, 18, 95),
    ui_buffIcon: buffIcon(10, 20, 90),
    ui_name: buffName(110, 12, 460),
    ui_buffDes: buffText(110, 46, 466, 80),
  },
) {}
