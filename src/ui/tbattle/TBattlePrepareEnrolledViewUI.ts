/*
 * Lays out the choice of a squad, with a scrolling list from y 206 down. The own squad's place and
 * the box for founding one share the same spot and size, and neither starts hidden.
 */
import { box, button, image, layout, panel, View } from 'engine';
import { plate } from 'ui/common/parts';

export class TBattlePrepareEnrolledViewUI extends layout(
  View,
  { width: 665, height: 700, mouseThrough: true },
  {
    /** The own squad or, while there is none, the way to found one. */
    ui_myTeamPH: box({ width: 648, height: 175 }),
    ui_createView: box(
      { width: 648, height: 175 },
      {
        ui_place: image({ skin: 'ui/squad_place.png' }),
        ui_createTeamBtn: button({ x: 224, y: 52, ...plate('main', 200, '新建', 70) }),
      },
    ),
    ui_teamsPanel: panel(
      { y: 206, width: 664, height: 487, barV: { skin: 'ui/vscroll.png' } },
      { ui_teamsView: box() },
    ),
  },
) {}
