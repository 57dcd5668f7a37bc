/*
 * Lays out the lobby in the lower part of the screen: two teams with names and figures, a status
 * text, and a foot bar with buttons. The view lets touches through, while the dark block from y
 * 494 down catches those that would reach the screen behind. The body starts at x 45, so children
 * with x -45 reach back to the screen's left edge. Several buttons share a place in the foot bar,
 * and the code that drives the lobby has to pick the one to show.
 */
import { box, button, html, image, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Makes a foot button at one of two places, x 9 or x 503. Join, request and leave share 503, while
 * leave-as-observer, ready and the waiting text share the left. The buttons start visible, unlike
 * the waiting text, so hide those that don't apply or they cover each other. labelColors follows
 * the spread so that it wins over a colour from plate.
 */
const slot = (x: number, kind: 'forward' | 'back', text: string) =>
  button({
    x,
    y: 14,
    ...plate(kind === 'forward' ? 'main' : 'other', 158, text, 63),
    labelColors: kind === 'forward' ? textColor.title : textColor.label,
  });
/**
 * One column for each team, in the body's coordinates. The left one ends at 37 + 170 = 207 and the
 * right one starts at 454, which leaves the middle to the picture at 233.
 */
const names = { y: 155, width: 170, height: 200 } as const;
/**
 * These boxes sit in ui_figures, which is itself shifted by -45 and 7, so their x can't be
 * compared with that of the names. They stand on its lower edge: 368 + 230 = 598.
 */
const figures = { width: 315, height: 230 } as const;

/** The lobby of a battle. What lies above it can still be tapped. */
export class BattlePrepareViewUI extends layout(
  View,
  { width: 768, height: 1334, mouseThrough: true },
  {
    ui_block: button(
      { y: 494, width: 768, height: 842 },
      { ui_blockBlack: image({ ...stretched('bg_black'), width: 768, height: 842, alpha: 0.8 }) },
    ),
    ui_beam: image({ y: 459, skin: 'ui/lobby_beam.png', touch: 'on' }),
    ui_body: box(
      { x: 45, y: 518, width: 678, height: 687 },
      {
        ui_arena: image({ x: -45, y: 7, width: 766, height: 598, skin: 'ui/battle_arena.png' }),
        ui_title: image(
          { x: -45, width: 750, height: 62, skin: 'ui/dlg_title.png', sizeGrid: '0,20,0,80' },
          {
            m_titeLabel: label({
              x: 58,
              width: 635,
              height: 62,
              text: '战斗准备',
              fontSize: 30,
              bold: true,
              color: textColor.title,
              align: 'center',
              valign: 'middle',
            }),
          },
        ),
        m_waitLabel: html({ x: 12, y: 65, width: 649, height: 24 }),
        m_roleCountLabel: label({ x: 12, y: 93, width: 649, fontSize: 20, color: '#ffffff', align: 'center' }),
        m_group1NamesView: box({ ...names, x: 37 }),
        m_group2NamesView: box({ ...names, x: 454 }),
        ui_vs: image({ x: 233, y: 143, skin: 'ui/vs.png' }),
        ui_figures: box(
          { x: -45, y: 7, width: 766, height: 598 },
          {
            m_group1OutlooksView: box({ ...figures, x: 47, y: 368 }),
            m_group2OutlooksView: box({ ...figures, x: 400, y: 368 }),
          },
        ),
        ui_bar: image(
          { x: -45, y: 605, skin: 'ui/lobby_foot.png' },
          {
            ui_slots: box(
              { x: 48, width: 672, height: 76 },
              {
                m_joinGroupBtn: slot(503, 'forward', '加入战斗'),
                m_requestAssBtn: slot(503, 'forward', '请求协助'),
                m_leaveGroupBtn: slot(503, 'back', '取消加入'),
                m_exitObserverBtn: slot(9, 'back', '离 开'),
                ui_readyBtn: slot(9, 'forward', '准备好了'),
                ui_ready: label({
                  x: 15,
                  y: 30,
                  text: '等待对方准备完毕...',
                  fontSize: 24,
                  color: '#f80400',
                  visible: false,
                }),
              },
            ),
          },
        ),
      },
    ),
  },
) {}
