import { until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterHome } from 'g2/testing/home';
import { expect, it, vi } from 'vitest';
import { carryOut } from '../../../server/programs';
import { runCampGuide } from './campGuide';
import 'g2/view/guide/GuideView';

const { GUIDE_WEAPON_CFG_ID: WEAPON, GUIDE_WORK_TABLE_CFG_ID: TABLE } = G2GuideMgr;

it('asks nobody to do again what was done before the first quest', async () => {
  const { server, furnish } = await enterHome();
  const guides = G2GuideMgr.inst();
  const due = () => {
    guides.startGuide(G2GuideMgr.GUIDE_ID_2_BACK_HOME);
    runCampGuide();
    return guides.getGuideRunning();
  };
  guides.setGuide(0);
  carryOut(server.role, `BAG_UPDATE:${WEAPON},-1`);
  await until(() => !guides.hasWeapon());
  expect(due()).toBe(G2GuideMgr.GUIDE_ID_3_BUILD_FURN);
  await furnish(TABLE);
  expect(due()).toBe(G2GuideMgr.GUIDE_ID_4_MAKE_WEAPON);
  carryOut(server.role, `BAG_UPDATE:${WEAPON},1`);
  await until(() => guides.hasWeapon());
  expect(due()).toBe(G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON);
  G2EquipMgr.inst().rpcPuton(G2BagMgr.inst().queryItemByConfigID(WEAPON)[0].getID());
  await until(() => !guides.hasWeapon());
  expect(due()).toBe(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A);

  // A guest who has done all that in another camp is led out.
  vi.spyOn(G2RoleMgr.inst().getMyRoleInfo()!, 'getHomeCampID').mockReturnValue('another');
  guides.startGuide(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL);
  for (let step = 1; step < 4; step++) guides.nextStep();
  runCampGuide();
  expect(guides.getGuideRunning()).toBe(G2GuideMgr.GUIDE_ID_9_BACK_NODE);
});
