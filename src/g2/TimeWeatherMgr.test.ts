import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { useShippedMessages } from 'g2/testing/tables';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { PROTO_FILE } from './define/commands';
import { G2EventMgr } from './EventMgr';
import { G2NetMgr } from './NetMgr';
import { G2TimeWeatherMgr } from './TimeWeatherMgr';
import { useTables } from './testing/tables';

const world = G2TimeWeatherMgr.inst();
const hub = G2EventMgr.inst();
let told: unknown[];

beforeEach(() => {
  useShippedMessages();
  useTables(
    {
      Time: [
        { ID: 0, IsDeepNight: true },
        { ID: 6, IsDeepNight: false },
      ],
    },
    G2DataMgr.inst(),
  );
  told = [];
  // Logs the state that a listener of each event finds.
  const tell = (name: string) => (oldValue: number, newValue: number) => {
    const { hour, weatherID } = world.getTimeWeatherInfo()!;
    told.push([name, oldValue, newValue, { hour, weatherID }]);
  };
  hub.on(G2EventMgr.EVENT_ID_TIME_UPDATE, null, tell('time'));
  hub.on(G2EventMgr.EVENT_ID_WEATHER_UPDATE, null, tell('weather'));
  world.init();
});
afterEach(() => {
  world.deinit();
  G2CacheMgr.inst().deinit();
  hub.offAll();
});

function push(message: object): unknown[] {
  told = [];
  const command = G2NetMgr.NET_PUSH_TIME;
  const body = GProtobuf.encode(PROTO_FILE, 'game.NetPack_Time_PUSH', message);
  hub.netDataEvent(G2NetMgr.SOCKETID_GATE, command, new Pack(command, body, 0));
  return told;
}

it('takes what a push carries, 0 included, before it tells anybody', () => {
  expect([push({ hour: 5 }), world.getCurrentWeather(), world.isDeepNight()]).toEqual([[], 0, false]);
  world.installTimePb({ hour: 6, weatherID: 2 });
  expect(world.isDeepNight()).toBe(false);

  const now = { hour: 0, weatherID: 3 };
  expect(push(now)).toEqual([
    ['time', 6, 0, now],
    ['weather', 2, 3, now],
  ]);
  expect(world.isDeepNight()).toBe(true);
  expect(push({ hour: 0 })).toEqual([['time', 0, 0, now]]);
  expect(push({ weatherID: 1 })).toEqual([['weather', 3, 1, { hour: 0, weatherID: 1 }]]);
});
