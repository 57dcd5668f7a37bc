import { Dialog, Sprite, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { tap, tapOn } from 'engine/testing/touch';
import { moveRole } from 'g2/camp/moveRole';
import { Addr } from 'g2/common/Addr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useShippedTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BottomBannerView } from 'g2/view/BottomBannerView';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GuideView } from './GuideView';
import { placePanel } from './placePanel';
import { screens } from './screens';

const [BAG, ROLE] = [1, 2];
let tabs: BottomBannerView;
let view: GuideView;
let selected: number[];

beforeEach(() => {
  useShippedTables();
  selected = [];
  tabs = new BottomBannerView();
  tabs.selectHandler = (tab: number) => selected.push(tab);
  G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_GAME, tabs.pos(0, 1190));
  // Gives the buttons a size, for no pictures are loaded here.
  for (const index of [0, BAG, ROLE, 3, 4])
    tab(index)
      .pos(150 * index, 0)
      .size(149, 137);
  view = new GuideView();
});
afterEach(() => {
  tabs.destroy();
  view.destroy();
});
function show(guide: number, step: number): void {
  view.setUserData([guide, step]);
  G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_GUIDE, view);
  frames();
}
const frames = () => {
  for (let i = 0; i < 6; i++) pass(16);
};
const tab = (index: number) => tabs.childByName(`m_tabBtn${index}`)!;
const hint = () => (view.m_panel.visible ? view.m_hint.innerHTML : null);

it('leaves only what it points at open to taps, and follows it', () => {
  show(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1);
  tapOn(tab(BAG));
  tapOn(tab(ROLE));
  expect(selected).toEqual([ROLE]);
  tabs.select(0, false);
  tabs.x = -150;
  frames();
  tapOn(tab(BAG));
  tapOn(tab(ROLE));
  expect(selected).toEqual([ROLE, ROLE]);
});

it('lets no tap that was meant for what lay there before take a hint away', () => {
  tapOn(tab(BAG));
  pass(1000); // the answer comes late
  show(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 7);
  tapOn(tab(BAG), 0);
  expect(view.displayedInStage).toBe(true);
  tapOn(tab(BAG));
  expect(view.displayedInStage).toBe(false);
});

it('blocks nothing while that is covered or gone, and nobody who insists', () => {
  show(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1);
  const dialog = new Sprite();
  const closed = vi.fn();
  dialog.size(stage.designWidth, stage.designHeight).on('click', null, closed);
  G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_DIALOG, dialog);
  frames();
  expect(hint()).toBe(null);
  tapOn(tab(BAG));
  expect(closed).toHaveBeenCalledTimes(1);
  dialog.destroy();
  frames();
  expect(hint()).not.toBe(null);

  for (let i = 0; i < 4; i++) {
    show(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1); // also not while it goes back and forth
    tapOn(tab(BAG));
    frames();
  }
  expect(selected).toEqual([BAG]);
});

it('shows the way out of a dialog that lies over all it could point at, and blocks nothing there', () => {
  show(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1);
  const [dialog, closeButton, other] = [new Dialog(), new Sprite(), new Sprite()];
  const tapped = vi.fn();
  dialog.size(stage.designWidth, stage.designHeight).addChild(closeButton);
  dialog.addChild(other).pos(100, 700).size(60, 60).on('click', null, tapped);
  closeButton.pos(600, 300).size(60, 60).on('click', dialog, dialog.close);
  closeButton.name = 'ui_closeArea';
  G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_DIALOG, dialog);
  frames();
  const { visible, x, y } = view.childByName('m_clickFrame')!;
  expect([visible, x, y, hint()]).toEqual([true, 600, 300, null]);
  tapOn(other);
  expect(tapped).toHaveBeenCalledTimes(1);
  tapOn(closeButton);
  frames();
  expect(hint()).not.toBe(null);
  dialog.destroy();
});

it('leads back to where the guide goes on, and lets the player do again what follows', () => {
  const steps = G2DataMgr.inst().getGuideSteps(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL)!;
  show(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL, 2);
  expect(hint()).toContain(steps.find(step => step.WayBack)!.Hint);

  const guides = G2GuideMgr.inst();
  guides.startGuide(G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON);
  guides.nextStep();
  frames();
  Object.assign(tab(ROLE), { repeats: false, waiting: 1 }); // like a button that waits for its answer
  tapOn(tab(ROLE));
  expect([selected, guides.getGuideStep()]).toEqual([[], 2]);
  tab(ROLE).waiting = 0;
  pass(1000);
  tapOn(tab(ROLE));
  expect([selected, guides.getGuideStep()]).toEqual([[ROLE], 1]);
  guides.deinit();
});

it('leads nobody back who only waits for an answer or a fight, or who is in another place', () => {
  const dialog = new ConfirmDialog('', '', '', '', null, null);
  dialog.ui_yesBtn.size(60, 60);
  G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_DIALOG, dialog);
  const here = `${Const.POS_TYPE_NODE}:${G2GuideMgr.GUIDE_MOVE_CAMP_NODE_ID}`;
  G2RoleMgr.inst().installMyRolePb({ id: '1', addr: here } as Messages['Role']);
  const battle = G2RoleMgr.inst().getMyRoleInfo()!.getRoleBattleInfo();
  show(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 4);
  const isFramed = (waiting: number) => {
    dialog.ui_yesBtn.waiting = waiting;
    frames();
    return view.childByName('m_clickFrame')!.visible;
  };
  dialog.removeSelf();
  expect(isFramed(1)).toBe(false);
  battle.setBattleStatus(Const.ROLE_BATTLE_STATUS_FIGHTING);
  expect(isFramed(0)).toBe(false);
  battle.setBattleStatus(Const.ROLE_BATTLE_STATUS_IDEL);
  expect(isFramed(0)).toBe(true);
  moveRole([Addr.FIELD_NODE_ID, 101]);
  expect(isFramed(0)).toBe(false);
  dialog.destroy();
});

it('may ask for no more than a tap', () => {
  const done = vi.fn();
  view.setCallback(done);
  tapOn(tab(BAG));
  show(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 7);
  tapOn(tab(BAG), 0); // meant for what was there before
  expect([done.mock.calls.length, view.displayedInStage]).toEqual([0, true]);
  tap(20, 20);
  expect([done.mock.calls.length, view.displayedInStage]).toEqual([1, false]);
});

it('tells once when it no longer holds the player to what it points at', () => {
  const free = vi.fn();
  view.setCallback(free);
  show(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1);
  expect(free).not.toHaveBeenCalled();
  for (let i = 0; i < 3; i++) tapOn(tab(BAG));
  frames();
  expect(free).toHaveBeenCalledTimes(1);
});

it('never covers what it points at', () => {
  const panel = { width: 480, height: 150 };
  for (const [width, height] of [
    [100, 100],
    [700, 60],
    [300, 500],
  ]) {
    for (let x = 0; x <= stage.designWidth - width; x += 50) {
      for (let y = 0; y <= stage.designHeight - height; y += 50) {
        const place = placePanel(panel, { x, y, width, height });
        const isBeside = place.x >= x + width || place.x + panel.width <= x;
        const isAboveOrBelow = place.y >= y + height || place.y + panel.height <= y;
        expect([x, y, isBeside || isAboveOrBelow]).toEqual([x, y, true]);
      }
    }
  }
});

it('knows all screens that the table names', () => {
  const rows = G2DataMgr.inst().getArray('Guides');
  expect(rows.filter(({ View }) => View && !(View in screens))).toEqual([]);
});
