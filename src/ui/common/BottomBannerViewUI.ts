import { image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** Ground for the tabs; it also closes the gap above them. */
export class BottomBannerViewUI extends layout(
  View,
  { width: 750, height: 137 },
  { ui_bg: image({ y: -8, width: 750, height: 145, ...stretched('bg_black') }) },
) {}
