// For tests of camps: puts the player into the game, in the own tent.
import { until } from 'engine/testing/time';
import { G2CampMgr } from 'g2/CampMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { build } from '../../../server/camp/building';
import { roomOf } from '../../../server/camp/camps';
import { enterGame, type Game } from './game';

export interface Home extends Game {
  /** Puts a piece of furniture into the room where the player is, and returns the client's record of it. */
  furnish(kind: number, lv?: number): Promise<InfoCampFurn>;
}

export async function enterHome(): Promise<Home> {
  const game = await enterGame();
  G2HomeMgr.inst().back();
  await until(() => G2CampMgr.inst().curCampNodeInfo());
  const furnish = async (kind: number, lv = 1) => {
    const { id } = build(roomOf(game.server.role), kind, lv);
    const find = () => G2CampMgr.inst().curCampNodeInfo()?.getFurn(id);
    await until(find);
    return find()!;
  };
  return { ...game, furnish };
}

/** Waits for the callback of a request: `const [code, furn] = await answer(done => mgr.furnInfo(id, done))`. */
export async function answer(ask: (done: (...results: any[]) => void) => void): Promise<any[]> {
  let answers: unknown[] | null = null;
  ask((...results) => (answers = results));
  await until(() => answers);
  return answers!;
}

/** The plan that pays a cost, in the form that screens get. */
export async function planFor(cost: string, times = 1): Promise<InfoCISSOps> {
  await answer(done => G2CampMgr.inst().syncCISS(done));
  const program = new InfoRoleProgram(cost);
  const [ops] = await answer(done => G2CampMgr.inst().cissCostProcess(program, times, done, true));
  return ops;
}
