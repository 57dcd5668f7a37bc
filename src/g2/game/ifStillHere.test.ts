/*
 * Checks when a step wrapped by ifStillHere still runs. Each row of the table acts between the
 * wrapping and the answer: the test enters the game, shows a node scene, wraps a mock, lets the
 * row act and then answers by hand. Depending on the row, the mock must have been called once with
 * the answer or not at all.
 */
import { Dialog, Sprite } from 'engine';
import { moveRole } from 'g2/camp/moveRole';
import { Addr } from 'g2/common/Addr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BottomBannerView } from 'g2/view/BottomBannerView';
import { NodeScene } from 'g2/view/node/NodeScene';
import type { TabViewNode } from 'g2/view/node/TabViewNode';
import { expect, it, vi } from 'vitest';
import { ifStillHere } from './ifStillHere';

function openOther(): Dialog {
  const other = new Dialog();
  G2ViewMgr.inst().showDialog(other);
  return other;
}

it.each<[string, opens: boolean, (scene: NodeScene) => unknown]>([
  ['has waited', true, () => {}],
  ['has looked into a dialog and closed it', true, () => openOther().close()],
  ['is in another dialog', false, openOther],
  ['is being talked to', false, () => G2ViewMgr.inst().showNode(new Sprite(), G2ViewMgr.LAYER_TALK_PLAYER)],
  ['has travelled', false, () => moveRole([Addr.FIELD_NODE_ID, 10002])],
  ['has gone to the bag', false, scene => scene.showTabView(BottomBannerView.TAB_BAG)],
  ['has opened the map', false, scene => (scene.getTabView(BottomBannerView.TAB_NODE) as TabViewNode).map_show()],
])('a late answer finds a player who %s: opens a screen: %s', async (_player, opens, goOn) => {
  await enterGame();
  const scene = new NodeScene();
  G2ViewMgr.inst().showScene(scene);
  const open = vi.fn();
  // Wrapping already records the role's address and the open screens, so it has to come after
  // showScene and before goOn.
  const onAnswer = ifStillHere(open);
  goOn(scene);
  onAnswer('answer');
  expect(open.mock.calls).toEqual(opens ? [['answer']] : []);
});
