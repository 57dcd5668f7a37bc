import { layout, View } from 'engine';
import { shade } from 'ui/common/parts';

/** Lies over a place while the role fights for it. What is below takes taps as before. */
export class TBattleNodeSceneViewUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  { ui_shade: shade(0.6) },
) {}
