/*
 * Plays affairs through the real manager and view against a test server, to see that answers and
 * waits touch only the affair they belong to. `raise` makes the server push an affair, `choose`
 * sends the player's choice as an event, and `waitOut` lets the search bar finish. The last two
 * tests put an answer after the arrival of the next affair.
 */
import { call } from 'engine';
import { pass, until } from 'engine/testing/time';
import { expect, it, vi } from 'vitest';
import { carryOut } from '../../server/programs';
import { G2AffairMgr } from './AffairMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import type { AffairView } from './view/affair/AffairView';
import './view/affair/AffairView';

const [ZOMBIE, CAR, STRANGER] = [1, 3, 12];
const [LEAVE, SEARCH] = [0, 1];

const pending = () => G2AffairMgr.inst().getPendingAffairInfo();
const choose = (index: number) => G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_START_AFFAIR_INTERACT, [index]);
const isWaiting = () => {
  // Takes the topmost child of the game layer, so the affair view has to be the last one shown
  // there.
  const [view] = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_GAME).children.slice(-1) as AffairView[];
  return view.m_waitView.visible;
};

async function start() {
  const game = await enterGame();
  const { server } = game;
  const raise = async (configID: number) => {
    carryOut(server.role, `AFFAIR_RAISE:${configID}`);
    // The push takes time, and an affair counts as pending only once its view is on stage.
    await until(() => pending()?.configID === configID);
  };
  /** Lets the bar of a search run to its end. */
  const waitOut = async () => {
    await until(isWaiting);
    // The server's clock, in seconds, and the client's, in milliseconds, move by the same three
    // seconds.
    server.world.clockOffset += 3;
    pass(3000); // in one slow frame
  };
  const energy = (value?: number) => {
    if (value !== undefined) server.role.properties.set(Const.PROPERTY_ENG, value);
    return server.role.properties.get(Const.PROPERTY_ENG);
  };
  return { ...game, raise, waitOut, energy };
}

it('takes what a choice costs; who has too little may choose again', async () => {
  const { told, raise, waitOut, energy } = await start();
  energy(0);
  await raise(CAR);
  choose(SEARCH);
  await waitOut();
  await until(() => told.length);
  // After the refusal the affair is still there, its bar is gone and no energy was taken.
  expect([pending()?.configID, isWaiting(), energy()]).toEqual([CAR, false, 0]);

  energy(5);
  choose(SEARCH);
  await waitOut();
  await until(() => !pending());
  // This search costs 1: 5 becomes 4.
  expect(energy()).toBe(4);
});

it('starts no wait for an affair that another one has replaced', async () => {
  const { raise } = await start();
  // Swallows one request, so that its callback can be run by hand later.
  const ask = vi.spyOn(G2AffairMgr.inst(), 'interactWait').mockReturnValueOnce();
  await raise(ZOMBIE);
  choose(SEARCH);
  await raise(CAR);
  // The third argument is the callback of the zombie's search. It runs when the car is already on
  // show and must not start a wait there.
  call(ask.mock.calls[0][2]!); // the late answer
  expect([pending()?.configID, isWaiting()]).toEqual([CAR, false]);
});

it('leaves the next affair and its wait alone when the answer for an old one comes', async () => {
  const { trials, raise } = await start();
  let answers = 0;
  const hear = () => answers++;
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_AFFAIR_INTERACT_RSP, null, hear);
  // Holds back one answer, the one to leaving the stranger, until the car's search is waiting.
  trials.set('NET_RPC_AFFAIR_INTERACT', { delay: 200, times: 1 });
  await raise(STRANGER);
  choose(LEAVE);
  await raise(CAR);
  choose(SEARCH);
  await until(isWaiting);
  // Makes sure that the old answer is really late; otherwise the check at the end would prove
  // nothing.
  expect(answers).toBe(0);
  await until(() => answers);
  // The event manager is shared, so the listener would live on after this test.
  G2EventMgr.inst().off(G2EventMgr.EVENT_ID_AFFAIR_INTERACT_RSP, null, hear);
  expect([pending()?.configID, isWaiting()]).toEqual([CAR, true]);
});
