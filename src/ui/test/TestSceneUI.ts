/*
 * Lays out a test of a scrolling panel. The content is 1000 high in a panel of 300, so there are
 * 700 to scroll. The five buttons take two rows, at 430 and 514, above the info text.
 */
import { box, label, layout, panel, View } from 'engine';
import { testButtons, testGround } from './testGround';

export class TestSceneUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...testGround,
    ui_listPanel: panel(
      { x: 65, y: 100, width: 620, height: 300, barV: { skin: 'ui/vscroll.png' } },
      { ui_content: box({ width: 620, height: 1000 }) },
    ),
    ...testButtons(430, {
      ui_printBtn: '打印',
      ui_switchContent: '开关content',
      m_closeBtn: '取消',
      ui_loadTexture: '加载纹理',
      ui_addItem: '添加item',
    }),
    ui_info: label({ x: 65, y: 620, width: 600, fontSize: 18, wordWrap: true }),
  },
) {}
