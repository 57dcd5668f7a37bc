import { Dictionary, stage } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { useTables } from 'g2/testing/tables';
import { afterEach, expect, it } from 'vitest';
import { TopBannerView } from './TopBannerView';

afterEach(() => {
  stage.destroyChildren();
  G2CacheMgr.inst().deinit();
});

it('follows the world, each value its own event; what has no row changes nothing', () => {
  const weathers = [
    { ID: 1, Name: '晴', Icon: 'ui/sun.png', Temp: 24 },
    { ID: 7, Name: '雪', Icon: 'ui/snow.png', Temp: -6 },
  ];
  const Time = [
    { ID: 0, Name: '深夜' },
    { ID: 12, Name: '中午' },
  ];
  useTables({ Time, Weather: weathers, Node: [{ ID: 101, Rad: 12, WeatherID: [], WeatherBg: [] }] }, G2DataMgr.inst());
  G2RoleMgr.inst().installMyRolePb({ id: 'r1', addr: `${Const.POS_TYPE_NODE}:101` } as Messages['Role']);
  G2TimeWeatherMgr.inst().installTimePb({ hour: 12, weatherID: 1 });

  const { ui_weatherLabel, ui_tempLabel, ui_weatherIcon, m_hour, ui_rad } = stage.addChild(new TopBannerView());
  const values = () => [ui_weatherLabel.text, ui_tempLabel.text, ui_weatherIcon.skin, m_hour.text, ui_rad.text];
  expect(values()).toEqual(['晴', '24', 'ui/sun.png', '中午', '12']);

  const hub = G2EventMgr.inst();
  const pass = (hour: number, weatherID: number) => {
    Object.assign(G2TimeWeatherMgr.inst().getTimeWeatherInfo()!, { hour, weatherID });
    hub.event(G2EventMgr.EVENT_ID_WEATHER_UPDATE, [0, weatherID]);
    const between = values();
    hub.event(G2EventMgr.EVENT_ID_TIME_UPDATE, [0, hour]);
    return [between, values()];
  };
  const snow = ['雪', '-6', 'ui/snow.png'];
  expect(pass(0, 7)).toEqual([
    [...snow, '中午', '12'],
    [...snow, '深夜', '12'],
  ]);
  expect(pass(99, 99)[1]).toEqual([...snow, '深夜', '12']);

  const camp = new Dictionary<string, unknown>();
  camp.set('posType', Const.POS_TYPE_CAMP);
  G2RoleMgr.inst().updateRoleAddr(camp);
  expect(ui_rad.text).toBe('0');
});
