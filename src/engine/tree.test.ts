import { EventDispatcher, host, Label, loop, Sprite, stage, Tween, View } from 'engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let log: string[];
beforeEach(() => {
  log = [];
});
afterEach(() => stage.destroyChildren());

/** A node that logs the events of its life. */
function node(name: string, parent?: Sprite): Sprite {
  const made = new Sprite();
  made.name = name;
  made.on('display', made, () => log.push(`+${name}`));
  made.on('undisplay', made, () => log.push(`-${name}`));
  return parent ? parent.addChild(made) : made;
}

test('a parent comes and goes: children hear it first, once each, inside the call', () => {
  const parent = node('parent');
  const child = node('child', parent);
  child.on('display', child, () => log.push(`parent is on stage: ${parent.displayedInStage}`));
  child.on('undisplay', child, () => log.push(`parent is on stage: ${parent.displayedInStage}`));
  stage.addChild(parent);
  expect(log).toEqual(['+child', 'parent is on stage: true', '+parent']);
  log = [];
  parent.removeSelf();
  expect(log).toEqual(['-child', 'parent is on stage: false', '-parent']);
});

test('a node that an earlier handler removes hears nothing; one added there hears it once', () => {
  const parent = node('parent');
  const first = node('first', parent);
  const second = node('second', parent);
  first.once('display', first, () => {
    second.removeSelf();
    node('added', parent);
  });
  stage.addChild(parent);
  expect(log).toEqual(['+first', '+added', '+parent']);
});

test('adding a present child only moves it to the top', () => {
  const parent = stage.addChild(new Sprite());
  const [a, b] = [node('a', parent), node('b', parent)];
  log = [];
  parent.addChild(a);
  expect(parent.children).toEqual([b, a]);
  expect(log).toEqual([]);
  parent.addChild(b.removeSelf());
  expect(log).toEqual(['-b', '+b']);
});

test('destroy takes the node off stage before its listeners go; afterwards nothing happens to it', () => {
  const row = node('row', stage);
  const cell = node('cell', row);
  cell.once('undisplay', cell, () => row.timer.once(0, null, () => log.push('timer')));
  row.destroy();
  expect(log).toEqual(['+row', '+cell', '-cell', '-row']);
  const late = vi.fn();
  row.addChild(new Sprite());
  stage.addChild(row);
  row.timer.once(0, row, late);
  Tween.to(row, { x: 5 }, 0, null, late);
  row.removeSelf();
  row.destroy();
  row.event('undisplay');
  expect([row.children.length, row.parent, cell.destroyed]).toEqual([0, null, true]);
  expect(log).toHaveLength(4);
});

test.each(['before', 'after'])(
  'a view that is put elsewhere %s it heard of leaving ends on stage, with balanced events',
  when => {
    const old = node('old', stage);
    const first = node('first', old);
    const view = node('view', old);
    const next = stage.addChild(new Sprite());
    log = [];
    (when === 'before' ? first : old).once('undisplay', null, () => next.addChild(view));
    old.removeSelf();
    expect(log.filter(line => line.endsWith('view'))).toEqual(['-view', '+view']);
    expect([view.parent, view.displayedInStage]).toEqual([next, true]);
  },
);

test('a view that its own handler puts elsewhere while it moves ends where it was moved to', () => {
  const view = node('view', stage);
  const [wrong, right, off] = [stage.addChild(new Sprite()), stage.addChild(new Sprite()), new Sprite()];
  view.on('undisplay', view, () => {
    if (!wrong.destroyed) wrong.addChild(view);
  });
  right.addChild(view);
  expect([view.parent, wrong.children.length, right.children.length]).toEqual([right, 0, 1]);
  wrong.destroy();
  off.addChild(view);
  expect([view.parent, view.displayedInStage]).toEqual([off, false]);
  expect(log).toEqual(['+view', '-view', '+view', '-view']);
});

test('a handler that removes the whole screen while it appears', () => {
  const screen = node('screen');
  const first = node('first', screen);
  node('second', screen);
  first.on('display', first, () => screen.destroy());
  stage.addChild(screen);
  expect(log).toEqual(['+first', '-first']);
  expect(stage.children).toEqual([]);
});

test('destroying a view that has yet to hear that it left lets it hear that first', () => {
  const screen = node('screen', stage);
  const first = node('first', screen);
  const second = node('second', screen);
  log = [];
  first.on('undisplay', first, () => second.destroy());
  screen.removeSelf();
  expect(log).toEqual(['-first', '-second', '-screen']);
});

test('all nodes hear display and undisplay though one throws; the first error goes on, others reach the hook', () => {
  const report = vi.spyOn(host, 'report').mockImplementation(() => {});
  const parent = node('parent');
  for (const name of ['a', 'b']) {
    node(name, parent).on('undisplay', null, () => {
      throw new Error(name);
    });
  }
  const last = node('last', parent);
  stage.addChild(parent);
  log = [];
  expect(() => parent.destroyChildren()).toThrow('a');
  expect(report.mock.calls.map(([error]) => String(error))).toEqual(['Error: b']);
  expect(log).toEqual(['-a', '-b', '-last']);
  expect([parent.children.length, last.destroyed]).toEqual([0, true]);
  report.mockRestore();
});

test('listen lasts exactly as long as the view is on stage, whatever its handlers do', () => {
  const hub = new EventDispatcher<{ level: [level: number] }>();
  const heard: string[] = [];
  class Panel extends View {
    constructor() {
      super();
      this.listen(hub, 'level', this.onLevel, ['lv']);
      this.on('undisplay', this, () => {
        hub.event('level', 0);
        throw new Error('broken');
      });
    }
    onLevel(text: string, level: number) {
      heard.push(text + level);
    }
  }
  const view = new Panel();
  hub.event('level', 1);
  for (const level of [2, 3]) {
    stage.addChild(view);
    hub.event('level', level);
    expect(() => view.removeSelf()).toThrow('broken');
    hub.event('level', 9);
  }
  expect(heard).toEqual(['lv2', 'lv3']);
  expect(hub.has('level')).toBe(false);
});

test('listen begins at once on stage, and ends when the view closes itself as it appears', () => {
  const hub = new EventDispatcher();
  const view = stage.addChild(new View());
  const onGo = vi.fn();
  view.listen(hub, 'go', onGo);
  view.listen(hub, 'go', onGo);
  hub.event('go', 1);
  expect(onGo.mock.calls).toEqual([[1]]);
  view.removeSelf();
  view.once('display', view, () => view.removeSelf());
  stage.addChild(view);
  expect(hub.has('go')).toBe(false);
});

test('a node cannot be put into itself', () => {
  const parent = stage.addChild(new Sprite());
  const child = parent.addChild(new Sprite());
  expect(() => child.addChild(parent)).toThrow();
  expect(parent.parent).toBe(stage);
});

test('a thousand levels deep', () => {
  const top = new Sprite();
  let node = top;
  for (let i = 0; i < 1000; i++) node = node.addChild(new Sprite());
  stage.addChild(top);
  expect(node.displayedInStage).toBe(true);
  expect(node.toStage({ x: 1, y: 2 })).toEqual({ x: 1, y: 2 });
  top.destroy();
  expect(node.destroyed).toBe(true);
});

test('timers run on off stage and end with destroy', () => {
  const view = stage.addChild(new View());
  const tick = vi.fn();
  view.timer.loop(10, view, tick);
  view.removeSelf();
  loop.frame(loop.now + 10);
  expect(tick).toHaveBeenCalledTimes(1);
  view.destroy();
  loop.frame(loop.now + 10);
  expect(tick).toHaveBeenCalledTimes(1);
});

test('a destroyed node is gone from the screen', () => {
  const box = stage.addChild(new Sprite());
  box.addChild(new Label('old'));
  vi.stubGlobal('requestAnimationFrame', () => 0); // or frames would go on in the tests of other files
  stage.start();
  expect(document.body.textContent).toBe('old');
  box.destroy();
  loop.frame(loop.now);
  expect(document.body.textContent).toBe('');
});
