// Effects that last a while: good food, a wound, a cold.
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import type { Role } from '../role';
import { rows } from '../tables';
import { Refusal, stateOf } from '../world';

type Buff = Messages['RoleBuff'];

const buffsOf = stateOf((_role: Role) => new Map<number, Buff>());

export const buffs: Area = {
  roleInfo: role => ({ buffs: { buffs: [...buffsOf(role).values()] } }),

  commands: {
    /** Gives an effect: "SCRIPT:buff,3". One that the role has already begins anew. */
    SCRIPT(role, calls) {
      const wanted = calls.map(([script, id]) => {
        const row = rows('RoleBuff').find(({ ID }) => ID === Number(id));
        if (script !== 'buff' || !row) throw new Refusal('ERR_INVALID_PARAMS');
        return { configID: row.ID, createTime: role.world.nowSec(), lastTime: Math.max(0, row.LastTime) };
      });
      return () => {
        const has = buffsOf(role);
        for (const buff of wanted) {
          role.push('NET_PUSH_ROLEBUFF_UPDATE', { [has.has(buff.configID) ? 'updateList' : 'addList']: [buff] });
          has.set(buff.configID, buff);
        }
      };
    },
  },

  passTime(world) {
    for (const { role } of world.players) {
      const has = buffsOf(role);
      const ended = [...has.values()].filter(
        buff => buff.lastTime && buff.createTime + buff.lastTime <= world.nowSec(),
      );
      if (!ended.length) continue;
      for (const { configID } of ended) has.delete(configID);
      role.push('NET_PUSH_ROLEBUFF_UPDATE', { deleteList: ended.map(({ configID }) => configID) });
    }
  },
};
