import { Dictionary, Sprite, stage } from 'engine';
import { until } from 'engine/testing/time';
import { afterEach, expect, it } from 'vitest';
import { Addr } from './common/Addr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import type { IRoleEffect } from './info/IRoleEffect';
import { G2RoleBuffMgr } from './RoleBuffMgr';
import { G2RoleMgr } from './RoleMgr';
import { enterGame } from './testing/game';
import { useTables } from './testing/tables';

const hub = G2EventMgr.inst();
const effects = G2RoleBuffMgr.inst();

afterEach(() => stage.destroyChildren());

/** Logs events of effects: "+" when one begins, "~" when it changes, "-" when it ends; and their number then. */
function listen(): string[] {
  const heard: string[] = [];
  const tell = (sign: string) => (effect: IRoleEffect) =>
    heard.push(`${sign}${effect.getName()} ${effects.listEffects().length}`);
  const listener = stage.addChild(new Sprite());
  listener.listen(hub, G2EventMgr.EVENT_ID_ROLE_EFFECT_ADD, tell('+'));
  listener.listen(hub, G2EventMgr.EVENT_ID_ROLE_EFFECT_UPDATE, tell('~'));
  listener.listen(hub, G2EventMgr.EVENT_ID_ROLE_EFFECT_DELETE, tell('-'));
  listener.listen(hub, G2EventMgr.EVENT_ID_ROLE_BUFF_CHANGED, () => heard.push('.'));
  return heard;
}

it('applies a whole push of the server before it tells of the changes', async () => {
  const { server } = await enterGame();
  const heard = listen();
  const [FED, RESTED, BLEEDING, COLD] = [1, 2, 3, 4];
  const buff = (configID: number, lastTime = 0) => ({ configID, createTime: 100, lastTime });
  const push = async (message: object) => {
    server.push('NET_PUSH_ROLEBUFF_UPDATE', message);
    await until(() => heard.at(-1) === '.');
    return heard.splice(0).join();
  };

  expect(await push({ addList: [buff(FED), buff(BLEEDING)], updateList: [buff(COLD)] })).toBe('+吃饱了 2,+出血 2,.');
  const fed = effects.getInfo()!.getBuff(FED);
  expect(effects.hasCriticalBuff()).toBe(true);

  const change = { addList: [buff(RESTED)], updateList: [buff(FED, 60)], deleteList: [RESTED, BLEEDING, COLD] };
  expect(await push(change)).toBe('+有精神 1,~吃饱了 1,-有精神 1,-出血 1,.');
  expect([effects.getInfo()!.getBuff(FED) === fed, effects.hasCriticalBuff()]).toEqual([true, false]);
  expect(effects.report()).toBe('[0] 吃饱了(1) 创建时间:100 持续时间:60 剩余时间:0');
  expect(await push({})).toBe('.');
});

it('has the role suffer by as much as a place radiates above its resistance', async () => {
  await enterGame();
  const [WEAK, SAME, STRONG] = [8, 80, 10];
  const Node = [WEAK, SAME, STRONG].map(ID => ({ ID, Rad: ID === SAME ? 8 : ID, WeatherID: [], WeatherBg: [] }));
  useTables({ Node }, G2DataMgr.inst());
  const go = (nodeID: number, posType = Const.POS_TYPE_NODE) => {
    const place = new Dictionary<string, unknown>();
    place.set(Addr.FIELD_POS_TYPE, posType);
    place.set(Addr.FIELD_NODE_ID, nodeID);
    G2RoleMgr.inst().updateRoleAddr(place);
  };
  const resist = (newValue: number) => {
    G2RoleMgr.inst().getMyRoleInfo()!.setProperty(Const.PROPERTY_RAD_RES, newValue);
    const changes = new Dictionary<number, { oldValue: number; newValue: number }>();
    changes.set(Const.PROPERTY_RAD_RES, { oldValue: 0, newValue });
    hub.event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, 0, false]);
  };
  go(WEAK);
  resist(5);
  const heard = listen();
  const steps: [step: () => void, heard: string][] = [
    [() => go(SAME), ''],
    [() => resist(5), ''],
    [() => go(STRONG), '~受到辐射(5) 1'],
    [() => go(STRONG, Const.POS_TYPE_CAMP), '-受到辐射(5) 0'],
    [() => go(STRONG), '+受到辐射(5) 1'],
    [() => resist(10), '-受到辐射(5) 0'],
  ];
  for (const [step, expected] of steps) {
    step();
    expect(heard.splice(0).join()).toBe(expected);
  }
});
