// What people of the world take as gifts, and what they sell.
import { NPC_SHOP_COUNT_RESET_BY_DAY, NPC_SHOP_COUNT_RESET_BY_WEEK } from 'g2/define/constants';
import type { Area } from '../area';
import { pay } from '../camp/payment';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, needRow, stateOf, type World } from '../world';
import { friendshipOf } from './npcs';

/** Weeks begin on Monday. */
const PERIOD: Record<number, (world: World) => number> = {
  [NPC_SHOP_COUNT_RESET_BY_DAY]: ({ day }) => day,
  [NPC_SHOP_COUNT_RESET_BY_WEEK]: ({ day }) => Math.floor((day + 3) / 7),
};

const tradeOf = stateOf((_role: Role) => ({
  /** Offer -> how often it was bought, and in which day or week. */
  bought: new Map<number, { count: number; period: number }>(),
  plan: new Set<number>(),
}));

const offerRow = (id: number) => needRow('NPCShop', id);
const periodOf = (role: Role, id: number) => PERIOD[offerRow(id).CountReset]?.(role.world) ?? 0;
function countBought(role: Role, id: number): number {
  const bought = tradeOf(role).bought.get(id);
  return bought?.period === periodOf(role, id) ? bought.count : 0;
}

function levelOf(role: Role, npc: number): number {
  const thresholds = rows('Game')[0].NPCRS.slice(1, -1);
  return thresholds.filter(threshold => (friendshipOf(role).get(npc) ?? 0) >= threshold).length;
}

export const trade: Area = {
  roleInfo: role => ({ npcShopBuyPlan: [...tradeOf(role).plan] }),

  requests: {
    NET_RPC_NPC_FAVORITE_GIVE({ role }, { favoriteCfgID, count, cissCost }) {
      const gift = needRow('NPCFavorite', favoriteCfgID);
      need(count >= 1);
      pay(role, `BAG_UPDATE:${gift.ItemID},${-gift.ItemCount}`, cissCost, count);
      carryOut(role, `UPDATE_NPC_RS:${gift.NPCID},${gift.RS * count}`);
    },

    NET_RPC_NPC_SHOP({ role }, { npcCfgID }) {
      const ids = [...tradeOf(role).bought.keys()].filter(id => !npcCfgID || offerRow(id).NPCID === npcCfgID);
      return { npcShopInfo: { npcShopCfgIds: ids, npcShopBuyCounts: ids.map(id => countBought(role, id)) } };
    },
    NET_RPC_NPC_SHOP_BUY({ role }, { npcShopCfgID, count, cissCost }) {
      const offer = offerRow(npcShopCfgID);
      const bought = countBought(role, npcShopCfgID) + count;
      need(count >= 1);
      need(levelOf(role, offer.NPCID) >= offer.NPCRSLimit, 'ERR_INSUFFICIENT_NPC_RS');
      need(!offer.CountLimit || bought <= offer.CountLimit, 'ERR_NPC_SHOP_COUNT_LIMIT');
      pay(role, `${offer.Cost};BAG_UPDATE:${offer.ItemID},${offer.ItemCount}`, cissCost, count);
      tradeOf(role).bought.set(npcShopCfgID, { count: bought, period: periodOf(role, npcShopCfgID) });
    },

    NET_RPC_NPC_SHOP_ADD_BUY_PLAN({ role }, { npcShopCfgID }) {
      need(offerRow(npcShopCfgID).EnableBuyPlan);
      tradeOf(role).plan.add(npcShopCfgID);
    },
    NET_RPC_NPC_SHOP_REMOVE_BUY_PLAN({ role }, { npcShopCfgID }) {
      tradeOf(role).plan.delete(npcShopCfgID);
    },
  },
};
