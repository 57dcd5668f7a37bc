import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { enterGame, type Game } from 'g2/testing/game';
import { beforeEach, expect, it } from 'vitest';
import { carryOut } from '../../../../server/programs';
import type { DressIconView } from './DressIconView';
import { DressUnlockDialog } from './DressUnlockDialog';
import { RoleDressDialog } from './RoleDressDialog';

const { EQUIP_SLOT_HELMET: HEAD, EQUIP_SLOT_COAT: BODY, SLOT_DISPLAY_EQUIP: GEAR, SLOT_DISPLAY_HIDE: HIDE } = Const;
const [HAT, STRAW_HAT, LEATHER, WHITE, LONG_COAT] = [10010, 10050, 50010, 50020, 50040];
const mgr = () => G2DressMgr.inst();

let game: Game;
beforeEach(async () => {
  game = await enterGame();
});

const icons = (dialog: RoleDressDialog) => dialog.ui_dressListView.children as DressIconView[];
const chosen = (dialog: RoleDressDialog) =>
  icons(dialog)
    .find(icon => icon.ui_select.visible)!
    .getUserData()!.dressID;
const tap = (dialog: RoleDressDialog, dressID: number) =>
  icons(dialog)
    .find(icon => icon.getUserData()!.dressID === dressID)!
    .event('click');

it('tries on what is tapped or previewed, and saves the choices alone', async () => {
  carryOut(game.server.role, `DRESS_UNLOCK:${HAT};DRESS_UNLOCK:${LEATHER}`);
  await until(() => mgr().getLockStatus(LEATHER) === Const.DRESS_UNLOCKED);
  const dialog = stage.addChild(new RoleDressDialog());
  const shown = () => {
    const outlook = dialog.m_outlookView.getUserData()!;
    return [HEAD, BODY].map(slot => outlook.getDressID(slot));
  };
  expect([chosen(dialog), shown()]).toEqual([GEAR, [GEAR, GEAR]]);

  tap(dialog, HAT);
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_DRESS_PREVIEW, WHITE);
  expect([chosen(dialog), shown()]).toEqual([HAT, [HAT, WHITE]]);
  dialog.onSaveBtnClick();
  await until(() => game.told.length && mgr().getEquipedDress(HEAD) === HAT);
  expect([mgr().getEquipedDress(BODY), shown()]).toEqual([GEAR, [HAT, WHITE]]);

  dialog.ui_slotTab.selectedIndex = 2;
  expect(chosen(dialog)).toBe(WHITE);
  tap(dialog, LEATHER);
  tap(dialog, HIDE);
  dialog.onSaveBtnClick();
  await until(() => mgr().getEquipedDress(BODY) === HIDE);
});

it('takes the lock off a dress as soon as it is unlocked, and off no other', async () => {
  const dialog = stage.addChild(new RoleDressDialog());
  const locked = () => icons(dialog).flatMap(icon => (icon.ui_lock.visible ? [icon.getUserData()!.dressID] : []));
  const before = locked();
  expect(before).toContain(STRAW_HAT);
  mgr().unlock(STRAW_HAT);
  await until(() => !locked().includes(STRAW_HAT));
  expect(locked()).toEqual(before.filter(id => id !== STRAW_HAT));
});

it.each([
  ['caps', LEATHER, 'ui_unlockByCap', true],
  ['things', LONG_COAT, 'ui_unlockByCost', true],
  ['a deed', WHITE, 'ui_unlockByCustom', false],
] as const)('offers a dress for %s', (_, dressID, condition, isForSale) => {
  const dialog = new DressUnlockDialog();
  dialog.setUserData(dressID);
  const all = ['ui_unlockByCap', 'ui_unlockByCost', 'ui_unlockByTotalRecharge', 'ui_unlockByCustom'] as const;
  expect(all.filter(name => dialog[name].visible)).toEqual([condition]);
  expect(dialog.ui_unlockBtn.visible).toBe(isForSale);
});
