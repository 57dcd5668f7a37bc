/*
 * Holds one image, without skin or size, in a mouse-through view.
 */
import { image, layout, View } from 'engine';

export class TBattleBgViewUI extends layout(View, { mouseThrough: true }, { ui_bg: image() }) {}
