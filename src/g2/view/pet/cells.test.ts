/*
 * Tests three pet views against a server whose functions the cases call directly. Each case enters
 * a game or a home, changes pets on the server's side, and waits with `until` for the change to
 * reach the client, because the views read the shared `G2PetMgr` and not the server. Only then
 * does it tap, click or read labels. A list index taken before that wait could point to a pet that
 * is not there yet.
 */
import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { Const } from 'g2/define/Const';
import { G2PetMgr } from 'g2/PetMgr';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { answer, enterHome } from 'g2/testing/home';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { FurnFuncPetContainerView } from 'g2/view/furn/FurnFuncPetContainerView';
import { expect, it, vi } from 'vitest';
import { setProperties } from '../../../../server/areas/body';
import { petsOf, refreshHealth } from '../../../../server/pets/pets';
import { carryOut } from '../../../../server/programs';
import type { PetIconView } from './PetIconView';
import { PetPropertiesView } from './PetPropertiesView';
import { PetSelectDialog } from './PetSelectDialog';
import type { PetSelectItemView } from './PetSelectItemView';

/**
 * The player already owns one pet on entering, so two created kinds make a count of 3 and three
 * make 4.
 */
const [FOX, BOAR, BEAR] = [4, 10, 12];
const mgr = () => G2PetMgr.inst();

it('shows the health of a pet as it is, and what its owner adds to it', async () => {
  const { server } = await enterGame();
  const dog = mgr().getActivePet()!;
  const view = stage.addChild(new PetPropertiesView(170, 342, 0, 0, 0, 0, 1));
  view.setUserData(dog);
  // The label is private to the first child of the view, hence the cast by way of `unknown`.
  const health = () => (view.children[0] as unknown as { m_valueLabel: { text: string } }).m_valueLabel.text;
  const best = dog.hp;
  expect(health()).toBe(`${best}/${best}`);
  // The server keeps the damage and not the health left: 20 wounds turn `best/best` into `best -
  // 20/best`. A plain write tells the client nothing, so `refreshHealth` must follow.
  petsOf(server.role).pets[0].wounds = 20;
  refreshHealth(server.role);
  await until(() => health() === `${best - 20}/${best}`);
  setProperties(server.role, [[Const.PROPERTY_PET_HP_RATIO, 10_000]]);
  refreshHealth(server.role);
  await until(() => Number(health().split('/')[1]) > best * 1.9);
});

it('lets who asks for pets refuse the choice, and forgets the marks when a pet has left', async () => {
  const { server } = await enterGame();
  for (const kind of [FOX, BOAR]) carryOut(server.role, `CREATE_PET:${kind},1,1`);
  await until(() => mgr().countMyPets() === 3);
  const handler = vi.fn(() => false);
  const dialog = stage.addChild(new PetSelectDialog(true, handler));
  const cells = () => dialog.ui_itemList.children as PetSelectItemView[];
  // The second click on cell 1 takes its mark away again, so cells 0 and 2 stay marked. The
  // handler gets both in one list and returns false, which keeps the dialog open.
  for (const i of [0, 2, 1, 1]) cells()[i].event('click');
  dialog.ui_confirmBtn.event('click');
  const [first, , third] = mgr().listMyPets()!;
  expect([handler.mock.calls, dialog.displayedInStage]).toEqual([[[[first, third]]], true]);
  await answer(done => mgr().release(third.id, null, done));
  expect([cells().length, dialog.getSelectedPets()]).toEqual([2, []]);
});

it('shows in a nest who has moved up into the place of the one that was taken out', async () => {
  const { server, furnish } = await enterHome();
  for (const kind of [FOX, BOAR, BEAR]) carryOut(server.role, `CREATE_PET:${kind},1,1`);
  await until(() => mgr().countMyPets() === 4);
  const view = new FurnFuncPetContainerView();
  view.setUserData(await furnish(140));
  stage.addChild(view);
  const names = () =>
    view.ui_listView.children.slice(0, view.getPetCount()).map(cell => (cell as PetIconView).ui_name.text);
  // The list holds ten cells even with nobody in the nest, so `names` cuts it to the pet count
  // before reading.
  expect([view.ui_noneView.visible, view.ui_listView.children.length]).toEqual([true, 10]);

  const [dog, ...others] = mgr().listMyPets()!;
  expect(view.petPutSelectHandler([])).toBe(false);
  expect(view.petPutSelectHandler([dog, ...others.slice(0, 2)])).toBe(true);
  openDialog(ConfirmDialog).ui_yesBtn.event('click'); // the dog fights beside the player
  await until(() => view.getPetCount() === 3);
  // Index 1 stays selected while the list closes up: once the second pet is out, the third stands
  // at index 1 and its name is shown.
  view.onPetIconClick(1);
  const [, second, third] = names();
  expect(view.ui_name.text).toBe(second);
  tapOn(view.ui_takeBtn);
  await until(() => view.getPetCount() === 2);
  expect(view.ui_name.text).toBe(third);
  tapOn(view.ui_takeBtn, 100); // the second of two quick taps
  // Waits for the answer to another request, so a wrongly sent take-out has time to show. One pet
  // stayed outside and one came out, which makes 2; a third would mean that the quick tap had
  // counted.
  await answer(done => mgr().active('', done));
  expect(mgr().countMyPets()).toBe(2);
  view.ui_takeBtn.event('click');
  await until(() => view.getPetCount() === 1);
  expect(view.ui_name.text).toBe('阿黄');
});
