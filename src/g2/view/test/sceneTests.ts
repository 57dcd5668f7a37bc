import type { Sprite } from 'engine';
import { G2Config } from 'g2/Config';
import { type Commands, command } from 'g2/console/command';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TestGeo } from './TestGeo';
import { TestGTabScene } from './TestGTabScene';
import { TestNetConnection } from './TestNetConnection';
import { TestNodeOnExit } from './TestNodeOnExit';
import { TestScene } from './TestScene';
import { TestTextureScene } from './TestTextureScene';
import { TestTextureScene1 } from './TestTextureScene1';

const shown = new Map<new () => Sprite, Sprite>();

/** The same command, typed again, takes the scene away: not every scene can be closed. */
const switchScene = (help: string, Scene: new () => Sprite) =>
  command(help, {}, () => {
    const scene = shown.get(Scene);
    if (scene?.displayedInStage) return void scene.removeSelf();
    const next = scene && !scene.destroyed ? scene : new Scene();
    // The scene lies below the console.
    G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_DEBUG).addChildAt(next, 0);
    shown.set(Scene, next);
  });

export const sceneTests: Commands = {
  'test.dijkstra': command('测试寻路，结果写入日志', {}, () => TestGeo.testDijkstra()),
  'test.dijkstra_view': command('在图上选择起点和终点', {}, () => TestGeo.testDijkstraGraphics()),
  'test.tab_scene': switchScene('显示或关闭标签栏的测试', TestGTabScene),
  'test.texture_scene': switchScene('显示或关闭纹理的测试', TestTextureScene),
  'test.texture_scene_1': switchScene('显示或关闭纹理内存的测试', TestTextureScene1),
  'test.scene': switchScene('显示或关闭滚动面板的测试', TestScene),
  'test.node_enter': command('测试节点进入舞台的顺序', {}, () => TestNodeOnExit.enter()),
  'test.node_exit': command('测试节点离开舞台的顺序', {}, () => TestNodeOnExit.exit()),
  'test.connection': command('测试连接成功率，结果写入日志', {}, () => {
    if (!G2Config.CONFIG_TEST_SOCKET_URL) return '缺少设置:CONFIG_TEST_SOCKET_URL';
    new TestNetConnection().start();
  }),
};
