/*
 * An empty container, filled from outside, with mouseThrough set.
 */
import { layout, View } from 'engine';

export class LeagueViewUI extends layout(View, { width: 750, height: 1115, mouseThrough: true }, {}) {}
