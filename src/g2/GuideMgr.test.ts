import { until } from 'engine/testing/time';
import { Log } from 'g/common/Log';
import { enterGame } from 'g2/testing/game';
import { beforeEach, expect, it, vi } from 'vitest';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2CacheMgr } from './CacheMgr';
import { G2Config } from './Config';
import { G2DataMgr } from './DataMgr';
import { G2EquipMgr } from './EquipMgr';
import { G2EventMgr } from './EventMgr';
import { G2GuideMgr } from './GuideMgr';
import { G2ViewMgr } from './ViewMgr';
import 'g2/view/guide/GuideView';

const { GUIDE_ID_1_ACCEPT_QUEST: QUEST, GUIDE_ID_8_EQUIP_SKILL: SKILL, GUIDE_ID_17_MOVE_CAMP: CAMP } = G2GuideMgr;
const guides = () => G2GuideMgr.inst();
/** The last finished guide, the running one, its step, and whether it is shown. */
const state = () => {
  const isShown = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_GUIDE).children.length > 0;
  return [guides().getGuide(), guides().getGuideRunning(), guides().getGuideStep(), isShown];
};

let errors: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  errors = vi.spyOn(Log, 'error').mockImplementation(() => {});
});

it('goes on step by step, records what is over, and ends', async () => {
  await enterGame();
  guides().setGuide(0);
  guides().startGuide(QUEST);
  guides().nextStep();
  expect(state()).toEqual([0, QUEST, 2, true]);
  guides().startGuide(SKILL);
  const steps = [guides().nextStep(), guides().nextStep(), guides().nextStep()];
  expect([steps, state()]).toEqual([
    [false, false, false],
    [SKILL, SKILL, 4, true],
  ]);

  guides().hideGuide();
  expect(state()).toEqual([SKILL, SKILL, 4, false]);
  guides().startGuide(CAMP);
  while (!guides().nextStep());
  expect(state()).toEqual([CAMP, null, null, false]);

  expect(errors).not.toHaveBeenCalled();
  guides().startGuide(99);
  expect([guides().nextStep(), state(), errors.mock.calls.length]).toEqual([false, [CAMP, null, null, false], 3]);
});

it('hears from the server how far the role is, and asks nobody while it is switched off or no role plays', async () => {
  const { server } = await enterGame();
  const heard: unknown[] = [];
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_GUIDE_UPDATE, null, (...numbers) => heard.push(numbers));
  server.push('NET_PUSH_GUIDE_UPDATE', { oldGuide: 17, newGuide: 3 });
  await until(() => heard.length);
  expect([heard, guides().getGuide()]).toEqual([[[17, 3]], 3]);

  const hook = vi.fn();
  guides().run(hook);
  expect(hook.mock.calls).toEqual([[guides(), 3, null, null]]);
  G2Config.CONFIG_ENABLE_GUIDE = false;
  guides().run(hook);
  G2Config.CONFIG_ENABLE_GUIDE = true;
  G2CacheMgr.inst().deinit();
  guides().run(hook);
  expect(hook).toHaveBeenCalledTimes(1);
});

it('follows the first weapon when that is lost, found again, or put on elsewhere', async () => {
  const { server } = await enterGame();
  const { GUIDE_ID_4_MAKE_WEAPON: MAKE, GUIDE_ID_5_FETCH_WEAPON: FETCH } = G2GuideMgr;
  const { GUIDE_ID_6_EQUIP_WEAPON: WEAR, GUIDE_ID_7_EQUIP_SKILL_A: NEXT } = G2GuideMgr;
  const WEAPON = G2GuideMgr.GUIDE_WEAPON_CFG_ID;
  const running = () => [guides().getGuideRunning(), guides().getGuideStep()];
  guides().startGuide(WEAR);
  carryOut(server.role, `BAG_UPDATE:${WEAPON},-1`);
  await until(() => !guides().hasWeapon());
  expect(running()).toEqual([MAKE, 5]);

  guides().startGuide(FETCH);
  const isOrdered = async (newGuide: number) => {
    server.push('NET_PUSH_GUIDE_UPDATE', { oldGuide: 0, newGuide });
    await until(() => guides().getGuide() === newGuide);
    return guides().getGuideRunning() === FETCH;
  };
  expect([await isOrdered(MAKE), await isOrdered(MAKE - 1)]).toEqual([true, false]);

  carryOut(server.role, `BAG_UPDATE:${WEAPON},1`);
  await until(() => guides().hasWeapon());
  expect(running()).toEqual([WEAR, 1]);
  G2EquipMgr.inst().rpcPuton(G2BagMgr.inst().queryItemByConfigID(WEAPON)[0].getID());
  await until(() => !guides().hasWeapon());
  expect(running()).toEqual([NEXT, 1]);
});

it('has the steps that screens wait for', async () => {
  await enterGame();
  const counts = Array.from({ length: CAMP }, (_, i) => G2DataMgr.inst().getGuideMaxStep(i + 1));
  // The others end when the next one begins, and may hold ways back behind their last step.
  const ended = { 7: 1, 12: 6, 15: 4, 16: 5, 17: 7 };
  for (const [guide, steps] of Object.entries(ended))
    expect([guide, counts[Number(guide) - 1]]).toEqual([guide, steps]);
  const least = [4, 1, 4, 6, 2, 3, 1, 4, 1, 4, 1, 6, 4, 4, 4, 5, 7];
  expect(counts.map((count, i) => count >= least[i])).toEqual(least.map(() => true));
});
