/*
 * A reward box for activity points: an icon on one of two discs, with the name below the view's 80
 * x 80.
 */
import { image, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';

/**
 * Scales from the top left corner: the icon of 70 becomes 56 and fills 12 to 68, the middle of 80.
 */
const small = { scaleX: 0.8, scaleY: 0.8 };
/**
 * Both discs lie in the same place and start hidden.
 */
const disc = (name: string) => image({ ...small, skin: `ui/${name}.png`, visible: false });

export class QuestActivityRewardBoxUI extends layout(
  View,
  { width: 80, height: 80 },
  {
    ui_avaliable: disc('bg_activity2'),
    ui_unavaliable: disc('bg_activity1'),
    ui_icon: image({ x: 12, y: 12, width: 70, height: 70, ...small }),
    ui_name: label({
      y: 80,
      width: 81,
      text: '--',
      fontSize: 22,
      bold: true,
      align: 'center',
      color: textColor.name,
      touch: 'on',
    }),
  },
) {}
