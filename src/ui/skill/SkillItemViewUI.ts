import { layout, View } from 'engine';
import { rowGround } from 'ui/common/chooser';
import { skillFacts } from './skillFacts';

export class SkillItemViewUI extends layout(
  View,
  { width: 655, height: 160 },
  { ui_ground: rowGround(655, 160), ...skillFacts(20, 23, 615) },
) {}
