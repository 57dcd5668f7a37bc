/*
 * Lays out a page for taking gear apart, with the grid to choose from above and the chosen piece
 * with its yields and two buttons below.
 */
import { box, layout, View } from 'engine';
import { actionButton, noneText } from 'ui/common/parts';
import { gearFacts, gearGrid, programPlace, warning } from './gearPage';

/**
 * The grid ends at y 246 and both lower parts start at 252. The chosen piece and the text for no
 * choice overlap, and neither starts hidden, so only one may be shown at a time.
 */
export class FurnFuncDecomposeViewUI extends layout(
  View,
  { width: 710, height: 715 },
  {
    ui_equipIonsPanel: gearGrid(),
    m_selectedView: box(
      { y: 252, width: 710, height: 463 },
      {
        ...gearFacts('分解后得到：'),
        m_updatePH: programPlace(),
        ui_warning: warning('*分解后装备无法恢复,请谨慎操作'),
        m_decomposeBtn: actionButton('main', 135, 396, 200, '分 解'),
        ui_decomposeAllBtn: actionButton('other', 375, 396, 200, '一键分解'),
      },
    ),
    ui_noneSelectView: noneText(0, 252, 710, 300, '请先选中要分解的装备'),
  },
) {}
