import { label, layout, registerView, View } from 'engine';
import { blocker, shade } from 'ui/common/parts';

/** Nothing can be touched while the role looks around. */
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
