import { type FileEntry, type HtmlText, loader } from 'engine';
import { pass } from 'engine/testing/time';
import { tap } from 'engine/testing/touch';
import { Log } from 'g/common/Log';
import { G2BlackScreenMgr } from 'g2/BlackScreenMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { useTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, vi } from 'vitest';
import type { BlackScreenPlayer } from './BlackScreenPlayer';
import 'g2/view/common/LoadingView';
import './BlackScreenPlayer';

const player = () =>
  G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_BLACKSCREEN).children[0] as BlackScreenPlayer | undefined;
/** Lines on show, the caption of the picture on show, and whether the story is over. */
const seen = () => {
  const { ui_textPanel, ui_imgPage, ui_imgText, ui_tip } = player()!;
  const lines = [...ui_textPanel.children].map(line => (line as HtmlText).innerHTML);
  return [lines.join(), ui_imgPage.visible ? ui_imgText.innerHTML : '', ui_tip.visible];
};
const touch = () => tap(375, 600);

function play(script: string): string[] {
  const told: string[] = [];
  useTables({ BlackScreen: [{ ID: 1, Name: '', Content: script }] }, G2DataMgr.inst());
  G2BlackScreenMgr.inst().playBlackScreen(1, () => told.push('over'));
  return told;
}

it('tells its lines in order, leaves out what it cannot read, and ends once', () => {
  const error = vi.spyOn(Log, 'error').mockImplementation(() => {});
  const told = play('TEXT:一#x\ntext:小\nWAIT\nWAIT:很久\nTEXT:二:y\nCLS:all\nTEXT:三\n');
  expect(error.mock.calls.flatMap(([line]) => line.split('failed for:')[1] ?? [])).toEqual(['text:小', 'WAIT', '']);
  expect(seen()).toEqual(['一', '', false]);
  pass(4000);
  pass(0); // the pause that has no length
  expect(seen()).toEqual(['一,二', '', false]);
  const [first, second] = player()!.ui_textPanel.children;
  expect(second.y).toBeGreaterThanOrEqual(first.y + first.height);
  pass(4000);
  pass(2999);
  expect(seen()).toEqual(['一,二', '', false]);
  pass(1);
  expect([seen(), player()!.ui_textPanel.alpha]).toEqual([['三', '', false], 1]);
  pass(4000);
  expect([seen(), told]).toEqual([['三', '', true], []]);
  touch();
  touch();
  expect([player(), told]).toEqual([undefined, ['over']]);
});

it('goes on at a tap, also past a picture that did not come', () => {
  let loaded = () => {};
  vi.spyOn(loader, 'load').mockImplementation((files, complete) => {
    expect(files).toEqual<FileEntry[]>([{ url: 'blackscreen/1.jpg', type: 'image' }]);
    loaded = () => (complete as (success: boolean) => void)(false);
  });
  const told = play('IMG_TEXT:blackscreen/1.jpg#灯\nTEXT:一');
  const isCovered = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_LOADING).children.length > 0;
  expect(isCovered()).toBe(true);
  loaded();
  expect([isCovered(), seen()]).toEqual([false, ['', '灯', false]]);
  touch(); // it is there
  expect([seen(), player()!.ui_imgPage.alpha]).toEqual([['', '灯', false], 1]);
  touch(); // it has stayed
  touch(); // it is gone
  expect(seen()).toEqual(['一', '', false]);
  touch();
  expect([seen(), told]).toEqual([['一', '', true], []]);

  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LOGOUT);
  pass(10_000);
  expect([player(), told]).toEqual([undefined, []]);
});
