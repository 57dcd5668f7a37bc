/*
 * One line of text for a property, in a view without a size of its own.
 */
import { label, layout, View } from 'engine';

export class PropertyViewUI extends layout(
  View,
  {},
  { m_label: label({ fontSize: 20, color: '#cabdad', height: 18, valign: 'middle' }) },
) {}
