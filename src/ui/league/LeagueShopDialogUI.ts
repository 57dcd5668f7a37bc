/*
 * Lays out the frame of the league shop, with one place for the tabs and one below it for the page
 * of the chosen tab.
 */
import { box, Dialog, layout, view } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';

export class LeagueShopDialogUI extends layout(
  Dialog,
  { width: 750, height: 1100 },
  {
    ...dialogFrame(750, 1100, '联盟商店'),
    ui_ground: ground(750, 1100),
    ui_tabPH: box({ x: 36, y: 106, width: 100, height: 49 }),
    ui_stackPH: view({ x: 36, y: 176, width: 675, height: 846, mouseThrough: true }),
  },
) {}
