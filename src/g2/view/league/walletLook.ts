/** The look of a `WalletValueView`: the number, then its icon. */
export const WALLET_LOOK = {
  iconFirst: false,
  iconScale: 0.7,
  labelFontSize: 20,
  labelColor: '#ffffff',
  labelStroke: 4,
  labelStrokeColor: '#000000',
};
