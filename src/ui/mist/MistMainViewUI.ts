import { box, button, image, label, layout, panel, View, view } from 'engine';
import { grid, stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const gaugeText = (y: number) =>
  label({ x: 546, y, width: 190, fontSize: 20, bold: true, color: '#ffffff', stroke: 3 });
const track = (y: number) => ({ x: 544, y, width: 190, height: 12, ...stretched('progress_101_new') });

/** The text stands below the sign that is painted on it. */
const menuButton = (x: number, width: number, name: string, text: string, isMain: boolean) =>
  button({
    x,
    y: 1197,
    width,
    height: 141,
    skin: `ui/mist_btn_${name}.png`,
    label: text,
    labelPadding: '64,0,0,0',
    labelSize: isMain ? 24 : 22,
    labelBold: true,
    labelStroke: 2,
    labelColors: isMain ? textColor.title : textColor.label,
  });

export class MistMainViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    // A ground that hides the place beneath and takes the taps on it.
    ui_ground: box({ width: 750, height: 1334, touch: 'on' }),
    ui_mapPH: panel({ width: 750, height: 1334, barV: { skin: '' }, barH: { skin: '' } }),
    ui_light: image({ width: 750, height: 1334, skin: 'ui/mist_light.png', touch: 'off' }),
    ui_top: image({ width: 750, height: 190, skin: 'ui/mist_top.png', touch: 'on' }),
    ui_explorePointIcon: image({ x: 24, y: 121, skin: 'ui/icon_mist_explore_point.png' }),
    ui_sanIcon: image({ x: 502, y: 121, skin: 'ui/icon_mist_san.png' }),
    ui_mapNameLabel: label({
      x: 26,
      y: 62,
      width: 268,
      height: 46,
      fontSize: 24,
      bold: true,
      color: textColor.title,
      valign: 'middle',
      overflow: 'hidden',
    }),
    ui_roundLabel: label({
      x: 372,
      y: 62,
      width: 84,
      height: 56,
      fontSize: 46,
      bold: true,
      color: '#ffd98a',
      stroke: 3,
      align: 'center',
      valign: 'middle',
    }),
    ui_roundTitle: label({
      x: 372,
      y: 116,
      width: 84,
      text: '行动点',
      fontSize: 20,
      color: textColor.label,
      align: 'center',
    }),
    ui_explorePointTitle: label({ x: 68, y: 127, text: '情报点', fontSize: 20, color: textColor.label }),
    ui_explorePointLabel: label({
      x: 160,
      y: 116,
      width: 126,
      height: 46,
      fontSize: 26,
      bold: true,
      color: '#ffffff',
      align: 'right',
      valign: 'middle',
    }),
    ui_hpLabel: gaugeText(62),
    ui_hpProgressBg: image(track(89), {
      ui_hpProgressBar: image({ height: 12, skin: 'ui/progress_hp_bar2.png', sizeGrid: grid.progress_hp_bar2 }),
    }),
    ui_sanLabel: gaugeText(116),
    ui_sanProgressBg: image(track(143), {
      ui_sanProgressBar: image({ height: 12, skin: 'ui/mist_san_bar.png', sizeGrid: grid.progress_hp_bar2 }),
    }),
    ui_buffBtn: menuButton(0, 148, 'buff', '状态', true),
    ui_rolePropertyBtn: menuButton(149, 148, 'property', '属性', true),
    ui_shopBtn: menuButton(298, 148, 'shop', '商店', true),
    ui_helpBtn: menuButton(452, 98, 'help', '帮助', false),
    ui_hideBtn: menuButton(551, 98, 'hide', '暂离', false),
    ui_exitBtn: menuButton(650, 100, 'exit', '结束', false),
    ui_storyLayer: view({ width: 750, height: 1334, mouseThrough: true }),
  },
) {}
