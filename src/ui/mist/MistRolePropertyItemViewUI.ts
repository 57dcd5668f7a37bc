/*
 * Lays out one line of a property as a single label.
 */
import { label, layout, View } from 'engine';

export class MistRolePropertyItemViewUI extends layout(
  View,
  { width: 187, height: 30 },
  { ui_propertyVal: label({ height: 30, fontSize: 22, color: '#e9e4da', valign: 'middle' }) },
) {}
