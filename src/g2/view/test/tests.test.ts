import { HtmlText, type Label, stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { MonitorMgr } from 'g2/console/MonitorMgr';
import { MonitorView } from 'g2/console/view/MonitorView';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, vi } from 'vitest';
import { files } from '../../../engine/files';
import { speedTests } from './speedTests';
import type { TestDijkstraView } from './TestDijkstraView';
import { TestGeo } from './TestGeo';
import { TestNodeOnExit } from './TestNodeOnExit';
import { TestScene } from './TestScene';

it('lights the shortest way between two vertices that are tapped', () => {
  TestGeo.testDijkstraGraphics();
  const view = G2ViewMgr.inst().getCurScene() as TestDijkstraView;
  const tap = (id: string) => view.vertextViews.get(id)!.event('click');
  const info = () => (view.children[1] as Label).text;
  const lit = () => view.vertextViews.keys.filter(id => view.vertextViews.get(id)!.highlight).join('');
  tap('A');
  expect(info()).toBe('起点选择:A 接下来选择终点');
  tap('F');
  expect([info(), lit()]).toEqual(['寻路完成,是否找到路径:true 路径长度:3', 'AFH']);
  tap('A');
  tap('G');
  expect([info(), lit()]).toEqual(['寻路完成,是否找到路径:false 路径长度:0', '']);
});

it('joins all vertices of a random graph, however much more is asked for', () => {
  const log = vi.spyOn(console, 'debug').mockImplementation(() => {});
  const graph = TestGeo.generateGraphics(40, 2);
  expect(log.mock.calls.at(3)).toEqual(['[debug]:需产生的路径数:1560']);
  expect(graph.getVertexts().map(({ edges }) => edges.keys.length)).toEqual(Array(40).fill(39));
  for (const vNum of [0, -2, Number.NaN]) {
    TestGeo.testDijkstraPerformance(vNum, 1);
    expect(log.mock.lastCall![0]).toContain('是否找到路径:false 路径长度:0');
  }
});

it('tells the child of the stage before its parent', () => {
  const log = vi.spyOn(console, 'info').mockImplementation(() => {});
  TestNodeOnExit.enter();
  TestNodeOnExit.exit();
  expect(log.mock.calls.flat()).toEqual(
    ['Child enter', 'Parent enter', 'Child exit', 'Parent exit'].map(t => `[info]:${t}`),
  );
});

it('grows upwards from the foot of the screen, a line for each value', () => {
  const monitor = MonitorMgr.inst();
  monitor.show();
  monitor.show();
  const views = stage.children.filter(child => child instanceof MonitorView);
  expect(views).toHaveLength(1);
  const [view] = views;
  pass(1000);
  const { y, height } = view;
  monitor.setHandler('none', null);
  monitor.setHandler('msg', () => 'mine');
  pass(1000);
  expect([view.y < y, view.y + view.height]).toEqual([true, y + height]);
  const text = view.children.find(child => child instanceof HtmlText)!;
  expect(text.innerHTML).toMatch(/^none:.*--.*<br>msg:.*当前运行于h5.*<br>$/);
  monitor.hide();
});

it('says of a picture that it has come only if it has', async () => {
  const scene = new TestScene();
  const print = vi.fn();
  const load = async () => {
    scene.loadTexture();
    speedTests['test.preload_map'].run({}, () => {}, { print, cls() {} }, []);
    const count = print.mock.calls.length;
    await until(() => print.mock.calls.length > count);
  };
  const image = vi.spyOn(files, 'image').mockRejectedValue(new Error('HTTP 404'));
  await load();
  image.mockResolvedValue({ width: 10, height: 10 });
  await load();
  expect(print.mock.calls.flat()).toEqual(['加载失败:region/bg/1/0_0.jpg', '加载完成!']);
  expect(scene.ui_info.text).toBe('加载失败:avatar/nanshenti.png\n加载纹理完成!\n');
});
