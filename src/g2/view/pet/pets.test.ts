/*
 * Plays through the pet page and its dialogs with a client and a server in one process. A case
 * changes pets, food, experience or bag on the server, waits until the client's manager or a label
 * shows it, and then taps as a player would. The client's manager is one shared object, so pages
 * are destroyed after each case. `tapOn` stands for a real touch with a time gap where double taps
 * matter, while `event('click')` calls the handlers directly.
 */
import { Dialog, type Sprite, stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { Common } from 'g2/common/Common';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { enterGame, type Game } from 'g2/testing/game';
import { enterHome } from 'g2/testing/home';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import type { RoleChangesItemView_BagUpdateRequire } from 'g2/view/common/RoleChangesRequireItemView';
import { expect, it, onTestFinished, vi } from 'vitest';
import { game, letGo, makePet, petsOf, setFood, takeIn, train } from '../../../../server/pets/pets';
import { carryOut } from '../../../../server/programs';
import { PetEvoDialog } from './PetEvoDialog';
import './PetFeedDialog';
import './PetGrowthDialog';
import './PetChangeNameDialog';
import { PetReleaseConfirmDialog } from './PetReleaseConfirmDialog';
import './PetSkillSelectDialog';
import './PetGooutRewardDialog';
import { PetGooutSelectNodeDialog } from './PetGooutSelectNodeDialog';
import { PetUnlockOutlookTipDialog } from './PetUnlockOutlookTipDialog';
import { PetUpgradeDialog } from './PetUpgradeDialog';
import { TabViewRolePet } from './TabViewRolePet';

const [BOAR, CAT, BOX] = [10, 3, 20];
const [CANVAS, ROPE] = [40006, 40005];
const mgr = G2PetMgr.inst();
/**
 * Gives the kinds in list order, so a change of places shows as a change of text: `1,10,3` is the
 * first pet followed by the boar and the cat.
 */
const ids = () =>
  mgr
    .listMyPets()!
    .map(({ configID }) => configID)
    .join();

function showPage(): TabViewRolePet {
  const page = stage.addChild(new TabViewRolePet());
  // Runs after a failed case as well, so no page is left on the stage to react to the pets of the
  // next case.
  onTestFinished(() => page.destroy());
  return page;
}
/**
 * Adds a boar and a cat to the pet that the player starts with. The page is built only when all
 * three have arrived, so `tab1` in the column is the boar and `tab2` the cat.
 */
async function openPage(): Promise<{ game: Game; page: TabViewRolePet; column: Sprite }> {
  const game = await enterGame();
  carryOut(game.server.role, `CREATE_PET:${BOAR},1,2,1200,900,900;CREATE_PET:${CAT},1,1,600,600,600`);
  await until(() => mgr.countMyPets() === 3);
  const page = showPage();
  return { game, page, column: page.ui_tabBtnListPanel.children[0] };
}

it('tells what a pet is born to, also when the name below the picture is tapped', async () => {
  const { page } = await openPage();
  // The spy replaces the real method, so the case counts the call without opening a dialog.
  const tell = vi.spyOn(mgr, 'showTalnetDialog').mockImplementation(() => {});
  tapOn(page.ui_talentSlotPH.children[0].childByName('ui_name')!);
  expect(tell).toHaveBeenCalledTimes(1);
  tell.mockRestore();
});

it('stays with its pet when the pets change places, and leaves the column alone when they do not', async () => {
  const { game, page, column } = await openPage();
  const { role } = game.server;
  column.childByName('tab2')!.event('click');
  expect([ids(), page.ui_name.text, page.ui_activeStatus.text]).toEqual(['1,10,3', '橘猫', '休息中']);
  page.ui_switchActiveBtn2.event('click');
  await until(() => page.ui_activeStatus.text === '正与你并肩作战');
  // The pet made active trades places with the first one, 1,10,3 becoming 3,10,1. The page must go
  // by the pet and not by the index, or it would now show another pet.
  expect([ids(), page.ui_name.text]).toEqual(['3,10,1', '橘猫']);

  const [slot] = column.children;
  // The server still has the cat third, although the client's list now begins with it.
  const cat = petsOf(role).pets[2];
  setFood(role, cat, 0);
  await until(() => page.ui_food.text === '0');
  expect(page.ui_activeStatus.text).toBe('食槽至少有1点才肯上场');
  // The same object must still be there: a change of food alters no order, so the column may not
  // be rebuilt.
  expect(column.children[0]).toBe(slot);

  letGo(role, petsOf(role).pets);
  await until(() => page.ui_noneView.visible);
  expect([page.ui_free.visible, page.ui_choose.visible]).toEqual([true, false]);
});

it('chooses no other pet after a release: the same taps would free that one, too', async () => {
  const { game, page, column } = await openPage();
  column.childByName('tab1')!.event('click');
  page.ui_releaseBtn.event('click');
  openDialog(PetReleaseConfirmDialog).ui_confirmBtn.event('click');
  await until(() => mgr.countMyPets() === 2);
  // The selection becomes null instead of moving to a neighbour, and the page asks for a choice.
  // The arrival of a new pet further down must not fill it either.
  expect([page.getSelectedPet(), page.ui_hasView.visible, page.ui_choose.visible]).toEqual([null, false, true]);
  takeIn(game.server.role, makePet(game.server.role, { kind: CAT }));
  await until(() => mgr.countMyPets() === 3);
  expect(page.getSelectedPet()).toBeNull();
});

it('leaves a pet its finds when it has come home before the player says that it shall turn back', async () => {
  const { game, page, column } = await openPage();
  column.childByName('tab1')!.event('click');
  const { id } = page.getSelectedPet()!;
  // A start at the present server time puts the pet on its way, so the click below asks for
  // confirmation.
  mgr.setGooutRecord(id, 10001, Common.getEstimateServerTime());
  page.ui_cancelGooutBtn.event('click');
  // A start of 0 puts the end of the trip far in the past, so the pet is back while the question
  // is still open. The yes must then leave the record alone, as it still holds the finds.
  mgr.setGooutRecord(id, 10001, 0);
  openDialog(ConfirmDialog).ui_yesBtn.event('click');
  expect([game.told, mgr.getPetGooutStatus(id)]).toEqual([['先看看它带回了什么'], true]);
});

it('guards a pet at the first of two quick taps, and leaves it guarded at the second', async () => {
  const { game, page } = await openPage();
  const answers = vi.fn();
  // The spy counts the lock requests that come through, which the state of the lock alone would
  // not tell.
  game.trials.set('NET_RPC_PET_SET_LOCK', { change: answers });
  const isGuarded = () => mgr.getActivePet()!.lock;
  tapOn(page.ui_lockBtn);
  await until(isGuarded);
  // Comes 100 ms after the first tap and must be dropped. The tap with a gap of 1000 ms counts
  // again and takes the guard away, so two requests are expected and not three.
  tapOn(page.ui_lockBtn, 100);
  tapOn(page.ui_lockBtn, 1000);
  await until(() => !isGuarded());
  expect(answers).toHaveBeenCalledTimes(2);
});

it('closes all dialogs about a pet that has left', async () => {
  const { server } = await enterGame();
  const pet = mgr.getActivePet()!;
  for (const open of [mgr.showFeedDialog, mgr.showUpgradeDialog, mgr.showGrowthDialog, mgr.showReleaseConfirmDialog]) {
    // The methods were taken off the manager into a list, so `this` has to be given back to them.
    open.call(mgr, pet);
  }
  mgr.showChangeNameDialog(pet.id);
  mgr.showSkillSelectDialog({ pet, slot: 1 });
  mgr.showGooutSelectNodeDialog(pet, null);
  mgr.showGooutRewardDialog('', { petID: pet.id, reward: '' }, null);
  // Four dialogs come from the loop and four from the calls after it. Fewer would mean that one
  // never opened, and the wait for an empty list would then prove too little.
  expect(openDialogs(Dialog).length).toBe(8);
  letGo(server.role, petsOf(server.role).pets);
  await until(() => !openDialogs(Dialog).length);
});

it('warns before experience is lost, and teaches no pet beyond the highest level', async () => {
  const { server, told } = await enterGame();
  const pet = mgr.getActivePet()!;
  const { PetExps } = game();
  const all = PetExps.reduce((sum, exp) => sum + exp, 0);
  // Leaves the pet 150 points short of the sum of all levels. Items give 100 each, so two of the
  // five are enough: the first leaves 50 to go, and the second wastes 50.
  train(server.role, petsOf(server.role).pets[0], all - 150);
  carryOut(server.role, `BAG_UPDATE:${game().PetExpItemLo},5`);
  await until(() => pet.lv === PetExps.length);
  mgr.showUpgradeDialog(pet);
  const dialog = openDialog(PetUpgradeDialog);
  await until(() => dialog.ui_split.max === 2); // the last one may go beyond

  dialog.ui_useBtn.event('click');
  await until(() => dialog.ui_expCount.text === `${PetExps.at(-1)! - 50}/${PetExps.at(-1)}`);
  await until(() => dialog.ui_split.max === 1);
  // Only this use goes beyond the end, so only here is a question put before the item is spent.
  dialog.ui_useBtn.event('click');
  const question = openDialog(ConfirmDialog);
  expect(question.ui_content.innerHTML).toBe('再有50点经验就到最高等级。<br/>鱼骨零食×1会给100点，多出来的就浪费了。');
  question.ui_yesBtn.event('click');
  await until(() => dialog.ui_txtLvMax.visible && dialog.ui_countHide.visible);
  // At the highest level a click is answered with a message, and no further item is offered for
  // use.
  dialog.ui_useBtn.event('click');
  expect(told.at(-1)).toBe('它已经是最高等级了');
});

it('evolves a pet with what lies in the boxes of the camp, and tells of its new look', async () => {
  const { server, furnish } = await enterHome();
  const box = await furnish(BOX);
  train(server.role, petsOf(server.role).pets[0], 2000);
  carryOut(server.role, `BAG_UPDATE:${CANVAS},6,${ROPE},2`);
  await until(() => G2BagMgr.inst().queryItemByConfigID(CANVAS).length);
  // Moves the canvas out of the bag into the box. The cost must still read 6/6, which shows that
  // boxes in the camp count as well.
  G2FurnMgr.inst().furnBoxPutItem(box.getID(), G2BagMgr.inst().queryItemByConfigID(CANVAS)[0].getID());
  await until(() => box.getItems().length);

  const page = showPage();
  page.ui_evoBtn.event('click');
  const dialog = openDialog(PetEvoDialog);
  const costs = () =>
    (dialog.ui_unlockCost.children[0].children as RoleChangesItemView_BagUpdateRequire[]).map(
      cell => cell.ui_count.text,
    );
  await until(() => costs()[0] === '6/6');
  dialog.ui_evoBtn.event('click');
  await until(() => dialog.ui_evoLvLabel.text === '进化等级 1');
  // The payment has to come out of the box too, so afterwards nothing of the canvas is left to pay
  // with.
  await until(() => !G2CampMgr.inst().countPayable(CANVAS));
  expect(openDialog(PetUnlockOutlookTipDialog).userData).toBe(12);
});

it('evolves a pet once for two quick taps, also where no new look is shown in between', async () => {
  const { server } = await enterGame();
  const [dog] = petsOf(server.role).pets;
  // Looks already known bring up no dialog after the evolution, so nothing covers the button
  // between the two taps.
  for (const look of [12, 13]) petsOf(server.role).looks.add(look);
  train(server.role, dog, 2000);
  // The bag holds more than the first step takes, 16 canvas where it asks for 6, so a shortage is
  // not what stops the second tap.
  carryOut(server.role, 'BAG_UPDATE:40006,16,40005,2,40002,20,40016,3,40003,6,40004,3');
  const pet = mgr.getActivePet()!;
  await until(() => pet.lv >= game().PetEvoLvLimit);
  showPage().ui_evoBtn.event('click');
  const { ui_evoBtn } = openDialog(PetEvoDialog);
  tapOn(ui_evoBtn);
  await until(() => pet.evoLV === 1);
  tapOn(ui_evoBtn, 100);
  // The answer to a later request gives a second evolution time to arrive before the level is
  // read.
  await new Promise<void>(done => mgr.petSetLock(pet.id, true, done));
  expect(pet.evoLV).toBe(1);
});

// The pet has no food in either row. The first row therefore also shows that an unknown place is
// reported before the missing food.
it.each([
  ['a place where its owner has not been', 1, '你还没去过那里，它不认路'],
  ['a place, without food for the way', 0, '食槽里的口粮不够它走这一趟'],
])('sends no pet to %s', async (_what, region, reason) => {
  const { server, told } = await enterGame();
  setFood(server.role, petsOf(server.role).pets[0], 0);
  const pet = mgr.getActivePet()!;
  // The dialog judges by the client's copy of the pet, so the empty trough must have arrived
  // before the click.
  await until(() => !pet.food);
  mgr.showGooutSelectNodeDialog(pet, null);
  const dialog = openDialog(PetGooutSelectNodeDialog);
  dialog.ui_tab.selectedIndex = region;
  dialog.ui_gooutBtn.event('click');
  expect(told).toEqual([reason]);
});
