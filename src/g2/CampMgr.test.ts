import { Dialog } from 'engine';
import { until } from 'engine/testing/time';
import { expect, it, onTestFinished, vi } from 'vitest';
import { campsAt } from '../../server/camp/camps';
import { playNeighbour, settleNeighbours } from '../../server/camp/neighbours';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2CampMgr } from './CampMgr';
import { Addr } from './common/Addr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2FurnMgr } from './FurnMgr';
import { InfoRoleProgram } from './info/InfoRoleProgram';
import { G2MsgMgr } from './MsgMgr';
import { G2RoleMgr } from './RoleMgr';
import { enterGame } from './testing/game';
import { answer, enterHome, planFor } from './testing/home';
import { G2ViewMgr } from './ViewMgr';
import './view/common/CostConfirmDialog';

const camps = G2CampMgr.inst();
const addr = () => G2RoleMgr.inst().getMyRoleAddr()!;
const held = (configID: number) => G2BagMgr.inst().countItemByConfigID(configID);

/** A place where everybody may settle. */
const NODE = 103;
const [HUT, ROOF] = [1, 2];
const PLANK = 40001;
const BOX = 20;

it('leaves home and comes in again; a push drives it out', async () => {
  const { server } = await enterHome();
  const home = addr().getCampID();
  expect([camps.curCampNodeInfo()?.name, addr().getPosType()]).toEqual(['帐篷', Const.POS_TYPE_CAMP]);
  await answer(done => camps.campExit(done));
  expect(addr().toString()).toBe(`${Const.POS_TYPE_NODE}:101`);
  const [own] = await answer(done => camps.listOwn(done));
  camps.enterCamp(own[0].getCampID());
  await answer(done => G2EventMgr.inst().once(G2EventMgr.EVENT_ID_CAMP_ENTERED, null, done));
  expect([addr().getCampID(), addr().getPosType()]).toEqual([home, Const.POS_TYPE_CAMP]);

  const say = vi.spyOn(G2MsgMgr.inst(), 'pushSystemMsg');
  onTestFinished(() => say.mockRestore());
  const dialog = new Dialog();
  G2ViewMgr.inst().showDialog(dialog);
  playNeighbour(server.role, 'drive out');
  await until(() => say.mock.calls.length);
  expect(dialog.parent).toBeNull();
  server.push('NET_PUSH_FURN_EXIT', {}); // late: it has left more than the bed
  await answer(done => camps.listOwn(done));
  expect([addr().getPosType(), addr().getCampID(), addr().getVal(Addr.FIELD_FURN_ID)]).toEqual([
    Const.POS_TYPE_NODE,
    '',
    '',
  ]);
});

it('forgets the room that it has left when the next one cannot be loaded', async () => {
  const { trials, told } = await enterHome();
  trials.set('NET_RPC_CAMP_LOAD_NODE', { error: -20001 });
  camps.enterCamp(addr().getCampID());
  await answer(done => G2EventMgr.inst().once(G2EventMgr.EVENT_ID_CAMP_ENTERED, null, done));
  expect([camps.curCampNodeInfo(), told.length]).toEqual([null, 1]);
});

it('founds one camp at a place', async () => {
  const { server, told } = await enterGame();
  server.role.addr = `${Const.POS_TYPE_NODE}:${NODE}`;
  carryOut(server.role, 'BAG_UPDATE:40005,2');
  const planks = held(PLANK);
  const [camp] = await answer(done => camps.createCamp(HUT, done));
  expect([camp.nodes.length, held(PLANK), told.includes('创建营地成功')]).toEqual([1, planks - 20, false]);
  server.push('NET_RPC_CAMP_CREATE', { camp }); // without a request
  await until(() => told.includes('创建营地成功'));
  camps.createCamp(ROOF);
  await until(() => told.includes('这里的营地已达到上限'));
});

it('builds a room, improves, names and shares it, moves it around and takes it down', async () => {
  const { server, told } = await enterGame();
  server.role.addr = `${Const.POS_TYPE_NODE}:${NODE}`;
  carryOut(server.role, 'BAG_UPDATE:40001,100;BAG_UPDATE:40002,100;BAG_UPDATE:40005,9;KNOWLEDGE_INC_EXP:1,5000');
  const [{ campID, nodes }] = await answer(done => camps.createCamp(HUT, done));
  const hall = nodes[0].id;
  camps.enterCamp(campID);
  await until(() => camps.curCampNodeInfo());

  const cost = (kind: number, lv: number) => G2DataMgr.inst().campNodeLv(kind, lv)!.Cost!;
  const build = async (x: number, y: number, dearer: string) => {
    const plan = await planFor(dearer);
    const [room] = await answer(done => camps.createCampNode(campID, x, y, HUT, plan, done));
    return room.getID();
  };
  // 20 % more for each cell on the way
  const shed = await build(1, 0, 'BAG_UPDATE:40001,-24;BAG_UPDATE:40002,-36;BAG_UPDATE:40005,-2');
  camps.createCampNode(campID, 1, 1, ROOF, await planFor(''));
  await until(() => told.pop()?.includes('上方还有房间'));
  const attic = await build(1, 1, 'BAG_UPDATE:40001,-28;BAG_UPDATE:40002,-42;BAG_UPDATE:40005,-2');
  expect(campsAt(server.world, NODE)[0].rooms.map(({ name }) => name)).toEqual(['木屋', '木屋2', '木屋3']);
  const [cells] = await answer(done => camps.campMoveNode(attic, { x: 1, y: 0 }, done));
  expect([cells.get(attic), cells.get(shed)]).toEqual([
    { x: 1, y: 0 },
    { x: 1, y: 1 },
  ]);
  camps.removeNode(attic, null);
  await until(() => told.pop()?.includes('断开'));
  await answer(done => camps.removeNode(shed, '', done));

  const upgrade = await planFor(cost(HUT, 2));
  await answer(done => camps.upgradeCampNode(hall, upgrade, done));
  await answer(done => camps.setNodeName('小屋', done));
  await answer(done => camps.campNodeSetAuth(Const.CAMP_AUTH_LOW, true, done));
  const { name, leagueAuth, leagueEntry } = camps.curCampNodeInfo()!;
  expect([camps.curCampNodeInfo()!.getLv(), name, leagueAuth, leagueEntry]).toEqual([2, '小屋', 1, true]);
  camps.enterCampNode(attic);
  await until(() => camps.curCampNodeInfo()!.getID() === attic);
});

it('is the guest of neighbours who let it in, and builds nothing there', async () => {
  const { server, told } = await enterGame();
  server.role.addr = `${Const.POS_TYPE_NODE}:${NODE}`;
  settleNeighbours(server.world, NODE);
  const [open, , closed] = campsAt(server.world, NODE);
  camps.enterCamp(closed.id);
  await until(() => told.pop() === '你没有权限进行该操作');
  camps.enterCamp(open.id);
  await until(() => camps.curCampNodeInfo());
  camps.enterCampNode(open.rooms[1].id); // the roof: planters stand nowhere else
  await until(() => camps.curCampNodeInfo()!.getID() === open.rooms[1].id);
  const planter = camps
    .curCampNodeInfo()!
    .getFurnList()
    .find(furn => furn.plants.keys.length)!;
  expect(planter.getHarvetPlants(open.owner.id)).toEqual([0]);
  const refused = () => until(() => told.pop() === '你没有权限进行该操作');
  G2FurnMgr.inst().destroy(planter.getID());
  await refused();
  const shift = (done?: () => void) => camps.furnSetPos(planter.getID(), 300, 500, done);
  shift();
  await refused();
  open.rooms[1].leagueAuth = Const.CAMP_AUTH_HIGH; // the owner lets the role live there
  await answer(shift);
  expect(planter.getX()).toBe(300);
});

it('pays from the bag first, then from boxes, and asks before it opens one', async () => {
  const { furnish } = await enterHome();
  const box = await furnish(BOX);
  const ask = vi.spyOn(G2ViewMgr.inst(), 'showDialog').mockReturnValue();
  const say = vi.spyOn(G2ViewMgr.inst(), 'showInfoDialog').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  const [planks] = G2BagMgr.inst().queryItemByConfigID(PLANK);
  await answer(done => G2BagMgr.inst().splitItem(planks.getID(), 5, done));
  G2FurnMgr.inst().furnBoxPutItem(box.getID(), planks.getID());
  await until(() => box.getItems().length);
  await planFor('');

  const stock = () => [held(PLANK), camps.getCISSInfo()!.countByItemCfgID(PLANK)];
  expect(stock()).toEqual([5, 55]);
  const pay = vi.fn();
  const costs = (count: number) => camps.cissCostProcess(new InfoRoleProgram(`BAG_UPDATE:${PLANK},${-count}`), 1, pay);
  const done = [5, 8, 61].map(count => {
    costs(count);
    return [pay.mock.calls.length, ask.mock.calls.length, say.mock.calls.length];
  });
  expect(done).toEqual([
    [1, 0, 0],
    [1, 1, 0],
    [1, 1, 1],
  ]);
  expect(say.mock.calls[0][1]).toContain('(1)');
  camps.setCissIgnoreConfirm(true);
  await until(() => G2RoleMgr.inst().getMyRoleInfo()!.cissIgnoreConfimTime);
  costs(8);
  expect(pay.mock.calls.length).toBe(2);

  const plan = await planFor('BAG_UPDATE:40001,-6;BAG_UPDATE:40002,-8');
  await answer(done => G2FurnMgr.inst().createFurn(10, plan, done));
  await planFor('');
  expect(stock()).toEqual([0, 54]);
});
