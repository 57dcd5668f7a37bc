import { until } from 'engine/testing/time';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { expect, it, vi } from 'vitest';
import { joinLeague, leagueOf } from '../../../../server/areas/leagues';
import { nodeOf } from '../../../../server/areas/node';
import { foundCamp } from '../../../../server/camp/camps';
import { strangersOf } from '../../../../server/strangers';
import { rows } from '../../../../server/tables';
import { MemberCampEntryDialog } from './MemberCampEntryDialog';
import type { MemberCampEntryItemView } from './MemberCampEntryItemView';

it('pins camps of members, and travels into one', async () => {
  const { server, trials, told } = await enterGame();
  const role = server.role!;
  joinLeague(role);
  // The camp stands at the node of the player, so that the way there is known.
  const neighbour = strangersOf(role.world).find(leagueOf)!;
  const [room] = foundCamp(neighbour, nodeOf(role), rows('CampNode')[0].ID).rooms;
  Object.assign(room, { leagueAuth: Const.CAMP_AUTH_LOW, leagueEntry: true });
  G2WorldMgr.inst().initWorldGraphics();
  const dialog = new MemberCampEntryDialog();
  G2ViewMgr.inst().showDialog(dialog);
  const cards = () => dialog.ui_listView.children as MemberCampEntryItemView[];
  await until(() => cards().length);
  /** Rooms in the order in which the player reads them. */
  const order = () => [...cards()].sort((a, b) => a.y - b.y || a.x - b.x);
  expect(dialog.getSelectedInfo()?.addr).toEqual(order()[0].getUserData().addr);

  const last = order().at(-1)!;
  last.event('click');
  expect([dialog.ui_btnSetTop.visible, dialog.ui_btnUnsetTop.visible]).toEqual([true, false]);
  dialog.ui_btnSetTop.event('click');
  await until(() => last.ui_tagTop.visible);
  expect([dialog.ui_btnSetTop.visible, dialog.ui_btnUnsetTop.visible]).toEqual([false, true]);
  expect(
    order()
      .find(card => !card.isMine())
      ?.getCampNodeID(),
  ).toBe(last.getCampNodeID());
  const other = order().find(card => !card.isMine() && card !== last)!;
  other.getUserData().lv = last.getUserData().lv + 9;
  dialog.setTopMember(other.getCampNodeID(), dialog.getTopTime(last.getCampNodeID()) - 1);
  expect(order().indexOf(last)).toBeLessThan(order().indexOf(other)); // the latest pin first, whatever the levels
  dialog.ui_btnUnsetTop.event('click');
  await until(() => dialog.ui_btnSetTop.visible);
  expect(last.ui_tagTop.visible).toBe(false);

  const log = vi.spyOn(Log, 'error');
  const inReach = order().filter(card => {
    card.event('click');
    return dialog.ui_btnGo.visible && !card.isMine();
  });
  expect(inReach.length).toBeLessThan(cards().length); // some lie where the player has never been
  expect(log).not.toHaveBeenCalled();
  const [reachable] = inReach;
  reachable.event('click');
  const entry = reachable.getUserData();
  entry.ownerName = '<font>';
  const ask = vi.spyOn(G2ViewMgr.inst(), 'showConfirmDialog').mockImplementation(() => {});
  dialog.ui_btnGo.event('click');
  const [[, question, , , , answer]] = ask.mock.calls;
  expect(question).toContain('＜font＞');
  const signal = vi.spyOn(G2ViewMgr.inst(), 'directSignal');
  trials.set('NET_RPC_CAMP_ENTER_NODE_1', { error: -1 });
  (answer as (isSure: boolean) => void)(true);
  await until(() => told.includes('未知错误，请稍后再试'));
  expect(dialog.displayedInStage).toBe(true);
  trials.clear();
  (answer as (isSure: boolean) => void)(true);
  await until(() => signal.mock.calls.length);
  expect(signal).toHaveBeenCalledWith(Const.DIRECT_SIGNAL_TAB_NODE);
  expect(dialog.displayedInStage).toBe(false);
  expect(G2RoleMgr.inst().getMyRoleAddr().getCampNodeID()).toBe(reachable.getCampNodeID());
});
