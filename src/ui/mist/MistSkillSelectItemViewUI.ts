/*
 * Lays out one skill to choose: icon without a rim, texts, and a button centred on the row, as 42
 * + 58 + 42 = 142.
 */
import { button, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { buffIcon, buffName, buffText, card } from './parts';

export class MistSkillSelectItemViewUI extends layout(
  View,
  { width: 588, height: 142 },
  {
    ui_ground: card(588, 142),
    ui_icon: buffIcon(8, 20, 100),
    ui_name: buffName(116, 14, 352),
    ui_desHtml: buffText(116, 48, 352, 86),
    ui_selectBtn: button({ x: 470, y: 42, ...plate('small', 112, '装备', 58) }),
  },
) {}
