/*
 * Lays out one place a pet can be sent to: the picture with its name at the left, food, time and a
 * description at the right, and a frame for the chosen one. Parts overlap, so their order counts.
 * The lock's dark cover lies over the picture and the name strip, while ui_name comes after it and
 * stays bright on a locked place.
 */
import { image, label, layout, View } from 'engine';
import { rowGround } from 'ui/common/chooser';
import { stretched } from 'ui/skins';
import { chosenFrame, footStrip } from './parts';

/**
 * Shared by the texts for food and time, so that both stand on one line. They are centred on y 24
 * (9 + 15), as is the food sign (10 + 14).
 */
const fact = { y: 9, height: 30, fontSize: 20, color: '#cabdad', valign: 'middle' } as const;

/** A place, with the cost of the way there and possible finds. */
export class PetGooutSelectNodeItemViewUI extends layout(
  View,
  { width: 513, height: 155 },
  {
    ui_ground: rowGround(513, 155),
    ui_Pic: image({ x: 2, y: 2, width: 150, height: 150 }),
    ui_nameStrip: image({ x: 2, y: 2, width: 150, height: 150 }, { ui_strip: footStrip(114, 150, 36) }),
    ui_lock: image(
      { x: 2, y: 2, ...stretched('bg_black'), width: 150, height: 150, alpha: 0.75 },
      {
        ui_padlock: image({
          x: 75,
          y: 60,
          anchorX: 0.5,
          anchorY: 0.5,
          skin: 'ui/lock_102.png',
          scaleX: 1.5,
          scaleY: 1.5,
        }),
      },
    ),
    ui_name: label({
      x: 2,
      y: 116,
      width: 150,
      height: 36,
      fontSize: 20,
      bold: true,
      color: '#ffffff',
      align: 'center',
      valign: 'middle',
    }),
    ui_foodSign: image({ x: 162, y: 10, skin: 'ui/pet_food.png', width: 28, height: 28 }),
    ui_foodCost: label({ ...fact, x: 194, text: '食槽消耗' }),
    ui_timeSign: image({ x: 342, y: 11, skin: 'ui/work_time.png' }),
    ui_timeCost: label({ ...fact, x: 372, text: '时间' }),
    ui_des: label({
      x: 162,
      y: 46,
      width: 347,
      height: 103,
      fontSize: 20,
      leading: 8,
      color: '#e9e4da',
      wordWrap: true,
    }),
    ui_select: chosenFrame(513, 151),
  },
) {}
