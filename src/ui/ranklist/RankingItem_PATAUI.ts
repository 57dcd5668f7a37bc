import { box, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';
import { placeGround } from './parts';

const line = (y: number, text: string, color: string) => label({ x: 126, y, width: 380, text, fontSize: 24, color });

export class RankingItem_PATAUI extends layout(
  View,
  { width: 535, height: 170 },
  {
    ...placeGround(526, 170, 45),
    ui_facePH: box({ x: 14, y: 60, width: 94, height: 94 }),
    ui_wave: line(74, '攻略到第99波', textColor.title),
    ui_time: line(114, '战斗用时:30秒', textColor.label),
  },
) {}
