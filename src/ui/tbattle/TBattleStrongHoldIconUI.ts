import { box, image, label, layout, View } from 'engine';

const RED = '#ff7a63';
/** Height of the sign, above its point. */
const HEIGHT = 48;
const place = (text: string, color = '#ffffff') =>
  label({
    width: 206,
    height: HEIGHT,
    text,
    fontSize: 20,
    bold: true,
    color,
    stroke: 3,
    align: 'center',
    valign: 'middle',
  });
const status = { x: 7, y: 7, width: 206, height: 70, visible: false };

/** A stronghold on the battlefield. A sign above it shows where the own team is. */
export class TBattleStrongHoldIconUI extends layout(
  View,
  { touch: 'on' },
  {
    ui_pic: image(),
    ui_name: label({ text: '--', fontSize: 20, color: '#ffffff', stroke: 5, anchorX: 0.5, anchorY: 1 }),
    ui_statusBG: image(
      { y: -5, skin: 'ui/tide_bg.png', anchorX: 0.5, anchorY: 1 },
      {
        ui_statusWild: box(status, { ui_wildText: place('位置:野外') }),
        ui_statusReady: box(status, { ui_readyText: place('位置:据点,匹配中...', RED) }),
        ui_statusFight: box(status, { ui_fightText: place('位置:据点,战斗中...', RED) }),
        ui_statusRest: box(status, {
          // The time left stands below the sign.
          ui_restText: label({
            x: 8,
            text: '位置:据点,战斗冷却中',
            fontSize: 20,
            bold: true,
            color: '#ffffff',
            stroke: 3,
          }),
        }),
      },
    ),
  },
) {}
