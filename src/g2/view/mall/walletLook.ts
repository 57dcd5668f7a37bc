/** The look of a `WalletValueView` at the top of the shop's pages. */
export const CAPS_AT_TOP = {
  iconFirst: true,
  iconBg: true,
  labelFontSize: 30,
  labelColor: '#f5ecc5',
  labelStroke: 0,
  labelStrokeColor: '#000000',
};
