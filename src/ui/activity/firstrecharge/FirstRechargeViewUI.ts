/*
 * Lays out the page of the first recharge, taking its whole set of children from offerPage.
 */
import { layout, View } from 'engine';
import { offerPage } from 'ui/activity/offerPage';

/**
 * The panel's top of 630 makes it 880 - 630 = 250 high, and the text, 82 high, starts at 736 - 82
 * = 654.
 */
export class FirstRechargeViewUI extends layout(
  View,
  { width: 720, height: 1000 },
  offerPage('ui/firstrecharge_bg.jpg', 630, 82, '前往充值'),
) {}
