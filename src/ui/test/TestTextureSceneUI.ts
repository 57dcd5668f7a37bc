/*
 * Lays out a test of an image whose texture may not be loaded: it has a size but no skin at first.
 * Five buttons below it set the skin and destroy the texture.
 */
import { image, label, layout, View } from 'engine';
import { testButtons, testGround } from './testGround';

export class TestTextureSceneUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...testGround,
    ui_title: label({ x: 20, y: 100, text: '测试Image是否可以显示未加载纹理', fontSize: 30 }),
    ui_image: image({ x: 187, y: 180, width: 375, height: 364 }),
    ...testButtons(600, {
      ui_setBtn: '设置skin',
      ui_clear: '销毁纹理',
      ui_close: '关闭',
      ui_keepClearStart: '持续销毁开始',
      ui_keepClearStop: '持续销毁结束',
    }),
  },
) {}
