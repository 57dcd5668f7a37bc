import { layout, View } from 'engine';
import { buffIcon, buffName, buffText, card } from './parts';

export class MistAllSkillItemViewUI extends layout(
  View,
  { width: 588, height: 133 },
  {
    ui_ground: card(588, 133),
    ui_icon: buffIcon(10, 20, 90),
    ui_nameLabel: buffName(110, 12, 460),
    ui_desHtml: buffText(110, 46, 466, 84),
  },
) {}
