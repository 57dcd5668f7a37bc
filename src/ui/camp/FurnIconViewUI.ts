/*
 * Centres a furniture icon of whatever size in a 200 by 200 cell.
 */
import { image, layout, View } from 'engine';

export class FurnIconViewUI extends layout(
  View,
  { width: 200, height: 200 },
  { m_icon: image({ x: 100, y: 100, anchorX: 0.5, anchorY: 0.5 }) },
) {}
