import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2QuestMgr } from 'g2/QuestMgr';
import { enterGame } from 'g2/testing/game';
import { expect, it, onTestFinished } from 'vitest';
import { QuestNormalView } from './QuestNormalView';

const FIRST_WALK = 3;

it('shows a quest whose acceptance takes so long that the player looks into the list before', async () => {
  const { trials } = await enterGame();
  trials.set('NET_RPC_QUEST_ACCEPT', { delay: 50 });
  G2QuestMgr.inst().accept(FIRST_WALK);
  const page = stage.addChild(new QuestNormalView());
  onTestFinished(() => page.destroy());
  expect(page.ui_none.visible).toBe(true);
  await until(() => page.ui_listView.children.length);
  expect(page.ui_none.visible).toBe(false);
});
