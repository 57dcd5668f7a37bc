// Gifts to people of the world, and their goods.
import type { Area } from '../area';
import { pay } from '../camp/payment';
import { Purchases } from '../periods';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, needRow, stateOf } from '../world';
import { friendshipOf } from './npcs';

const offerRow = (id: number) => needRow('NPCShop', id);
const tradeOf = stateOf((role: Role) => ({
  bought: new Purchases<number>(role.world, id => offerRow(id).CountReset),
  plan: new Set<number>(),
}));

/**
 * Leaves out the first and last entries of NPCRS and counts the rest that friendship has reached;
 * nobody known yet counts as 0. With inner thresholds 10, 20 and 30, a friendship of 20 gives
 * level 2.
 */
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
      // Friendship rises only after the payment, so a refusal thrown there leaves it as it was. RS
      // is for one gift, hence the multiplication.
      carryOut(role, `UPDATE_NPC_RS:${gift.NPCID},${gift.RS * count}`);
    },

    NET_RPC_NPC_SHOP({ role }, { npcCfgID }) {
      const { bought } = tradeOf(role);
      // Without npcCfgID, or with 0, the recorded purchases from everybody are listed.
      const ids = bought.ids.filter(id => !npcCfgID || offerRow(id).NPCID === npcCfgID);
      return { npcShopInfo: { npcShopCfgIds: ids, npcShopBuyCounts: ids.map(id => bought.count(id)) } };
    },
    NET_RPC_NPC_SHOP_BUY({ role }, { npcShopCfgID, count, cissCost }) {
      const offer = offerRow(npcShopCfgID);
      const { bought } = tradeOf(role);
      need(count >= 1);
      need(levelOf(role, offer.NPCID) >= offer.NPCRSLimit, 'ERR_INSUFFICIENT_NPC_RS');
      // A CountLimit of 0 sets no limit. With a limit of 5 and 3 bought, 2 more pass and 3 are
      // refused.
      need(!offer.CountLimit || bought.count(npcShopCfgID) + count <= offer.CountLimit, 'ERR_NPC_SHOP_COUNT_LIMIT');
      pay(role, `${offer.Cost};BAG_UPDATE:${offer.ItemID},${offer.ItemCount}`, cissCost, count);
      // Counted last, so that a payment that throws uses up nothing of the limit.
      bought.add(npcShopCfgID, count);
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
