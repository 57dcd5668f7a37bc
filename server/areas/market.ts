// The market where players trade: a service that answers searches, and the game server that moves goods and money.
import { randomUUID } from 'node:crypto';
import {
  EQUIP_RANK_NORMAL,
  getItemCfgIDBase,
  getItemCfgIDType,
  getItemCfgIDUnbinding,
  ITEM_CFG_ID_TYPE_UNBINGDING,
  ITEM_TYPE_AMMO,
  ITEM_TYPE_BOOK,
  ITEM_TYPE_EMBEDPART,
  ITEM_TYPE_EQUIP,
  ITEM_TYPE_OTHER,
  ITEM_TYPE_THROW,
  SECOND_PWD_FUNC_BMART,
  WALLET_ID_CAP,
} from 'g2/define/constants';
import type { BMartOffer } from 'g2/info/InfoBMart';
import type { Area } from '../area';
import type { Service } from '../http';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { isStranger, strangersOf } from '../strangers';
import { lookup, rows, wordsOf } from '../tables';
import { need, stateOf, type World } from '../world';
import { editBag, type Item, itemOf, itemsOf, makeItem, removeStacks } from './bag';
import { rollProperties } from './items';
import { sendMail } from './mail';
import { hasMonthCard } from './monthCard';
import { needSecondPassword } from './secondPasswords';

interface Offer {
  /** Each offer has a new id, so that a buyer gets it for the price on the screen. */
  id: string;
  item: Item;
  seller: Role;
  price: number;
  launchTime: number;
  /** The role that has bought it, or taken it back. */
  takenBy: Role | null;
}

const PAGE = 10;
const HOUR = 3600;
/** Seconds until a stranger finds an offer. */
const FOUND_AFTER = 60;
/** Strangers pay at most this many times the worth of a thing. */
const PATIENCE = 1.5;
const SELLER = '黑市';

const game = () => rows('Game')[0];
const itemRow = (item: Item) => lookup('Item', getItemCfgIDBase(item.configId))!;
const gearRow = (item: Item) => lookup('ItemEquip', getItemCfgIDBase(item.configId));

// Worth of things, in caps

const OF_QUALITY = [0, 3, 9, 24, 60, 140];
const OF_TYPE: Record<number, number> = {
  [ITEM_TYPE_EQUIP]: 15,
  [ITEM_TYPE_BOOK]: 8,
  [ITEM_TYPE_AMMO]: 0.5,
  [ITEM_TYPE_OTHER]: 8,
  [ITEM_TYPE_EMBEDPART]: 8,
  [ITEM_TYPE_THROW]: 4,
};
function worthOf(item: Item): number {
  const { Quality, Type } = itemRow(item);
  const max = gearRow(item)?.MaxDurability;
  const state = max ? 0.4 + (0.6 * item.durability) / max : 1;
  return OF_QUALITY[Quality] * (OF_TYPE[Type] ?? 1) * item.count * Math.max(1, item.rank) * state;
}

// Offers

/**
 * Offers of strangers: seven in ten kinds of things are there, worn or better than new, among them things that are
 * given only once.
 */
function stock(world: World): Offer[] {
  const kinds = rows('Item').filter(({ ID }) => ID % 10 < 7);
  const sellers = strangersOf(world);
  return kinds.map((kind, i) => {
    const isLoose = !(kind.Type in OF_TYPE) || kind.Type === ITEM_TYPE_AMMO;
    const item = used(makeItem(getItemCfgIDUnbinding(kind.ID), isLoose ? 2 + ((i * 7) % 19) : 1), i);
    const price = Math.ceil(worthOf(item) * (0.8 + (i % 6) / 10));
    const launchTime = world.nowSec() - ((i * 31) % 44) * HOUR;
    return { id: randomUUID(), item, seller: sellers[i % sellers.length], price, launchTime, takenBy: null };
  });
}
function used(item: Item, i: number): Item {
  if (!gearRow(item)) return item;
  const piece = { ...item, durability: Math.floor(item.durability * (0.35 + ((i * 3) % 7) / 10)) };
  if (i % 3) return piece;
  const rank = EQUIP_RANK_NORMAL + 1 + (i % 2);
  return { ...piece, rank, properties: rollProperties(piece, rank) };
}

const stockOf = stateOf(stock);
const isOver = ({ seller, launchTime }: Offer) => launchTime + game().BMartExpireTime * HOUR <= seller.world.nowSec();
const isOnSale = (offer: Offer) => !offer.takenBy && !isOver(offer);

/** All offers. When one of a stranger's has ended, there is another of the kind. */
function offersIn(world: World): Offer[] {
  const offers = stockOf(world);
  for (const offer of offers) {
    if (!isStranger(offer.seller) || !isOver(offer)) continue;
    const item = { ...offer.item, id: randomUUID() };
    Object.assign(offer, { id: randomUUID(), item, launchTime: world.nowSec(), takenBy: null });
  }
  return offers;
}
const ownOffers = (role: Role) => offersIn(role.world).filter(({ seller, takenBy }) => seller === role && !takenBy);

const told = ({ id, item, seller, price, launchTime }: Offer): BMartOffer => ({
  id,
  itemType: itemRow(item).Type,
  itemConfigID: item.configId,
  itemCount: item.count,
  itemDurability: item.durability,
  itemOwnerID: seller.id,
  itemOwnerName: seller.name,
  itemProperties: item.properties.join(','),
  itemRank: item.rank,
  price,
  launchTime,
  queryKey: wordsOf(itemRow(item).Name),
});

/** Answers searches of anybody, over HTTP. The latest offers come first. */
export const marketQueries: Service = {
  query({ itemType, queryKey, pageNum }: { itemType: number; queryKey: string; pageNum: number }, world) {
    need(pageNum >= 0 && typeof queryKey === 'string');
    const found = offersIn(world)
      .filter(isOnSale)
      .map(told)
      .filter(offer => !itemType || offer.itemType === itemType)
      .filter(offer => offer.queryKey!.includes(queryKey.trim()))
      .sort((a, b) => b.launchTime! - a.launchTime!);
    return { pageNum, data: found.slice(pageNum * PAGE, (pageNum + 1) * PAGE) };
  },

  query_mine({ ownerID }: { ownerID: string }, world) {
    const own = offersIn(world).filter(({ seller, takenBy }) => seller.id === ownerID && !takenBy);
    return { items: own.filter(isOnSale).map(told), expiredItems: own.filter(isOver).map(told) };
  },
};

// Trade

const asProgram = ({ id, configId, count, durability, rank, modifyP, properties }: Item) =>
  `BAG_ADD_EX_1:${[id, configId, count, durability, rank, modifyP, ...properties].join(',')}`;
function fromProgram([id, ...numbers]: string[]): Item {
  const [configId, count, durability, rank, modifyP, ...properties] = numbers.map(Number);
  return { id, configId, count, durability, rank, modifyP, properties, embeds: [], lock: false };
}

/** The offer of a request. The second of two quick taps finds it taken by the same role. */
function offerFor(role: Role, id: string): Offer {
  const offer = offersIn(role.world).find(each => each.id === id);
  need(offer && (!offer.takenBy || offer.takenBy === role), 'ERR_BMART_ITEM_NOT_EXIST');
  return offer;
}

function taxOf({ seller, price }: Offer): number {
  const { BMartTaxRatio, MonthcardBMartTaxReduction } = game();
  return Math.round(price * BMartTaxRatio * (hasMonthCard(seller) ? 1 - MonthcardBMartTaxReduction : 1));
}

/** Hands the goods to the buyer, who has paid. */
function handOver(offer: Offer, buyer: Role): void {
  const { item, seller, price } = offer;
  const goods = `<font color="#f2a900">${wordsOf(itemRow(item).Name)}</font>${item.count > 1 ? `×${item.count}` : ''}`;
  offer.takenBy = buyer;
  sendMail(buyer, {
    title: '你在黑市买的东西',
    content: `${seller.name}把${goods}交给了我们，原样送到。`,
    senderName: SELLER,
    attach: asProgram(item),
  });
  const tax = taxOf(offer);
  sendMail(seller, {
    title: '你的东西卖出去了',
    content: `${buyer.name}买走了你的${goods}。<br/><br/>成交价${price}瓶盖，扣税${tax}瓶盖，剩下的都在这里。`,
    senderName: SELLER,
    attach: `UPDATE_WALLET:${WALLET_ID_CAP},${price - tax}`,
  });
}

/** Lets a stranger buy offers of players, whatever the price. */
export function buyFromPlayers(world: World, isWanted: (offer: Offer) => boolean = () => true): void {
  const offers = offersIn(world).filter(offer => isOnSale(offer) && !isStranger(offer.seller) && isWanted(offer));
  for (const [i, offer] of offers.entries()) handOver(offer, strangersOf(world)[i % strangersOf(world).length]);
}

export const market: Area = {
  requests: {
    NET_RPC_BMART_LAUNCH({ role, world }, { itemID, price, secondPwd }) {
      needSecondPassword(role, SECOND_PWD_FUNC_BMART, secondPwd);
      const own = ownOffers(role);
      const listed = own.find(({ item }) => item.id === itemID);
      if (listed?.price === price) return; // a second tap
      if (listed) return { error: -1, errorMsg: `它已经标价${listed.price}瓶盖上架了` };
      const { BMartPriceMin, BMartPriceMax, BMartMaxSellSlot, MonthcardAddBMartSellSlot } = game();
      if (!Number.isInteger(price)) return { error: -1, errorMsg: '瓶盖掰不开，价格请填整数' };
      need(price >= BMartPriceMin && (BMartPriceMax <= 0 || price <= BMartPriceMax));
      need(
        own.length < BMartMaxSellSlot + (hasMonthCard(role) ? MonthcardAddBMartSellSlot : 0),
        'ERR_BMART_LAUNCH_LIMIT',
      );
      const item = itemOf(role, itemID);
      need(getItemCfgIDType(item.configId) === ITEM_CFG_ID_TYPE_UNBINGDING);
      need(!item.lock, 'ERR_ITEM_BMARTLUNCH_LOCK');
      need(!item.embeds.length, 'ERR_BMART_LAUNCH_EMBED');
      editBag(role, 0, items => removeStacks(items, [itemID]))();
      offersIn(world).push({
        id: randomUUID(),
        item: { ...item },
        seller: role,
        price,
        launchTime: world.nowSec(),
        takenBy: null,
      });
    },

    NET_RPC_BMART_RETRIVE({ role }, { itemID, secondPwd }) {
      needSecondPassword(role, SECOND_PWD_FUNC_BMART, secondPwd);
      const offer = offerFor(role, itemID);
      if (offer.takenBy) return;
      need(offer.seller === role && isOver(offer));
      editBag(role, 0, items => items.push({ ...offer.item }))();
      offer.takenBy = role;
    },

    NET_RPC_BMART_BUY({ role }, { itemID, secondPwd }) {
      needSecondPassword(role, SECOND_PWD_FUNC_BMART, secondPwd);
      const offer = offerFor(role, itemID);
      need(!isOver(offer), 'ERR_BMART_ITEM_NOT_EXIST'); // its seller may have taken it back
      if (offer.takenBy) return;
      carryOut(role, `UPDATE_WALLET:${WALLET_ID_CAP},${-offer.price}`);
      handOver(offer, role);
    },
  },

  commands: {
    /** Items with their own properties, which never join a stack. */
    BAG_ADD_EX_1: (role, calls, reason) => {
      const added = calls.map(fromProgram);
      need(!itemsOf(role).some(({ id }) => added.some(item => item.id === id)));
      return editBag(role, reason, items => items.push(...added));
    },
  },

  passTime(world) {
    const foundBefore = world.nowSec() - FOUND_AFTER;
    buyFromPlayers(world, offer => offer.launchTime <= foundBefore && offer.price <= worthOf(offer.item) * PATIENCE);
  },
};
