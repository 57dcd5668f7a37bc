/*
 * Lays out one member row, its labels placed by the MEMBERS table.
 */
import { box, layout, View } from 'engine';
import { columnLabels, MEMBERS } from './columns';

export class LeagueMemberViewUI extends layout(
  View,
  { width: 715, height: 68 },
  { ui_bg: box({ width: 715, height: 68 }), ...columnLabels(68, MEMBERS) },
) {}
