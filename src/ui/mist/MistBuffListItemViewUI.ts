import { layout, View } from 'engine';
import { buffIcon, buffName, buffRim, buffText, card } from './parts';

export class MistBuffListItemViewUI extends layout(
  View,
  { width: 588, height: 130 },
  {
    ui_ground: card(588, 130),
    ui_iconBg: buffRim(14, 18, 95),
    ui_buffIcon: buffIcon(16, 20, 90),
    ui_name: buffName(116, 12, 460),
    ui_buffDes: buffText(116, 46, 466, 80),
  },
) {}
