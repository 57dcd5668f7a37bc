/*
 * Console commands for NPCs, teams, leagues, territory battles, role details and dresses. Reports
 * fetch data from a manager and print it, often from a callback, since the answer arrives after
 * the request. Gifts and shop purchases take two steps: `G2CampMgr` first works out how the cost
 * is paid, and only its callback, which receives the `ops`, sends the request to `G2NPCMgr`. Other
 * changes pass `done` straight to the manager.
 */
import type { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { command, inGame, number, text } from 'g2/console/command';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import type { InfoLeagueSLMember } from 'g2/info/InfoLeagueSLMember';
import type { InfoLeagueSLRecord } from 'g2/info/InfoLeagueSLRecord';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';

const INVALID = { missing: 'invalid params.' };

/** The NPCs of the world. */
export const npcs = inGame({
  'npc.report_visible': command('打印可见的NPC', {}, () => {
    const visible = G2NPCMgr.inst().getAllVisibleNPCS();
    // Falls back to the id if the config has no row or no name, so each visible NPC still gets a
    // line and the count below matches.
    const lines = visible.map(({ npcID }, i) => `[${i}] ${G2DataMgr.inst().lookupNPC(npcID)?.Name ?? npcID}\n`);
    return `一共有可见NPC${visible.length}个.\n${lines.join('')}`;
  }),
  'npc.give': command(
    '赠送NPC礼物',
    { npcFavoriteCfgID: number, count: number },
    ({ npcFavoriteCfgID, count }) => {
      const favorite = G2DataMgr.inst().lookupNPCFavorite(npcFavoriteCfgID);
      if (!favorite) return `can't find favorite with id:${npcFavoriteCfgID}`;
      // The item count is negated to make it a cost: 2 of item 5 becomes ':5,-2' after the command
      // id. This is the price of one gift; `count` is passed separately below and not multiplied
      // in here.
      const cost = new InfoRoleProgram(`${Const.ROLE_CMD_BAG_UPDATE}:${favorite.ItemID},${-favorite.ItemCount}`);
      // The gift must wait for this callback because it needs the `ops`; the same `count` goes to
      // both calls, so that cost and gift agree.
      G2CampMgr.inst().cissCostProcess(cost, count, (ops: InfoCISSOps) =>
        G2NPCMgr.inst().favoriteGive(npcFavoriteCfgID, count, ops),
      );
      // Returned without waiting for the callback above, so it does not show that the gift was
      // made.
      return 'sent';
    },
    INVALID,
  ),
  'npc.add_buy_plan': command('加入NPC商店的购买计划', { npcShopCfgID: number }, ({ npcShopCfgID }) =>
    G2NPCMgr.inst().addNPCShopBuyPlan(npcShopCfgID, null),
  ),
  'npc.remove_buy_plan': command('移出NPC商店的购买计划', { npcShopCfgID: number }, ({ npcShopCfgID }) =>
    G2NPCMgr.inst().removeNpcShopBuyPlan(npcShopCfgID),
  ),
  'npc.report_shop': command('打印在NPC商店购买的次数', {}, (_values, _done, output) =>
    G2NPCMgr.inst().shop(0, ({ buyCounts }) => {
      // Prints one line for each shop entry in the counts; with no entries, nothing is printed.
      for (const id of buyCounts.keys) output.print(`Key:${id}, value:${buyCounts.get(id)}`);
    }),
  ),
  'npc.shop_buy': command(
    '在NPC商店购买',
    { shopID: number },
    ({ shopID }) => {
      const offer = G2DataMgr.inst().lookupNPCShop(shopID);
      if (!offer) return `can't find shop with id:${shopID}`;
      // `offer.Cost` is already in program form, so it is used as it is, unlike the cost built in
      // `npc.give`. The quantity 1 appears in both calls and has to stay equal, or the price would
      // not match the purchase.
      G2CampMgr.inst().cissCostProcess(new InfoRoleProgram(offer.Cost), 1, (ops: InfoCISSOps) =>
        G2NPCMgr.inst().shopBuy(shopID, 1, ops),
      );
      return 'done!';
    },
    INVALID,
  ),
});

export const team = inGame({
  'team.set_leader': command(
    '移交队长',
    { roleID: text },
    ({ roleID }, done) => G2TeamMgr.inst().setLeader(roleID, done),
    { done: '服务器返回' },
  ),
  'team.report_online': command('打印队员是否在线', {}, (_values, _done, output) =>
    G2TeamMgr.inst().rpcMemberOnline((errorCode: number, onlines: Dictionary<string, boolean> | null) => {
      // Printed before the list, so that a failed request still leaves a line.
      output.print(`errorCode:${errorCode}`);
      // A null answer becomes an empty list, so the loop body runs only if `onlines` exists, which
      // is what makes the `!` hold.
      for (const roleID of onlines?.keys ?? []) output.print(`${roleID} => ${onlines!.get(roleID)}`);
    }),
  ),
});

/**
 * The trial reports print one line per record or member and rely on the text form of those
 * classes. `tbattle.report_my_team` replaces a null team with a fixed text before converting it.
 */
export const league = inGame({
  'league.report_trial_records': command('打印联盟试炼周排名', {}, (_values, _done, output) =>
    G2LeagueMgr.inst().rpcSLRecords((records: InfoLeagueSLRecord[]) => {
      for (const record of records) output.print(String(record));
    }),
  ),
  'league.report_trial_members': command('打印联盟成员的试炼积分', {}, (_values, _done, output) =>
    G2LeagueMgr.inst().rpcSLMembers((members: InfoLeagueSLMember[]) => {
      for (const member of members) output.print(String(member));
    }),
  ),
  'league.report_trial_reward': command(
    '打印联盟试炼的排名奖励',
    { rank: number },
    ({ rank }) => `排名:${rank} 奖励:${G2DataMgr.inst().getLeagueSLReward(rank)}`,
  ),
  'tbattle.report_my_team': command('打印领地战中我的队伍', {}, () =>
    String(G2TBattleMgr.inst().getMyTeamStatusInfo() ?? 'null myTeamInfo.'),
  ),
  'tbattle.join_team': command(
    '加入领地战队伍',
    { teamID: number },
    ({ teamID }, done) => G2TBattleMgr.inst().joinTeam(teamID, done),
    INVALID,
  ),
});

export const role = inGame({
  'role.report_detail': command(
    '打印角色的详细信息',
    { roleID: text },
    ({ roleID }, _done, output) =>
      G2RoleMgr.inst().getRoleDetail(roleID, detail => {
        // Turned into text once, so the log and the console show exactly the same detail.
        const json = JSON.stringify(detail);
        Log.debug(json);
        output.print(json);
      }),
    { logs: 'missing' },
  ),
  'dress.unlock': command('解锁时装', { dressID: number }, ({ dressID }, done) =>
    G2DressMgr.inst().unlock(dressID, done),
  ),
});
