/*
 * Lays out the knowledge page: a ground, tabs at its head and a list beneath them.
 */
import { box, layout, View } from 'engine';
import { inset, listPanel } from 'ui/common/parts';

export class TabViewKnowledgeUI extends layout(
  View,
  { width: 750, height: 1130 },
  {
    ui_ground: inset(8, 190, 734, 916),
    ui_tabPH: box({ x: 22, y: 212 }),
    ui_listPanel: listPanel({ x: 48, y: 288, width: 675, height: 798 }),
  },
) {}
