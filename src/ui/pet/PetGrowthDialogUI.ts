/*
 * Lays out the growth values of one pet: its name, growth and total on top, then a row each for
 * life, defence and attack, built by the same small helpers. Values start as '--' and gains
 * without text, so the layout itself shows no real figures.
 */
import { Dialog, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { petName, placeholder } from './parts';

/**
 * Spread first in the helpers, so a later property wins: value raises the size from 22 to 24. The
 * const keeps 'middle' a literal type.
 */
const text = { height: 44, fontSize: 22, valign: 'middle' } as const;
const caption = (x: number, y: number, words: string) => label({ ...text, x, y, text: words, color: textColor.label });
const value = (x: number, y: number) =>
  label({ ...text, x, y, text: '--', fontSize: 24, bold: true, color: '#d9d8d6' });
/**
 * Takes a y 2 less than that of the texts on it. Rows step by 90 and a ground is 84 high, so 6
 * stay free: 146 to 230, then 236.
 */
const rowGround = (y: number) => image({ x: 296, y, ...stretched('bg_black'), width: 421, height: 84, alpha: 0.3 });
/** The gain of a level, at the right of a row. */
const gain = (y: number) => label({ ...text, x: 480, y, width: 226, fontSize: 20, color: '#78b170', align: 'right' });
/**
 * Takes the y of the row's first line and adds 38 itself: limit(148) starts at 186 and ends at
 * 224, still on the ground.
 */
const limit = (y: number) =>
  label({ ...text, x: 308, y: y + 38, height: 38, text: '成长上限:', fontSize: 20, color: textColor.quiet });

export class PetGrowthDialogUI extends layout(
  Dialog,
  { width: 745, height: 603 },
  {
    ...dialogFrame(745, 603, '宠物成长'),
    ui_ground: inset(16, 82, 713, 424),
    ui_name: petName(36, 92),
    ui_qualityCaption: caption(308, 94, '成长:'),
    ui_quality: value(368, 94),
    ui_totalCaption: caption(500, 94, '总成长：'),
    ui_total: value(588, 94),
    ui_mgraphPH: placeholder(88, 226, 137, 137),
    ui_lifeGround: rowGround(146),
    ui_lifeCaption: caption(308, 148, '生命成长：'),
    ui_growthLifeVal: value(418, 148),
    ui_growthLifeDes: gain(148),
    ui_maxLife: limit(148),
    ui_defGround: rowGround(236),
    ui_defCaption: caption(308, 238, '防御成长：'),
    ui_growthDefVal: value(418, 238),
    ui_growthDefDes: gain(238),
    ui_maxDef: limit(238),
    ui_atkGround: rowGround(326),
    ui_atkCaption: caption(308, 328, '攻击成长：'),
    ui_growthAtkVal: value(418, 328),
    ui_growthAtkDes: gain(328),
    ui_maxAtk: limit(328),
    ui_notice: label({
      x: 36,
      y: 428,
      width: 673,
      text: '宠物成长影响宠物升级时增加的属性.\n宠物成长在宠物获得时随机生成.',
      fontSize: 20,
      leading: 8,
      color: textColor.quiet,
      align: 'center',
    }),
    ui_closeBtn1: actionButton('other', 262, 522, 220, '关 闭'),
  },
) {}
