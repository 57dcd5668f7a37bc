import { box, layout, panel, View } from 'engine';
import { actionButton } from 'ui/common/parts';

export class FurnFuncPlantViewUI extends layout(
  View,
  { width: 710, height: 715 },
  {
    /** Its bar can't be seen: four slots fit, and few planters have more. */
    ui_listPanel: panel(
      { x: 43, width: 624, height: 640, barV: { skin: '' } },
      { m_listView: box({ width: 624, height: 727 }) },
    ),
    ui_plantAllBtn: actionButton('main', 105, 651, 240, '一键种植'),
    ui_harvestAllBtn: actionButton('other', 365, 651, 240, '一键收获'),
  },
) {}
