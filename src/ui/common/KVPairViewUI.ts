/*
 * A key and its value over a background picture that has neither skin nor size yet.
 */
import { box, image, label, layout, View } from 'engine';

/**
 * Both labels start here, so the value must be moved past the key before both can be read.
 */
const text = { x: 9, y: 11, fontSize: 18, bold: true, color: '#ffffff' } as const;

export class KVPairViewUI extends layout(
  View,
  { width: 200, height: 43 },
  { ui_bg: box({ width: 200, height: 43 }), m_bgImg: image({}), m_keyLabel: label(text), m_valueLabel: label(text) },
) {}
