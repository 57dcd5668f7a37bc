import { stage } from 'engine';
import { pass } from 'engine/testing/time';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { G2CacheMgr } from './CacheMgr';
import { Common } from './common/Common';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { InfoMonsterTide } from './info/InfoMonsterTide';
import { G2ScrollMsgMgr } from './ScrollMsgMgr';
import { useShippedTables, useShippedTexts } from './testing/tables';
import { G2ViewMgr } from './ViewMgr';
import { ScrollMsgView } from './view/scroll_msg/ScrollMsgView';

const manager = G2ScrollMsgMgr.inst();
const PLAY = 6000;
const PAUSE = 1000;

beforeEach(() => {
  useShippedTables();
  useShippedTexts();
  manager.init();
});
afterEach(() => {
  manager.deinit();
  G2CacheMgr.inst().deinit();
});

const bar = () =>
  G2ViewMgr.inst()
    .getLayer(G2ViewMgr.LAYER_SCROLL_MSG)
    .children.find(child => child instanceof ScrollMsgView) as ScrollMsgView;
/** The text on show; null between two. */
const shown = () => (bar().m_imgBg.visible ? bar().m_htmlMsg.innerHTML : null);

it('lets one text after the other through the screen; those that come again take turns', () => {
  manager.push('three times', 3, 0);
  manager.push('once', 1, 0);
  manager.push('for ten seconds', 0, 10);
  const seen: unknown[] = [];
  const now = Common.getEstimateServerTime();
  const clock = vi.spyOn(Common, 'getEstimateServerTime');
  for (let i = 0; i < 6; i++) {
    clock.mockReturnValue(now + 7 * i);
    pass(PLAY / 2);
    const { x, width } = bar().m_htmlMsg;
    if (shown()) expect(x).toBeCloseTo((stage.designWidth - width) / 2, 0);
    seen.push(shown());
    pass(PLAY / 2);
    expect(shown()).toBe(null);
    pass(PAUSE);
  }
  clock.mockRestore();
  const [a, b, c] = ['three times', 'once', 'for ten seconds'];
  expect(seen).toEqual([a, b, c, a, a, null]);
});

it('announces what becomes of monster tides and territory battles, and nothing after a logout', () => {
  const tide = new InfoMonsterTide();
  tide.initFromPb({ id: '1', configID: 1, lv: 1, nodeID: 101 } as never);
  const events = G2EventMgr.inst();
  const said = () => {
    const [, text] = [pass(PLAY / 2), shown()];
    pass(PLAY / 2 + PAUSE);
    return text;
  };
  events.event(G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, [tide, Const.REASON_MONSTER_TIDE_TIMEUP]);
  expect(said()).toBe('北郊加油站的尸潮往别处去了。');
  events.event(G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, [101, 0, Const.TBATTLE_STATUS_ENROLL, 0, null]);
  expect(said()).toBe(null);
  events.event(G2EventMgr.EVENT_ID_TBATTLE_END, [101, 'l', '<夜行人>']);
  expect(said()).toBe('北郊加油站的领地战结束了。获胜的是＜夜行人＞。');

  manager.push('still to come', 0, 0);
  manager.deinit();
  G2CacheMgr.inst().deinit();
  manager.init();
  expect(said()).toBe(null);
});
