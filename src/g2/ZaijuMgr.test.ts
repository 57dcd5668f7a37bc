import { until } from 'engine/testing/time';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { expect, it } from 'vitest';
import { vehicles } from '../../server/areas/vehicles';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { Const } from './define/Const';
import { G2NodeMgr } from './NodeMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2WorldMgr } from './WorldMgr';
import { G2ZaijuMgr } from './ZaijuMgr';

const [SCOOTER, PETROL] = [1, 40009];
const [STATION, SCHOOL] = [101, 102];

it('saves energy on the way for as long as there is fuel', async () => {
  const { server, told } = await enterGame();
  const [mgr, properties] = [G2ZaijuMgr.inst(), G2PropertyMgr.inst()];
  const owned = mgr.getRoleZaijusInfo()!;
  const saved = () => properties.getProperty(Const.PROPERTY_MOV_ENG_DE);
  mgr.select(SCOOTER);
  await until(() => told.length);
  await answer(done => mgr.unlock(SCOOTER, done));
  await answer(done => mgr.select(SCOOTER, done));
  expect([owned.selected, owned.getZaiju(SCOOTER)?.value, saved()]).toEqual([SCOOTER, 0, 0]);

  carryOut(server.role, `BAG_UPDATE:${PETROL},5`);
  await until(() => G2BagMgr.inst().countItemByConfigID(PETROL) === 5);
  const [petrol] = G2BagMgr.inst().queryItemByConfigID(PETROL);
  await answer(done => mgr.fillValue(SCOOTER, petrol.getID(), 1, done));
  expect([owned.getZaiju(SCOOTER)!.value, petrol.getCount(), saved()]).toEqual([20, 4, 4000]);

  G2WorldMgr.inst().initWorldGraphics();
  const [energy, { engCost }] = [
    properties.getProperty(Const.PROPERTY_ENG),
    G2WorldMgr.inst().checkPath([STATION, SCHOOL]),
  ];
  G2NodeMgr.inst().reqGotoNode([STATION, SCHOOL]);
  await until(() => owned.getZaiju(SCOOTER)!.value < 20);
  expect(owned.getZaiju(SCOOTER)!.value).toBe(20 - engCost);
  expect(properties.getProperty(Const.PROPERTY_ENG)).toBe(energy - properties.applyMoveEngDe(engCost));
  expect(vehicles.roleInfo!(server.role).zaijus).toEqual({
    unlocks: [{ configID: SCOOTER, value: 20 - engCost }],
    selected: SCOOTER,
  });
});
