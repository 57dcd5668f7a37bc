/*
 * Lays out a page for repairing gear, built from the same grid and facts as the page for taking it
 * apart.
 */
import { box, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { gearFacts, gearGrid, programPlace, warning } from './gearPage';

/**
 * The costs end at y 349, the red line starts at 362 and the button at 396.
 */
export class FurnFuncRepairUI extends layout(
  View,
  { width: 710, height: 715 },
  {
    ui_equipIonsPanel: gearGrid(),
    m_selectedView: box(
      { y: 252, width: 710, height: 463 },
      {
        ...gearFacts('修理需要：'),
        m_requirePH: programPlace(),
        m_repairRationLabel: warning('单次修理恢复装备X%耐久'),
        m_repairBtn: actionButton('main', 235, 396, 240, '修理物品'),
      },
    ),
  },
) {}
