// Settings of auto-play. The client does the playing, with the usual requests. Only eating and healing happen here,
// even while the player plays by hand.
import { getItemCfgIDBase, PROPERTY_HP, PROPERTY_HUG, REASON_ITEM_USE } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { partOf } from '../battle/battles';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { need, stateOf } from '../world';
import { itemsOf } from './bag';
import { atMost } from './body';
import { isDead } from './death';

const AT_FIRST: Messages['Neigua'] = {
  autoExplore: true,
  nightStopExplore: false,
  autoRecoverEng: true,
  engThreshold: 20,
  autoRecoverHug: true,
  hugThreshold: 50,
  stopWhileBagFull: true,
  autoDropWhiteEquips: false,
  autoDropGreenEquips: false,
  autoApplyTeamReq: false,
  movebackInBattle: false,
  battleWaitTime: 5,
  autoRequestAss: false,
  autoHeal: false,
  autoHealThreshold: 100,
};
const settingsOf = stateOf((_role: Role) => ({ saved: AT_FIRST }));

/** Uses the first thing of a kind that isn't locked. */
function useOne(role: Role, tag: string): void {
  const item = itemsOf(role).find(({ configId, lock }) => !lock && rowOf(configId)?.Tags.includes(tag));
  if (!item) return;
  const effect = lookup('Drop', getItemCfgIDBase(item.configId))!.Update;
  carryOut(role, `BAG_UPDATE:${item.id},-1;${effect}`, { reason: REASON_ITEM_USE });
}
const rowOf = (configID: number) => lookup('Item', getItemCfgIDBase(configID));

/** Eats and heals, but not during a fight, which has its own food and health. */
function lookAfter(role: Role): void {
  if (isDead(role) || partOf(role).battle) return;
  const { autoRecoverHug, hugThreshold, autoHeal, autoHealThreshold } = settingsOf(role).saved;
  const isBelow = (property: number, threshold: number) =>
    (role.properties.get(property) ?? 0) < atMost(role, property, threshold);
  if (autoRecoverHug && isBelow(PROPERTY_HUG, hugThreshold)) useOne(role, 'AUTO_EAT');
  if (autoHeal && isBelow(PROPERTY_HP, autoHealThreshold)) useOne(role, 'HEAL');
}

export const autoPlay: Area = {
  requests: {
    NET_RPC_NEIGUA_SAVE({ role }, { info }) {
      need(info);
      settingsOf(role).saved = info;
    },
  },
  passTime(world) {
    for (const { role } of world.players) lookAfter(role);
  },
  roleInfo: role => ({ neigua: settingsOf(role).saved }),
};
