/*
 * Lays out a test of tabs: a strip of five with an empty place below it. The ground is spread
 * first, so it lies under the rest.
 */
import { box, label, layout, tabStrip, View } from 'engine';
import { testGround } from './testGround';

export class TestGTabSceneUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...testGround,
    ui_title: label({ x: 20, y: 100, text: '测试GTab', fontSize: 30 }),
    ui_tab: tabStrip({
      x: 20,
      y: 200,
      skin: 'ui/tab_108.png',
      labels: ['功能1', '功能2', '功能3', '功能4', '功能5'],
      space: 12,
    }),
    ui_oldTabPH: box({ x: 20, y: 320, width: 710, height: 80 }),
  },
) {}
