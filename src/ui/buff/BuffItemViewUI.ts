/*
 * Lays out one row of the effect list: icon, name and description at the left, remaining time at
 * the right.
 */
import { box, html, image, label, layout, View } from 'engine';

/**
 * The width of 605 leaves 15 pixels of the 620 wide list panel for its scroll bar.
 */
export class BuffItemViewUI extends layout(
  View,
  { width: 605, height: 120 },
  {
    ui_bg: box({ width: 605, height: 120 }),
    m_icon: image({ x: 28, y: 29, width: 31, height: 25 }),
    m_labelName: label({ x: 72, y: 16, width: 290, height: 24, fontSize: 24, valign: 'middle' }),
    m_htmlDes: html({ x: 72, y: 48, width: 427, height: 35 }),
    m_labelRemain: label({ x: 450, y: 30, width: 128, height: 24, fontSize: 24, align: 'right', valign: 'middle' }),
  },
) {}
