/*
 * Lays out a progress bar with its numbers above it. The bar ends at 26 + 14 = 40, the full height
 * of the view.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class MonsterTideProgressViewUI extends layout(
  View,
  { width: 300, height: 40 },
  {
    ui_progress: image(
      { x: 2, y: 26, width: 298, height: 14, ...stretched('progress_101_new') },
      { ui_progressBar: image({ y: 2, width: 298, height: 10, ...stretched('progress_101_common_bar') }) },
    ),
    ui_label: label({ x: 2, text: '100/200', fontSize: 20, stroke: 3 }),
  },
) {}
