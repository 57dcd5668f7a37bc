/*
 * A cell of 245 by 150 whose whole content is the shared skinCell.
 */
import { layout, View } from 'engine';
import { skinCell } from 'ui/common/skinCell';

export class FurnNodeSkinItemViewUI extends layout(View, { width: 245, height: 150 }, skinCell) {}
