// Temporary effects: good food, a wound, a cold.
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { need, stateOf } from '../world';

type Buff = Messages['RoleBuff'];

/** Points of resistance that halve an effect's time. */
const HALF = 20;

const buffsOf = stateOf((_role: Role) => new Map<number, Buff>());

export const hasBuff = (role: Role, configID: number) => buffsOf(role).has(configID);

/** The changes of a property by the role's effects, at each recovery. */
export function recoveryByBuffs(role: Role, property: number): number {
  const added = [...buffsOf(role).keys()].flatMap(configID => fromPairs(rowOf(configID)?.Recovery ?? []));
  return added.reduce((sum, [id, value]) => (id === property ? sum + value : sum), 0);
}
/** Pairs of the effects' bonuses to the role's properties. */
export const givenByBuffs = (role: Role): number[] =>
  [...buffsOf(role).keys()].flatMap(configID => rowOf(configID)?.Property ?? []);

export const buffs: Area = {
  roleInfo: role => ({ buffs: { buffs: [...buffsOf(role).values()] } }),

  commands: {
    /** "SCRIPT:buff,3" gives an effect, "SCRIPT:cure,3,5" ends these effects. */
    SCRIPT(role, calls) {
      const steps = calls.map(([name, ...ids]) => {
        const act = SCRIPTS[name];
        const effects = ids.map(Number);
        need(name in SCRIPTS && effects.every(rowOf));
        return () => act(role, effects);
      });
      return () => {
        for (const step of steps) step();
      };
    },
  },

  passTime(world) {
    const hasEnded = ({ createTime, lastTime }: Buff) => lastTime > 0 && createTime + lastTime <= world.nowSec();
    for (const { role } of world.players) {
      const ended = [...buffsOf(role)].filter(([, buff]) => hasEnded(buff)).map(([configID]) => configID);
      SCRIPTS.cure(role, ended);
    }
  },
};

const SCRIPTS: Record<string, (role: Role, effects: number[]) => void> = {
  /** An effect that the role has already begins anew. */
  buff(role, effects) {
    const has = buffsOf(role);
    for (const configID of effects) {
      const { LastTime, Resistance = 0 } = rowOf(configID)!;
      const points = role.properties.get(Resistance) ?? 0;
      const lastTime = Math.round((Math.max(0, LastTime) * HALF) / (HALF + points));
      const buff = { configID, createTime: role.world.nowSec(), lastTime };
      role.push('NET_PUSH_ROLEBUFF_UPDATE', { [has.has(configID) ? 'updateList' : 'addList']: [buff] });
      has.set(configID, buff);
    }
  },
  cure(role, effects) {
    const deleteList = effects.filter(configID => buffsOf(role).delete(configID));
    if (deleteList.length) role.push('NET_PUSH_ROLEBUFF_UPDATE', { deleteList });
  },
};

const rowOf = (configID: number) => lookup('RoleBuff', configID);
