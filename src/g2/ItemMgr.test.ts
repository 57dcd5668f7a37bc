import { until } from 'engine/testing/time';
import { answer, enterHome, type Home, planFor } from 'g2/testing/home';
import { beforeEach, expect, it, vi } from 'vitest';
import { heldItem } from '../../server/areas/equips';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { Const } from './define/Const';
import { G2EmbedMgr } from './EmbedMgr';
import { G2EquipMgr } from './EquipMgr';
import { G2ItemMgr } from './ItemMgr';
import type { InfoItem } from './info/InfoItem';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RepairMgr } from './RepairMgr';
import { G2WalletMgr } from './WalletMgr';

const [RIFLE, AXE, HELMET, IRON, SIGHT, MAGAZINE, CHARM] = [10001, 10002, 10102, 40003, 70001, 70003, 70006];
const [WORKBENCH, SMITH] = [40, 4];
const count = (kind: number) => G2BagMgr.inst().countItemByConfigID(kind);
const stackOf = (kind: number) => G2BagMgr.inst().queryItemByConfigID(kind)[0];
let home: Home;
let rifle: InfoItem;
beforeEach(async () => {
  home = await enterHome();
  carryOut(home.server.role, `BAG_UPDATE:${SIGHT},2,${MAGAZINE},1,${HELMET},1`);
  await until(() => stackOf(HELMET));
  await answer(done => G2EquipMgr.inst().rpcPuton(stackOf(RIFLE).getID(), done));
  rifle = G2EquipMgr.inst().getEquipBySlot(Const.EQUIP_SLOT_MAIN_WEAPON)!;
});
const refused = async (ask: () => void, text: string) => {
  ask();
  await until(() => home.told.some(line => line.includes(text)));
};

it('puts parts into gear and takes them out again', async () => {
  const embed = G2EmbedMgr.inst();
  const speed = () => G2PropertyMgr.inst().getProperty(Const.PROPERTY_RIF_ATK_SPD);
  const before = speed();
  await answer(done => embed.puton(rifle.getID(), 1, stackOf(SIGHT).getID(), done));
  await refused(() => embed.puton(rifle.getID(), 2, stackOf(SIGHT).getID()), '同类');
  await answer(done => embed.puton(rifle.getID(), 2, stackOf(MAGAZINE).getID(), done));
  expect([rifle.getSortedEmbedSlots(), count(SIGHT), count(MAGAZINE), speed()]).toEqual([[1, 2], 1, 0, before + 2]);
  await answer(done => embed.puton(rifle.getID(), 1, stackOf(CHARM).getID(), done)); // in the place of the other
  await answer(done => embed.takeoff(rifle.getID(), 2, done));
  expect([rifle.getSortedEmbedSlots(), count(SIGHT), count(MAGAZINE), speed()]).toEqual([[1], 2, 1, before]);
});

it('repairs half of what a piece can bear, for its price', async () => {
  const furnID = (await home.furnish(WORKBENCH)).getID();
  const repair = async (done: () => void) =>
    G2RepairMgr.inst().repair(rifle.getID(), furnID, await planFor(`BAG_UPDATE:${IRON},-1`), done);
  await refused(() => void repair(() => {}), '耐久已满');
  heldItem(home.server.role, rifle.getID()).durability = 0;
  const iron = count(IRON);
  await answer(done => void repair(done));
  expect([rifle.getDurability(), count(IRON), home.told.at(-1)]).toEqual([4000, iron - 1, '修理成功']);
});

it('takes whole stacks apart, or none of it when the bag is full', async () => {
  const furnID = (await home.furnish(WORKBENCH)).getID();
  const items = G2ItemMgr.inst();
  await answer(done => items.rpcSetLock(stackOf(AXE).getID(), true, null, done));
  await refused(() => items.decompose(stackOf(AXE).getID(), furnID), '锁');
  const [sights, rubble] = [count(SIGHT), count(40012)];
  // A rifle gives two kinds of things, of which the bag holds none.
  carryOut(home.server.role, `BAG_UPDATE:${RIFLE},1;BAG_UPDATE:${IRON},${-count(IRON)},40004,${-count(40004)}`);
  await until(() => stackOf(RIFLE));
  const held = G2BagMgr.inst().report();
  const capacity = home.server.role.properties.get(Const.PROPERTY_BAG_CAP)!;
  home.server.role.properties.set(Const.PROPERTY_BAG_CAP, 1);
  await refused(() => items.decompose(stackOf(RIFLE).getID(), furnID), '背包');
  expect(G2BagMgr.inst().report()).toBe(held);
  home.server.role.properties.set(Const.PROPERTY_BAG_CAP, capacity);
  await answer(done => items.decompose(stackOf(SIGHT).getID(), furnID, done));
  expect([count(SIGHT), count(40012)]).toEqual([0, rubble + sights]);
  // Locked and worn gear stays.
  await answer(done => items.decomposeAll([Const.QUALITY_1, Const.QUALITY_2, Const.QUALITY_3], furnID, done));
  expect([HELMET, AXE].map(count)).toEqual([0, 1]);
});

it('modifies for caps: a result waits until it is saved, and a full progress brings the next rank at once', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const modify = () => answer(done => G2ItemMgr.inst().modify(rifle.getID(), SMITH, done));
  const caps = G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
  heldItem(home.server.role, rifle.getID()).properties = [Const.PROPERTY_RIF_ATK, 1];
  const [oldRank, newRank, properties, progress, save] = await modify();
  expect([oldRank, newRank, progress, save, rifle.modifyP]).toEqual([1, 1, 20, false, 20]);
  expect(G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP)).toBe(caps - 20);
  await answer(done => G2ItemMgr.inst().modifySave(rifle.getID(), done));
  expect(rifle.getProperties().get(Const.PROPERTY_RIF_ATK)).toBe(properties[1]);
  for (let times = 2; times < 5; times++) await modify();
  expect([rifle.getRank(), (await modify())[4], rifle.getRank(), rifle.modifyP]).toEqual([1, true, 2, 0]);
  const attack = rifle.getProperties().get(Const.PROPERTY_RIF_ATK)!;
  expect([attack > 46, G2PropertyMgr.inst().getProperty(Const.PROPERTY_RIF_ATK)]).toEqual([true, attack]);
});
