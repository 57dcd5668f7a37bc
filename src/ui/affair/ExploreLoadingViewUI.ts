import { label, layout, registerView, View } from 'engine';
import { blocker, shade } from 'ui/common/parts';

/** Covers the place while the role looks around, so that nothing can be touched. */
export class ExploreLoadingViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_shade: shade(0.6),
    ui_label: label({ y: 820, width: 750, text: '搜索中...', fontSize: 30, align: 'center', stroke: 3 }),
    block: blocker(),
  },
) {}
registerView('ui.affair.ExploreLoadingViewUI', ExploreLoadingViewUI);
