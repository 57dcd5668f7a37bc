/*
 * An empty, mouse-through area of 750 by 861, without children.
 */
import { layout, View } from 'engine';

export class MyTeamViewUI extends layout(View, { width: 750, height: 861, mouseThrough: true }, {}) {}
