/*
 * Lays out a story page that covers the stage and blocks taps beneath it. The upper part holds a
 * picture, darkened, with a glow and a figure before it; the lower part holds the text. Two
 * answers, to go on or to leave, lie over the lower right of the picture.
 */
import { box, button, html, image, label, layout, View } from 'engine';
import { blocker, inset, shade } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Gives just the options of an answer button, so that each button can add its own children. The
 * answers stand 100 apart and are 84 high, which leaves a gap of 16.
 */
const choice = (y: number) => ({ x: 392, y, width: 340, height: 84, ...stretched('btn_007') });
const arrow = () => image({ x: 20, y: 24, skin: 'ui/mist_arrow.png' });
/**
 * Longer text is cut at 176 wide. In ui_nextBtn the cost box begins at 212, so a caption stays
 * clear of it up to 212 - 58 = 154.
 */
const choiceLabel = (text: string) =>
  label({
    x: 58,
    width: 176,
    height: 84,
    text,
    fontSize: 26,
    bold: true,
    stroke: 2,
    color: textColor.title,
    valign: 'middle',
    overflow: 'hidden',
  });

/** A page of a story: picture, text and answers. */
export class MistStoryViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    block: blocker(),
    ui_shade: shade(0.5),
    ui_frame: image({ y: 174, ...stretched('p_003'), width: 750, height: 1160 }),
    ui_bgPic: image({ x: 4, y: 178, width: 742, height: 720, skin: 'mist/bg_pics/1.jpg' }),
    ui_dark: image({ x: 4, y: 178, ...stretched('bg_black'), width: 742, height: 720, alpha: 0.4 }),
    ui_glow: image({ x: 187, y: 420, anchorX: 0.5, anchorY: 0.5, width: 420, height: 480, skin: 'ui/mist_glow.png' }),
    ui_outlookPH: box({ x: 187, y: 614, scaleX: 0.84, scaleY: 0.84 }),
    ui_desBg: inset(20, 902, 710, 412),
    ui_desHTML: html({ x: 50, y: 928, width: 650 }),
    ui_nextBtn: button(choice(694), {
      ui_nextArrow: arrow(),
      ui_nextBtnLabel: choiceLabel('--'),
      ui_mistSan: box(
        { x: 212, y: 20, width: 116, height: 44 },
        {
          ui_mistSanBg: image({ ...stretched('bg_black'), width: 116, height: 44, alpha: 0.5 }),
          ui_mistSanIcon: image({ x: 6, y: 4, skin: 'ui/icon_mist_san.png' }),
          ui_mistSanCostLabel: label({
            x: 44,
            width: 68,
            height: 44,
            fontSize: 24,
            bold: true,
            color: '#ff7a5a',
            align: 'center',
            valign: 'middle',
          }),
        },
      ),
    }),
    ui_exitBtn: button(choice(794), {
      ui_exitArrow: arrow(),
      ui_exitBtnLabel: choiceLabel('离开'),
    }),
  },
) {}
