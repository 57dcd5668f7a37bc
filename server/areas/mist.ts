// The mist: its zones on the maps, and the player's actions in a run.
import {
  MIST_END_REASON_PLAYER_EXIT,
  MIST_NODE_TYPE_BATTLE,
  MIST_NODE_TYPE_SELECT_BUFF,
  MIST_NODE_TYPE_SHOP,
  MIST_NODE_TYPE_UPDATE,
} from 'g2/define/constants';
import type { Area } from '../area';
import { partOf } from '../battle/battles';
import { buy, changeGoods, giftsAt, goodsAt, putSkill, takeGift } from '../mist/buffs';
import { fightAt } from '../mist/fights';
import { heldLevels } from '../mist/numbers';
import {
  completedIn,
  difficultyRow,
  end,
  finish,
  heal,
  isOpen,
  progressOf,
  runOf,
  setOut,
  spendSan,
  spotOf,
  takeHome,
  tellRun,
} from '../mist/runs';
import { toPairs } from '../pairs';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, stateOf } from '../world';
import { isDead } from './death';

/** First rewards that were fetched, as zone.difficulty, and the number of sweeps on the latest day, in all zones. */
const rewardsOf = stateOf((_role: Role) => ({ fetched: new Set<string>(), day: 0, swept: 0 }));
function todayOf(role: Role): { swept: number } {
  const rewards = rewardsOf(role);
  if (rewards.day !== role.world.day) Object.assign(rewards, { day: role.world.day, swept: 0 });
  return rewards;
}
const isFetched = (role: Role, zone: number, difficulty: number) =>
  rewardsOf(role).fetched.has(`${zone}.${difficulty}`);

/** The run in progress, unless the role is in a fight. */
function freeRunOf(role: Role) {
  need(!partOf(role).battle);
  return runOf(role);
}

export const mist: Area = {
  requests: {
    NET_RPC_MIST_STATUS({ role }, { mistCfgID }) {
      need(isOpen(role, mistCfgID));
      const completeDifficulty = completedIn(role, mistCfgID);
      return {
        completeDifficulty,
        activeDifficulty: progressOf(role).runs.get(mistCfgID)?.difficulty ?? 0,
        dailySweepCount: todayOf(role).swept,
        firstRewards: Array.from({ length: completeDifficulty }, (_, i) => i + 1).filter(difficulty =>
          isFetched(role, mistCfgID, difficulty),
        ),
      };
    },
    /** A role with a run in the zone goes on with it, whatever the request says. */
    NET_RPC_MIST_ENTER({ role }, { mistCfgID, diffculty }) {
      need(isOpen(role, mistCfgID) && !partOf(role).battle && !isDead(role));
      const progress = progressOf(role);
      const running = progress.runs.get(mistCfgID);
      need(running || (diffculty > 0 && diffculty <= completedIn(role, mistCfgID) + 1));
      progress.current = running ?? setOut(role, mistCfgID, diffculty);
      const isNewPlayer = !progress.hasSeenHelp;
      progress.hasSeenHelp = true;
      return { mistInfo: { ...tellRun(progress.current), isNewPlayer } };
    },
    NET_RPC_MIST_EXIT({ role }) {
      end(freeRunOf(role), MIST_END_REASON_PLAYER_EXIT);
    },
    NET_RPC_MIST_SWEEP({ role }, { mistCfgID, difficulty }) {
      const { SweepReward } = difficultyRow(mistCfgID, difficulty);
      const today = todayOf(role);
      need(difficulty <= completedIn(role, mistCfgID) && today.swept < rows('Game')[0].MistMaxDailySweepCount);
      today.swept++;
      takeHome(role, SweepReward);
    },
    NET_RPC_MIST_FETCH_FIRST_REWARD({ role }, { mistCfgID, difficulty }) {
      const { FirstReward } = difficultyRow(mistCfgID, difficulty);
      need(difficulty <= completedIn(role, mistCfgID) && !isFetched(role, mistCfgID, difficulty));
      rewardsOf(role).fetched.add(`${mistCfgID}.${difficulty}`);
      takeHome(role, FirstReward);
    },

    NET_RPC_MIST_NODE_ACTION_UPDATE({ role }, { nodeID }) {
      const run = freeRunOf(role);
      const spot = spotOf(run, nodeID, MIST_NODE_TYPE_UPDATE);
      if (!spendSan(run, spot)) return;
      heal(
        run,
        0,
        heldLevels(run).reduce((sum, { AfterDeed }) => sum + AfterDeed, 0),
      );
      finish(run, spot);
    },
    NET_RPC_MIST_NODE_ACTION_BATTLE({ role }, { nodeID }) {
      const run = freeRunOf(role);
      const spot = spotOf(run, nodeID, MIST_NODE_TYPE_BATTLE);
      if (spendSan(run, spot)) fightAt(run, spot);
    },
    NET_RPC_MIST_NODE_GET_BUFFS({ role }, { nodeID }) {
      const run = runOf(role);
      return { buffIds: giftsAt(run, spotOf(run, nodeID, MIST_NODE_TYPE_SELECT_BUFF)) };
    },
    NET_RPC_MIST_NODE_ACTION_SELECT_BUFF({ role }, { nodeID, index }) {
      const run = freeRunOf(role);
      const spot = spotOf(run, nodeID, MIST_NODE_TYPE_SELECT_BUFF);
      takeGift(run, spot, index);
      finish(run, spot);
    },

    NET_RPC_MIST_NODE_GET_SHOP_ITEMS({ role }, { nodeID }) {
      const run = runOf(role);
      return { shopItems: goodsAt(run, spotOf(run, nodeID, MIST_NODE_TYPE_SHOP)) };
    },
    NET_RPC_MIST_NODE_REFRESH_SHOP_ITEMS({ role }, { nodeID }) {
      const run = freeRunOf(role);
      return { shopItems: changeGoods(run, spotOf(run, nodeID, MIST_NODE_TYPE_SHOP)) };
    },
    NET_RPC_MIST_NODE_SHOP_PURCHASE({ role }, { nodeID, index }) {
      const run = freeRunOf(role);
      buy(run, spotOf(run, nodeID, MIST_NODE_TYPE_SHOP), index);
    },
    /** The merchant stays on the map. */
    NET_RPC_MIST_NODE_ACTION_CLOSE_SHOP({ role }, { nodeID }) {
      spotOf(runOf(role), nodeID, MIST_NODE_TYPE_SHOP);
    },
    NET_RPC_MIST_PUTON_SKILL_SLOT({ role }, { slot, buffCfgID }) {
      putSkill(freeRunOf(role), slot, buffCfgID);
    },
  },

  roleInfo(role) {
    const { statuses, completed } = progressOf(role);
    return { mist: { statusMap: toPairs(statuses), completeDifficulties: toPairs(completed) } };
  },
};
