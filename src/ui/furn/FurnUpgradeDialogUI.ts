/*
 * Lays out the dialog for raising a piece of furniture by a level: what it is now, what the step
 * costs, and what the next level brings, each on its own sunken ground.
 */
import { box, Dialog, html, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Stands 20 below the top of its ground: 341 gives 361, and 605 gives 625.
 */
const heading = (y: number, text: string) =>
  label({ x: 40, y, text, fontSize: 24, bold: true, color: textColor.title });

/**
 * The grounds keep gaps of 14: the first ends at 77 + 250 = 327 and the second starts at 341.
 */
export class FurnUpgradeDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...dialogFrame(750, 1175, ''),
    ui_ground1: inset(14, 77, 722, 250),
    ui_pictureGround: image({ x: 22, y: 85, width: 209, height: 234, skin: 'ui/furn_niche.png' }),
    ui_iconPH: box({ x: 51, y: 127, width: 150, height: 150 }),
    ui_upgradeDes: label({
      x: 250,
      y: 112,
      width: 460,
      fontSize: 26,
      bold: true,
      color: textColor.accent,
    }),
    ui_des: html({ x: 250, y: 160, width: 460 }),
    ui_ground2: inset(14, 341, 722, 250),
    ui_costTitle: heading(361, '升级需求'),
    ui_costPH: box({ x: 55, y: 411, width: 639, height: 131 }),
    ui_ground3: inset(14, 605, 722, 446),
    ui_nextTitle: heading(625, '升级后效果:'),
    ui_nextLvDes: html({ x: 55, y: 675, width: 639 }),
    ui_upgradeBtn: actionButton('main', 255, 1080, 240, '升 级'),
  },
) {}
