import { Sprite, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { drag } from 'engine/testing/touch';
import { afterEach, expect, it } from 'vitest';
import { MsgPanel } from './MsgPanel';

const [HEIGHT, LINE, GAP] = [100, 30, 3];

/** Shows lines of 30 points, at most 5 at a time. */
function list(): MsgPanel<number> {
  const create = (width: number) => new Sprite().size(width, LINE);
  return stage.addChild(new MsgPanel<number>(200, HEIGHT, create, line => line.destroy(), GAP, 5));
}
const say = (panel: MsgPanel<number>, count: number) => {
  for (let i = 0; i < count; i++) panel.push(i);
  pass(MsgPanel.SCROLL_DELAY_MS);
};
const lines = (panel: MsgPanel<number>) => panel.children[0].children.map(({ y }) => y);

afterEach(() => stage.removeChildren());

it('keeps the newest line in sight, and so many lines', () => {
  const panel = list();
  say(panel, 3);
  expect([lines(panel), panel.barV.value]).toEqual([[5, 38, 71], 5 + 3 * (LINE + GAP) - HEIGHT]);
  say(panel, 4);
  expect([lines(panel), panel.barV.value]).toEqual([[0, 33, 66, 99, 132], 5 * (LINE + GAP) - HEIGHT]);
  panel.clear();
  expect([lines(panel), panel.barV.value]).toEqual([[], 0]);
});

it('leaves a player who reads older lines alone, until the newest is in sight again', () => {
  const panel = list();
  say(panel, 4);
  const bottom = panel.barV.value;
  drag([50, 40], [50, 60], [50, 70]);
  pass(1000);
  const place = panel.barV.value;
  expect(place).toBeLessThan(bottom);
  say(panel, 1);
  expect(panel.barV.value).toBe(place);
  panel.scrollToBottom();
  say(panel, 1);
  expect(panel.barV.value).toBe(5 * (LINE + GAP) - HEIGHT);
});
