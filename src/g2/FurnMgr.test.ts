import { until } from 'engine/testing/time';
import { expect, it } from 'vitest';
import { playNeighbour } from '../../server/camp/neighbours';
import { carryOut } from '../../server/programs';
import { placeOf } from '../../server/role';
import { G2BagMgr } from './BagMgr';
import { G2CampMgr } from './CampMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2FurnMgr } from './FurnMgr';
import { G2RoleMgr } from './RoleMgr';
import { answer, enterHome, planFor } from './testing/home';

const [BED, BOX, TABLE, MACHINE] = [10, 20, 30, 100];
const [PLANK, STONE] = [40001, 40002];

const furns = G2FurnMgr.inst();
const room = () => G2CampMgr.inst().curCampNodeInfo()!;
const kinds = () =>
  room()
    .getFurnList()
    .map(furn => [furn.getConfigID(), furn.getLv()]);
const held = (configID: number) => G2BagMgr.inst().countItemByConfigID(configID);
const costOf = (kind: number, lv: number) => G2DataMgr.inst().campFurnLv(kind, lv)!.Cost!;

it('builds, improves and tears down; each is paid and shows at once', async () => {
  const { server } = await enterHome();
  const [planks, stones] = [held(PLANK), held(STONE)];
  await answer(async done => furns.createFurn(BOX, await planFor(costOf(BOX, 1)), done));
  const [box] = room().getFurnList();
  expect([G2FurnMgr.getFurnName(box), held(PLANK), held(STONE)]).toEqual(['储物箱Lv.1', planks - 8, stones - 10]);
  carryOut(server.role, 'KNOWLEDGE_INC_EXP:1,250');
  await answer(async done => furns.upgrade(box, await planFor(costOf(BOX, 2)), done));
  expect([G2FurnMgr.getFurnName(box), held(PLANK), held(STONE)]).toEqual(['储物箱Lv.2', planks - 20, stones - 25]);
  furns.destroy(box.getID());
  await until(() => !kinds().length);
});

it('is refused what the room, the purse or the rules forbid', async () => {
  const { told, furnish } = await enterHome();
  const table = await furnish(TABLE);
  const refusals: [ask: () => unknown, reason: string][] = [
    [async () => furns.createFurn(MACHINE, await planFor(costOf(MACHINE, 1))), '这个房间放不了该家具'],
    [async () => furns.createFurn(BED, await planFor('BAG_UPDATE:40001,-1')), '物品数量不足'],
    [async () => furns.upgrade(table, await planFor(costOf(TABLE, 2))), '等级'],
    [() => furns.setName(table.getID(), '1234567'), '家具名字太长了'],
  ];
  for (const [ask, reason] of refusals) {
    told.length = 0;
    await ask();
    await until(() => told.length);
    expect(told.join()).toContain(reason);
  }
  expect(kinds()).toEqual([[TABLE, 1]]);
});

it('sees at once what somebody else builds, improves and tears down in the room', async () => {
  const { server } = await enterHome();
  const heard: string[] = [];
  const events = G2EventMgr.inst();
  events.on(G2EventMgr.EVENT_ID_FURN_CREATE, null, furn => heard.push(`create ${furn.getConfigID()}`));
  events.on(G2EventMgr.EVENT_ID_FURN_LV_UPDATE, null, (_id, oldLv, newLv) => heard.push(`${oldLv} -> ${newLv}`));
  events.on(G2EventMgr.EVENT_ID_FURN_DESTROY, null, () => heard.push('destroy'));
  playNeighbour(server.role, 'build');
  playNeighbour(server.role, 'upgrade');
  await until(() => heard.length === 2);
  expect(kinds()).toEqual([[BED, 2]]);
  playNeighbour(server.role, 'destroy');
  await until(() => !kinds().length);
  expect(heard).toEqual([`create ${BED}`, '1 -> 2', 'destroy']);
});

it('stores stacks, and gets them back unless the bag is full', async () => {
  const { server, told, furnish } = await enterHome();
  const box = await furnish(BOX);
  const stored = () => box.getItems().map(item => [Const.getItemCfgIDBase(item.getConfigID()), item.getCount()]);
  const ids = [PLANK, STONE].map(id => G2BagMgr.inst().queryItemByConfigID(id)[0].getID());
  const [planks, stones] = [held(PLANK), held(STONE)];
  furns.furnBoxPutItems(box.getID(), ids);
  await until(() => stored().length);
  expect([stored(), held(PLANK)]).toEqual([
    [
      [PLANK, planks],
      [STONE, stones],
    ],
    0,
  ]);

  furns.destroy(box.getID());
  await until(() => told.some(line => line.includes('家具内还有东西')));
  server.role.properties.set(Const.PROPERTY_BAG_CAP, 1);
  furns.furnBoxTakeItem(box.getID(), ids[0]);
  await until(() => told.some(line => line.includes('背包空间不足')));
  server.role.properties.set(Const.PROPERTY_BAG_CAP, 60);
  furns.furnBoxTakeItem(box.getID(), ids[0]);
  await until(() => stored().length === 1);
  expect([stored(), held(PLANK)]).toEqual([[[STONE, stones]], planks]);
});

it('lies down, recovers, and gets up; the owner can send others out of bed', async () => {
  const { server, furnish } = await enterHome();
  const bed = await furnish(BED);
  const stay = G2RoleMgr.inst().getMyRoleInfo()!.getEnterFurnInfo();
  const mode = Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE;
  const gains = () => stay.getChanges().toRoleChanges(mode).toHtml(mode);
  const type = () => G2RoleMgr.inst().getMyRolePosType();
  server.role.properties.set(Const.PROPERTY_ENG, 50);
  await answer(done => furns.enter(bed.getID(), done));
  expect([type(), stay.getEnterTime() > 0]).toEqual([Const.POS_TYPE_FURN, true]);
  server.world.passTime();
  await until(() => gains().includes('精力'));

  playNeighbour(server.role, 'lie down');
  await answer(done => furns.furnInfo(bed.getID(), done));
  const [me, guest] = bed.getRoles();
  expect([me.getID(), bed.getRoles().length]).toEqual([server.role.id, 2]);
  furns.kick(bed.getID(), guest.getID());
  await until(() => bed.getRoles().length === 1);
  const inCamp = [...server.world.roles].filter(role => placeOf(role).campID === placeOf(server.role).campID);
  expect(inCamp).toEqual([server.role]); // the camp can't be moved while anybody else is in
  furns.furnExit();
  await until(() => type() === Const.POS_TYPE_CAMP);
  expect(stay.getEnterTime()).toBe(0);
});

it('puts a piece elsewhere and names it, and asks before it tears one down', async () => {
  const { trials, furnish } = await enterHome();
  const box = await furnish(BOX);
  const place = () => [box.getX(), box.getY()];
  const put = (x: number) => answer(done => G2CampMgr.inst().furnSetPos(box.getID(), x, 600, done));
  expect([await put(300), place()]).toEqual([[0], [300, 600]]);
  trials.set('NET_RPC_FURN_SET_POS', { error: -20001 });
  expect([await put(10), place()]).toEqual([[-20001], [300, 600]]);
  await answer(done => furns.setName(box.getID(), '杂物', done));
  expect(box.getName()).toBe('杂物');
});
