/*
 * A row for one quest: a button fills it, and a mark and the name lie on top.
 */
import { button, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/**
 * Both marks start hidden and share one place, so only one should be shown at a time. The name is
 * cut off at 76 + 331 = 407, which leaves the right end of the row free.
 */
export class QuestViewUI extends layout(
  View,
  { width: 610, height: 58 },
  {
    m_btn: button({ width: 610, height: 58, ...stretched('btn9') }),
    ui_tagExclamatory: image({ x: 26, y: 9, skin: 'ui/icon_misson1.png', visible: false }),
    ui_tagQuestion: image({ x: 26, y: 9, skin: 'ui/icon_mission2.png', visible: false }),
    m_name: label({
      x: 76,
      width: 331,
      height: 58,
      fontSize: 24,
      bold: true,
      color: '#dad3c2',
      valign: 'middle',
      overflow: 'hidden',
    }),
  },
) {}
