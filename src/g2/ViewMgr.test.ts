import { Dialog, type FrameAnimation, loader, loop, Sprite, stage, View } from 'engine';
import { tapOn } from 'engine/testing/touch';
import { shell } from 'g/shell';
import { Const } from 'g2/define/Const';
import { InfoFloat } from 'g2/info/InfoFloat';
import { useTables } from 'g2/testing/tables';
import { fillShellViews } from 'g2/view/shellViews';
import type { TipView } from 'g2/view/TipView';
import type { FloatViewUI } from 'ui/common/FloatViewUI';
import type { LoadingViewUI } from 'ui/common/LoadingViewUI';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { G2ViewMgr } from './ViewMgr';

fillShellViews();
const views = G2ViewMgr.inst();
const on = <T extends Sprite>(layer: number) => views.getLayer(layer).children as T[];
const after = (ms: number) => {
  const end = loop.now + ms;
  while (loop.now < end) loop.frame(Math.min(loop.now + 10, end));
};
let errors: string[];

beforeEach(() => {
  errors = [];
  vi.spyOn(console, 'error').mockImplementation(text => void errors.push(text));
});
afterEach(() => {
  views.deinit();
  views.destroyCurScene();
  after(10_000);
  vi.restoreAllMocks();
});

test('the overlay stays until everybody who asked for it is done, with the latest text', () => {
  const shown = () => on<LoadingViewUI>(G2ViewMgr.LAYER_LOADING).map(view => view.m_textLabel.text);
  views.showLoading('一');
  views.showLoading('二');
  views.hideLoading();
  expect(shown()).toEqual(['二']);
  views.hideLoading();
  views.hideLoading();
  expect([shown(), errors]).toEqual([[], ['[error]:invalid loadingRefCount:0']]);
  views.showLoading();
  expect(shown()).toEqual([G2ViewMgr.DEFAULT_LOADING_TEXT]);
  views.showBlockInfoDialog('错误', '请重新启动游戏.');
  expect(shown()).toEqual([]);
});

test('a tap that the overlay swallows shows it at once', () => {
  views.showLoading();
  const [overlay] = on(G2ViewMgr.LAYER_LOADING);
  after(100);
  expect(overlay.alpha).toBe(0);
  tapOn(overlay, 0);
  expect(overlay.alpha).toBe(1);
});

test('a scene leaves when the files of the next one are there, and stays when they fail', () => {
  const ends: ((success: boolean) => void)[] = [];
  vi.spyOn(loader, 'load').mockImplementation((_, complete) => void ends.push(complete as () => void));
  const [first, second, third] = [new View(), new View(), new View()];
  const files = { urls: [{ url: 'talks/1.json', type: 'json' as const }] };
  views.showScene(first);
  views.showScene(second, files);
  expect([on(G2ViewMgr.LAYER_GAME), on(G2ViewMgr.LAYER_LOADING).length]).toEqual([[first], 1]);
  ends[0](false);
  expect([on(G2ViewMgr.LAYER_GAME), on(G2ViewMgr.LAYER_LOADING)]).toEqual([[first], []]);
  expect(on<TipView>(G2ViewMgr.LAYER_TIP)[0].ui_label.text).toBe('加载资源失败.');

  views.showScene(second, files);
  ends[1](true);
  expect([on(G2ViewMgr.LAYER_GAME), views.getCurScene()]).toEqual([[second], second]);

  // A view that a session has requested doesn't turn up after its end, and takes no reference of the next one.
  views.showScene(third, files);
  views.deinit();
  views.showLoading();
  ends[2](true);
  expect([on(G2ViewMgr.LAYER_GAME), on(G2ViewMgr.LAYER_LOADING).length]).toEqual([[second], 1]);
});

test('showing the present scene again lets it leave and come back', () => {
  const scene = new View();
  const heard: string[] = [];
  for (const name of ['display', 'undisplay']) scene.on(name, null, () => heard.push(name));
  views.showScene(scene);
  views.showScene(scene);
  expect(heard).toEqual(['display', 'undisplay', 'display']);
});

test('logout leaves the scene, messages and a lost connection on the stage, nothing else', () => {
  const scene = new View();
  const notice = new Dialog();
  views.showScene(scene);
  shell.addToSystemLayer(notice);
  for (let layer = G2ViewMgr.LAYER_BATTLE_PLAYER; layer <= G2ViewMgr.LAYER_SYSTEM; layer++) {
    if (layer !== G2ViewMgr.LAYER_DEBUG) views.showNode(new View(), layer);
  }
  views.tip('再见');
  views.showDialog(new Dialog());
  views.showMapRegionMovingMask();
  views.showLoading();
  views.deinit();
  expect(views.getLayer(G2ViewMgr.LAYER_DIALOG).children[0].children).toEqual([]);
  const left = stage.children.map(layer => layer.children.length);
  expect(left).toEqual([1, 0, 1, 0, 0, 0, 0, 2, 0, 0, 1]);
  notice.destroy();
  views.getLayer(G2ViewMgr.LAYER_TIP).removeChildren();
});

test('a new tip replaces the old one at once and stays for its own 2.7 seconds', () => {
  const tips = () => on<TipView>(G2ViewMgr.LAYER_TIP).map(view => [view.ui_label.text, view.x, view.y, view.alpha]);
  views.tip('一');
  expect(tips()).toEqual([['一', 375, 1384, 1]]);
  after(100);
  views.tip('二');
  expect(tips()).toEqual([['二', 375, 1384, 1]]);
  after(700);
  expect(tips()).toEqual([['二', 375, 667, 1]]);
  after(1500);
  expect(tips()).toEqual([['二', 375, 667, 1]]);
  after(250);
  expect(tips()[0][3]).toBeCloseTo(0.5, 1);
  after(240);
  expect(tips()).toHaveLength(1);
  after(10);
  expect(tips()).toEqual([]);
});

test('the box of a tip fits its text', () => {
  const cases = [
    { lines: 3, height: 100, align: 'center' },
    { lines: 4, height: 155, align: 'left' },
  ];
  for (const { lines, ...look } of cases) {
    views.tip('字'.repeat(17 * lines));
    const [{ height, ui_bg, ui_label }] = on<TipView>(G2ViewMgr.LAYER_TIP);
    expect({ height, align: ui_label.align }).toEqual(look);
    expect([ui_bg.height, ui_label.y]).toEqual([height, height / 2]);
  }
});

test('floats start one after the other and take their own time', () => {
  const lines = () =>
    on<FloatViewUI>(G2ViewMgr.LAYER_TIP).map(view => `${view.m_html.innerHTML} ${Math.round(view.y)}`);
  const { TIP_START_Y: start, FLOAT_END_Y: end, FLOAT_DURATION: duration, FLOAT_INTERVAL: interval } = G2ViewMgr;
  const step = ((start - end) * interval) / duration;
  views.float('一');
  views.floatWithInfoArray(['二', '三'].map(float));
  views.floatWithInfoArray([]);
  expect(lines()).toEqual([`一 ${start}`]);
  after(interval);
  expect(lines()).toEqual([`一 ${start - step}`, `二 ${start}`]);
  after(interval);
  expect(lines()).toEqual([`一 ${start - 2 * step}`, `二 ${start - step}`, `三 ${start}`]);
  after(duration - 2 * interval);
  expect(lines()).toHaveLength(2);
  after(2 * interval);
  expect(lines()).toEqual([]);
  views.float('四');
  expect(lines()).toEqual([`四 ${start}`]);
});
function float(html: string): InfoFloat {
  const made = new InfoFloat();
  made.setHtml(html);
  return made;
}

test('a used float view shows the icon of its new owner, or none', () => {
  const withIcon = float('罐头');
  vi.spyOn(withIcon, 'getIcon').mockReturnValue('item/1.png');
  const made = new Set<Sprite>();
  for (const [info, ...look] of [
    [float('无'), false, 400, 0],
    [withIcon, true, 301, 99],
    [float('无'), false, 400, 0],
  ] as const) {
    views.floatWithInfoArray([info]);
    const [view] = on<FloatViewUI>(G2ViewMgr.LAYER_TIP);
    expect([view.m_icon.visible, view.m_html.width, view.m_html.x]).toEqual(look);
    made.add(view);
    after(G2ViewMgr.FLOAT_DURATION + G2ViewMgr.FLOAT_INTERVAL);
  }
  expect(made.size).toBe(1);
});

test('an effect plays once where its row says and is used again', () => {
  const row = { ID: 2, AnimType: 1, Interval: 90, File: 'x', X: 0, Y: -100, PivotX: 40, PivotY: 57, Scale: 4 };
  useTables({ Effect: [row, { ...row, ID: 3, AnimType: 2 }] }, G2DataMgr.inst());
  vi.spyOn(loader, 'get').mockReturnValue(['1.png', '2.png', '3.png']);
  const unit = new View();
  views.showScene(unit);
  views.playEffect(2, unit, true, 5, 7);
  const [effect] = unit.children as FrameAnimation[];
  const { x, y, pivotX, pivotY, scaleX, scaleY } = effect;
  expect([x, y, pivotX, pivotY, scaleX, scaleY]).toEqual([5, -93, 40, 57, -4, 4]);
  after(260);
  expect([effect.skin, unit.children.length]).toEqual(['3.png', 1]);
  after(10);
  expect(unit.children).toEqual([]);
  views.playEffect(2, unit);
  expect([unit.children[0] === effect, effect.skin, effect.scaleX]).toEqual([true, '1.png', 4]);

  errors = [];
  views.playEffect(2, null);
  views.playEffect(1, unit);
  views.playEffect(3, unit);
  expect(errors.map(text => text.slice(8))).toEqual([
    'null _parent.',
    "can't find effect cfg with id:1",
    'create effect anim failed, config id:3',
  ]);
});

test('a direct signal is told at once and waits for its screen', () => {
  const heard: number[] = [];
  const listener = (signal: number) => heard.push(signal);
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_DIRECT_SIGNAL, null, listener);
  const signal = Const.DIRECT_SIGNAL_BMART;
  expect(views.hasDirectSignal(signal)).toBe(false);
  views.directSignal(signal);
  views.directSignal(signal);
  expect([heard, views.hasDirectSignal(signal)]).toEqual([[signal, signal], true]);
  expect(views.hasDirectSignal(Const.DIRECT_SIGNAL_RECHARGE)).toBe(false);
  views.consumeDirectSignal(signal);
  expect([views.hasDirectSignal(signal), heard.length]).toEqual([false, 2]);
  G2EventMgr.inst().off(G2EventMgr.EVENT_ID_DIRECT_SIGNAL, null, listener);
  G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_DIRECT_SIGNALS);
});

test('the pictures of a view are freed once each time that it leaves the stage', () => {
  const freed: string[] = [];
  vi.spyOn(loader, 'release').mockImplementation(url => void freed.push(url));
  const scene = new View();
  views.showScene(scene);
  for (const url of ['b.png', 'a.png', 'b.png']) G2ViewMgr.autoReleaseAdd(scene, url);
  views.removeCurScene();
  expect(freed.splice(0)).toEqual(['b.png', 'a.png']);
  views.showScene(scene);
  views.removeCurScene();
  expect(freed).toEqual([]);
  views.showScene(scene);
  G2ViewMgr.autoReleaseAdd(scene, 'c.png');
  views.destroyCurScene();
  expect(freed).toEqual(['c.png']);
});

test('a view has one mask, of its present size', () => {
  const view = new View().size(10, 20);
  G2ViewMgr.addMaskSprite(view);
  view.width = 30;
  const mask = G2ViewMgr.addMaskSprite(view, '#ff0000', 0.3)!;
  expect(view.children).toEqual([mask]);
  expect([mask.width, mask.height, mask.alpha]).toEqual([30, 20, 0.3]);
});

test('a talk covers dialogs, but for one that is opened in the middle of it', () => {
  const { LAYER_DIALOG, LAYER_TALK_PLAYER } = G2ViewMgr;
  const isTalkOnTop = () => views.getLayer(LAYER_TALK_PLAYER).zOrder > views.getLayer(LAYER_DIALOG).zOrder;
  const talk = () => views.showNode(new Sprite(), LAYER_TALK_PLAYER);
  const seen = [talk, () => views.showDialog(new Dialog()), talk].map(step => {
    step();
    return isTalkOnTop();
  });
  expect(seen).toEqual([true, false, true]);
  views.closeAllDialog();
  views.getLayer(LAYER_TALK_PLAYER).removeChildren();
});
