/*
 * A card for one choice, 146 by 225, built wholly by card().
 */
import { layout, View } from 'engine';
import { card } from './cards';

export class FurnInfoPlantSelectItemUI extends layout(View, { width: 146, height: 225 }, card(146, 225)) {}
