/*
 * A small card about another role, with its facts above and a strip for buttons at the foot. The
 * box for the buttons has its anchor at x 336, half of the strip's 672, so it is centred whatever
 * its width. The name's box is an empty place too.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { frame } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Spread first in each label, so that a `color` written after it wins: the two values take the
 * name colour, the others keep this one.
 */
const text = { fontSize: 24, color: textColor.label } as const;

/** A tap beside it closes it. */
export class OtherRoleDialogUI extends layout(
  Dialog,
  { width: 678, height: 262 },
  {
    ui_frame: frame(678, 262),
    ui_namePH: box({ x: 140, y: 36, width: 460, height: 30 }),
    ui_backgroundCaption: label({ ...text, x: 140, y: 74, text: '职业:' }),
    ui_background: label({ ...text, x: 204, y: 74, color: textColor.name }),
    ui_mainLVCaption: label({ ...text, x: 350, y: 74, text: '生存经验:' }),
    ui_mainLV: label({ ...text, x: 464, y: 74, color: textColor.name }),
    ui_leagueName: label({ ...text, x: 140, y: 110, width: 510, overflow: 'hidden' }),
    ui_btnStrip: image(
      { x: 3, y: 183, width: 672, height: 76, ...stretched('p_116') },
      { ui_btnViews: box({ x: 336, y: 6, height: 53, anchorX: 0.5 }) },
    ),
  },
) {}
