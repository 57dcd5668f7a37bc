/*
 * Lays out a teammate's badge: a face with the name across its lower part and a health bar
 * beneath. A mask, a call with a countdown and a sign of death lie over these in that order, and
 * all three start hidden.
 */
import { box, image, label, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';

const FACE = 94;
const black = stretched('bg_black');
/**
 * The face takes 94 of the 105; the bar, from 93 to 105, takes the rest. The call has this size
 * too, so while shown it takes taps on the whole badge.
 */
const badge = { width: FACE, height: 105 };

export class TeamStatusMemberViewUI extends layout(
  View,
  { ...badge, mouseThrough: true },
  {
    m_facePH: view({ width: FACE, height: FACE, touch: 'off' }),
    ui_nameBand: image({ ...black, x: 2, y: 69, width: 90, height: 23, alpha: 0.5 }),
    m_nameLabel: label({
      x: 2,
      y: 69,
      width: 90,
      height: 23,
      fontSize: 16,
      color: '#ffffff',
      stroke: 2,
      align: 'center',
      valign: 'middle',
      overflow: 'hidden',
    }),
    ui_hpFrame: image(
      { ...black, x: 4, y: 93, width: 86, height: 12 },
      { m_phHP: view({ x: 3, y: 3, width: 80, height: 6 }) },
    ),
    m_spMask: image({ ...black, width: FACE, height: FACE, alpha: 0.5, visible: false }),
    /** A tap on the call joins the fight. */
    m_assBattleView: box(
      { ...badge, touch: 'on', visible: false },
      {
        m_remainSeconds: label({
          y: 27,
          width: FACE,
          height: 48,
          fontSize: 40,
          bold: true,
          color: '#ffffff',
          stroke: 4,
          align: 'center',
          valign: 'middle',
        }),
        ui_assBattle: image({ skin: 'ui/team_ass_battle.png' }),
      },
    ),
    m_imgDead: image({ skin: 'ui/team_dead.png', visible: false }),
  },
) {}
