import { Button, Panel, Slider, Sprite, stage, TextInput, View } from 'engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { drag, record } from './testing/touch';

let log: string[];
beforeEach(() => {
  log = [];
});
afterEach(() => stage.destroyChildren());

function list(parent: Sprite = stage, height = 1000.5): { panel: Panel; content: View } {
  const panel = parent.addChild(new Panel().size(300, 300.25));
  panel.barV.skin = '';
  return { panel, content: panel.addChild(new View().size(300, height)) };
}

test('once the panel scrolls the press gives no click, but move and up still come', () => {
  const { panel, content } = list();
  const cell = content.addChild(new Button().size(300, 300));
  record(log, 'cell', cell, 'down', 'move', 'up', 'click');
  record(log, 'panel', panel, 'down', 'up');
  drag([50, 150], [50, 130]);
  expect(log).toEqual(['cell down', 'panel down', 'cell move', 'cell up', 'panel up']);
  expect(panel.barV.value).toBe(20);
  log.length = 0;
  drag([50, 150], [50, 145]);
  expect(log).toContain('cell click');
});

test('the end by finger is exact, and the range follows the content', () => {
  const { panel, content } = list();
  const changes: number[] = [];
  panel.barV.on('change', null, value => changes.push(value));
  drag([50, 290], [50, 200.3], [50, 101.7], [50, -3000.1]);
  expect(panel.barV.value).toBe(content.height - panel.height);
  changes.length = 0;
  content.height = 400;
  expect([panel.barV.value, changes]).toEqual([99.75, [99.75]]);
  content.height = 100;
  expect([panel.barV.value, panel.barV.max]).toEqual([0, 0]);
});

test('scrollTo counts at once, off stage too, and stays within the range', () => {
  const { panel, content } = list(new Sprite());
  const values = [-50, 120.5, 1e9].map(y => {
    panel.scrollTo(0, y);
    return panel.barV.value;
  });
  expect(values).toEqual([0, 120.5, 700.25]);
  content.height = 400;
  expect(panel.barV.value).toBe(99.75);
});

test('only the first child scrolls; points and touches follow it', () => {
  const { panel, content } = list();
  const row = record(log, 'row', content.addChild(new Button().pos(0, 500).size(300, 50)), 'click');
  const still = panel.addChild(new Sprite());
  panel.scrollTo(0, 450);
  expect([row.stageRect().y, still.stageRect().y]).toEqual([50, 0]);
  drag([10, 60]);
  panel.scrollTo(0, 0);
  drag([10, 510]); // outside the panel, which clips
  expect(log).toEqual(['row click']);
});

test('an axis follows the finger only with a skin and while it is enabled', () => {
  const { panel, content } = list();
  content.width = 900;
  drag([200, 50], [100, 45]);
  panel.barV.enabled = false;
  drag([50, 200], [50, 100]);
  expect([panel.barH.value, panel.barV.value]).toEqual([0, 0]);
  panel.barH.skin = '';
  panel.barV.enabled = true;
  drag([200, 200], [100, 150]);
  expect([panel.barH.value, panel.barV.value]).toEqual([100, 50]);
});

test('of nested panels the innermost that has more to show that way scrolls', () => {
  const outer = list();
  const inner = list(outer.content, 400.25);
  const at = () => [outer.panel.barV.value, inner.panel.barV.value];
  drag([50, 200], [50, 150]);
  expect(at()).toEqual([0, 50]);
  drag([50, 200], [50, 100]);
  expect(at()).toEqual([0, 100]);
  drag([50, 200], [50, 170]);
  expect(at()).toEqual([30, 100]);
});

test.each([Slider, TextInput])('a slider and a text field hold the panel still', Control => {
  const { panel, content } = list();
  content.addChild(new Control().size(300, 100));
  drag([50, 50], [60, 10]);
  expect(panel.barV.value).toBe(0);
});

test('a change handler may destroy the panel', () => {
  const { panel } = list();
  const change = vi.fn(() => panel.destroy());
  panel.barV.on('change', null, change);
  drag([50, 200], [50, 100], [50, 50]);
  expect(change).toHaveBeenCalledTimes(1);
});
