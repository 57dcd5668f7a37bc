import { stage } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Common } from 'g2/common/Common';
import { RedSpotView } from 'g2/view/red_spot/RedSpotView';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { registerRedSpots } from './game/redSpots';
import { LocalStorageMgr } from './localstorage/LocalStorageMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';

const spots = G2RedSpotMgr.inst();
const { RED_SPOT_FRIEND_REQUEST: request, RED_SPOT_TEAM_APPLY: apply, RED_SPOT_SKILL: skill } = Const;

beforeEach(() => {
  localStorage.clear();
  LocalStorageMgr.inst().init();
  enter('r1');
});
afterEach(() => {
  stage.destroyChildren();
  spots.deinit();
  vi.restoreAllMocks();
});

function enter(id: string): void {
  G2RoleMgr.inst().installMyRolePb({ id } as Messages['Role']);
}
function watch(ids: string | string[]): RedSpotView {
  const view = new RedSpotView();
  view.setUserData(ids);
  return stage.addChild(view);
}
/** The look of a dot: "" is hidden, "*" the plain dot. */
const look = (view: RedSpotView) => {
  if (!view.visible) return '';
  return view.m_imgRedSpotWithNum.visible ? view.m_labelNum.text : view.m_imgRedSpot.visible && '*';
};

it('compares news and looks by the clock of the server, whatever the device says', () => {
  vi.spyOn(Base, 'getTimestampMS').mockReturnValue(5_000_000_000);
  Common.syncServerTime(1_000_500);
  registerRedSpots();
  const view = watch([apply, request]);
  const ask = (time: number) => {
    G2RoleMgr.inst().getMyRoleInfo()!.latestFriendRequestTime = time;
    spots.update(request);
    return look(view);
  };
  expect([look(view), ask(1000)]).toEqual(['', '*']);
  spots.setRead(request);
  expect([look(view), ask(1000), ask(1001)]).toEqual(['', '', '*']);

  // The next run knows it, another role on the device does not.
  LocalStorageMgr.inst().init();
  expect(spots.getLatestReadTime(request)).toBe(1000);
  enter('r2');
  expect(spots.getLatestReadTime(request)).toBe(0);
});

it('a hidden dot comes back with the next change, not by reading', () => {
  let show = true;
  spots.initRedSpot(skill, () => ({ show, num: 3 }));
  const [one, several] = [watch(skill), watch([apply, skill])];
  const looks = () => [look(one), look(several)];
  expect(looks()).toEqual(['3', '*']);
  spots.forceHide(skill);
  expect(looks()).toEqual(['', '']);
  spots.setRead(skill);
  expect(looks()).toEqual(['', '']);
  spots.update(skill);
  expect(looks()).toEqual(['3', '*']);
  show = false;
  spots.update(skill);
  expect(looks()).toEqual(['', '']);
  // Off stage it hears nothing, and is current when it comes back.
  one.removeSelf();
  show = true;
  spots.update(skill);
  expect(looks()).toEqual(['', '*']);
  stage.addChild(one);
  expect(looks()).toEqual(['3', '*']);
  spots.clearRedSpot(skill);
  expect(looks()).toEqual(['', '']);
});
