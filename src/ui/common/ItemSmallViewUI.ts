/*
 * A small item: the 38-unit icon leaves an edge of 3 units of the quality picture on each side.
 */
import { image, layout, View } from 'engine';

export class ItemSmallViewUI extends layout(
  View,
  { width: 44, height: 44 },
  { m_qualityImg: image({ width: 44, height: 44 }), m_iconImg: image({ x: 3, y: 3, width: 38, height: 38 }) },
) {}
