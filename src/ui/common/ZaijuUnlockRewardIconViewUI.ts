/*
 * An icon laid over a quality picture of the same size.
 */
import { image, layout, View } from 'engine';

export class ZaijuUnlockRewardIconViewUI extends layout(
  View,
  { width: 110, height: 110 },
  { ui_quality: image({ width: 110, height: 110 }), ui_icon: image({ width: 110, height: 110 }) },
) {}
