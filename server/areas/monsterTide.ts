// Monster tides: one after the other comes to the same place, is fought by its people, and goes.
import { randomUUID } from 'node:crypto';
import { MONSTER_TIDE_STATUS_RUNNING, MONSTER_TIDE_STATUS_WAITTING } from 'g2/define/constants';
import type { Area } from '../area';
import type { Session } from '../gateway';
import { rows } from '../tables';
import { need, stateOf, type World } from '../world';
import { fightMonsters } from './battle';

/** The cotton mill, a short way from the place where everybody starts. */
const NODE = 107;
const CALM_SECONDS = 1800;
/** The amount that people of the place beat in a second: enough for the weakest tide alone. */
const CONSUMED_PER_SECOND = 0.7;
/** The amount that a player beats by winning a fight against a part of it. */
const CONSUMED_BY_FIGHT = 15;
/** The encounter of roles that explore a place with a tide. */
const AFFAIR = 23;

function announce(world: World, level = rows('MonsterTideLv')[0]) {
  const total = level.MaxConsumeAmounts.reduce((sum, amount) => sum + amount, 0);
  return { id: randomUUID(), level, total, createTime: world.nowSec(), startTime: 0, endTime: 0, fought: 0 };
}
type Tide = ReturnType<typeof announce>;

/** The latest tide, also for a while after its end. */
const latest = stateOf((world: World) => ({ tide: announce(world) }));

const consumed = ({ startTime, total, fought }: Tide, now: number) =>
  startTime ? Math.min(total, fought + Math.floor((now - startTime) * CONSUMED_PER_SECOND)) : 0;

/** The only encounter in a place with a running tide; null elsewhere. */
export function affairOfTide(world: World, nodeID: number): number | null {
  const { startTime, endTime } = latest(world).tide;
  return nodeID === NODE && startTime && !endTime ? AFFAIR : null;
}

const message = (tide: Tide, now: number) => ({
  id: tide.id,
  createTime: tide.createTime,
  startTime: tide.startTime,
  configID: tide.level.MonsterTideID,
  lv: tide.level.Lv,
  status: tide.startTime ? MONSTER_TIDE_STATUS_RUNNING : MONSTER_TIDE_STATUS_WAITTING,
  nodeID: NODE,
  amount: consumed(tide, now),
});

export const monsterTide: Area = {
  requests: {
    NET_RPC_MONSTER_TIDE_CONSUMED_AMOUNT({ world }, { monsterTideID }) {
      const { tide } = latest(world);
      need(tide.id === monsterTideID && !tide.endTime);
      return { amount: consumed(tide, world.nowSec()) };
    },
  },

  commands: {
    /** "TIDE_BATTLE_FIGHT_MONSTER:4" */
    TIDE_BATTLE_FIGHT_MONSTER:
      (role, [[group]]) =>
      () => {
        const { tide } = latest(role.world);
        const won = () => {
          tide.fought += CONSUMED_BY_FIGHT;
        };
        fightMonsters(role, Number(group), { isAttacked: true, won });
      },
  },

  gameData({ world }) {
    const { tide } = latest(world);
    return { monsterTidesInfo: { list: tide.endTime ? [] : [message(tide, world.nowSec())] } };
  },

  passTime(world) {
    const [state, now] = [latest(world), world.nowSec()];
    const { tide } = state;
    const { id: monsterTideID, level } = tide;
    const tell: Session['push'] = (name, push) => {
      for (const player of world.players) player.push(name, push);
    };
    if (tide.endTime) {
      if (now < tide.endTime + CALM_SECONDS) return;
      const levels = rows('MonsterTideLv');
      state.tide = announce(world, levels[(levels.indexOf(level) + 1) % levels.length]);
      tell('NET_PUSH_MONSTER_TIDE_CREATE', { monsterTideInfo: message(state.tide, now) });
    } else if (!tide.startTime) {
      if (now < tide.createTime + level.WaitTime) return;
      tide.startTime = now;
      tell('NET_PUSH_MONSTER_TIDE_START', { monsterTideID, startTime: now });
    } else if (consumed(tide, now) === tide.total) {
      tide.endTime = now;
      tell('NET_PUSH_MONSTER_TIDE_COMPLETE', { monsterTideID });
    } else if (now >= tide.startTime + level.LastTime) {
      tide.endTime = now;
      tell('NET_PUSH_MONSTER_TIDE_TIMEUP', { monsterTideID });
    }
  },
};
