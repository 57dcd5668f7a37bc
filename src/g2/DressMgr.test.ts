import { Dictionary } from 'engine';
import { until } from 'engine/testing/time';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { expect, it, vi } from 'vitest';
import { dress } from '../../server/areas/dress';
import { carryOut } from '../../server/programs';
import { G2DressMgr } from './DressMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2RoleTalentMgr } from './RoleTalentMgr';
import { G2WalletMgr } from './WalletMgr';

const [CAP, BAND, COAT] = [10010, 10020, 50020];
const { EQUIP_SLOT_HELMET: HEAD, EQUIP_SLOT_COAT: BODY, SLOT_DISPLAY_HIDE: HIDE } = Const;
const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
const choice = (...pairs: [slot: number, dress: number][]) => {
  const chosen = new Dictionary<number, number>();
  for (const [slot, id] of pairs) chosen.set(slot, id);
  return chosen;
};

it('wears what is unlocked, by caps or as a reward, and nothing else', async () => {
  const { server, told } = await enterGame();
  const mgr = G2DressMgr.inst();
  const before = caps();
  await answer(done => mgr.unlock(CAP, done));
  expect([mgr.getLockStatus(CAP), caps()]).toEqual([Const.DRESS_UNLOCKED, before - 60]);
  const refused = async (ask: () => void) => {
    const count = told.length;
    ask();
    await until(() => told.length > count);
  };
  await refused(() => mgr.unlock(COAT)); // not for sale
  carryOut(server.role, `DRESS_UNLOCK:${COAT}`);
  await until(() => mgr.getLockStatus(COAT) === Const.DRESS_UNLOCKED);

  await answer(done => mgr.puton(choice([HEAD, CAP], [BODY, HIDE]), done));
  await refused(() => mgr.puton(choice([BODY, COAT], [HEAD, BAND]))); // one of them is locked
  await refused(() => mgr.puton(choice([HEAD, COAT])));
  expect([HEAD, BODY].map(slot => mgr.getEquipedDress(slot))).toEqual([CAP, HIDE]);
  expect(dress.roleInfo!(server.role).dress).toEqual({
    dressStatus: [CAP, Const.DRESS_UNLOCKED, COAT, Const.DRESS_UNLOCKED],
    dressEquips: [HEAD, CAP, BODY, HIDE],
  });
});

it('sells each talent once, however often it is tapped', async () => {
  const { told } = await enterGame();
  const health = () => G2PropertyMgr.inst().getProperty(Const.PROPERTY_MAX_HP);
  const [before, old] = [caps(), health()];
  const heard = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ROLE_TALENT_ACTIVE, null, heard);
  G2RoleTalentMgr.inst().active(1);
  await answer(done => G2RoleTalentMgr.inst().active(1, done));
  expect([caps(), health(), told]).toEqual([before - 120, old + 40, ['瓶盖 - 120']]);
  expect(heard).toHaveBeenCalledWith(1);
  expect(G2RoleMgr.inst().getMyRoleInfo()!.roleTalents.array()).toEqual([1]);
});
