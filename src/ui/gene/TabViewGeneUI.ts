import { image, layout, View } from 'engine';

/** A chart of the body, with a thread from each organ to the shelf of its gene. */
export class TabViewGeneUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'role_list/bg.png', width: 750, height: 1334 }),
    ui_chart: image({ y: 197, width: 750, height: 921, skin: 'ui/gene_chart.jpg' }),
  },
) {}
