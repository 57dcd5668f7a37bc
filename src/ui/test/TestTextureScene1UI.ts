/*
 * Lays out a test of freeing textures. The fourth button wraps to a second row at 170 + 84 = 254,
 * above the place for pictures at 360.
 */
import { box, label, layout, View } from 'engine';
import { testButtons, testGround } from './testGround';

export class TestTextureScene1UI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...testGround,
    ui_title: label({ x: 20, y: 100, text: '测试纹理内存释放', fontSize: 30 }),
    ui_imgPH: box({ x: 20, y: 360, width: 710, height: 900 }),
    ...testButtons(170, {
      ui_loadBtn: '加载纹理',
      ui_clearBtn: '释放纹理',
      ui_destroyNode: '释放节点',
      ui_closeBtn: '关闭',
    }),
  },
) {}
