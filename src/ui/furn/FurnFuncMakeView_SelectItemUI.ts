/*
 * A card for one choice, 147 by 223, built wholly by card().
 */
import { layout, View } from 'engine';
import { card } from './cards';

export class FurnFuncMakeView_SelectItemUI extends layout(View, { width: 147, height: 223 }, card(147, 223)) {}
