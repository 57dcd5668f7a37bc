// Main thread time of the first opening of each screen, until its effects have ended, on a phone's processor.
import { median } from './browser';
import { type Game, inGame, mainThread } from './game';

const ROUNDS = 3;
const OPENED_MS = 900;

/** The button of each screen, and the taps that lead on from there. */
const SCREENS: Record<string, [door: string, ...way: string[]]> = {
  bag: ['m_tabBtn1'],
  role: ['m_tabBtn2'],
  social: ['m_tabBtn3'],
  shop: ['m_tabBtn4', 'm_tabBtn0'],
  activities: ['m_day7Btn', 'ui_closeBtn'],
  map: ['m_nameLabel'],
};

export async function openings() {
  const rounds: Record<string, number>[] = [];
  for (let i = 0; i < ROUNDS; i++) rounds.push(await inGame(openAll));
  const shares = Object.fromEntries(Object.keys(SCREENS).map(name => [name, median(rounds.map(round => round[name]))]));
  const ours = Object.values(shares).reduce((sum, time) => sum + time);
  return { 'all, slowed 4 times': { ours, limit: 1100, shares } };
}

async function openAll(game: Game): Promise<Record<string, number>> {
  const { page, control } = game;
  const watch = () => page.waitForTimeout(OPENED_MS);
  const idle = await mainThread(game, watch);
  const times: Record<string, number> = {};
  for (const [name, [door, ...way]] of Object.entries(SCREENS)) {
    const open = async () => {
      await control(door).tap();
      await watch();
    };
    times[name] = (await mainThread(game, open)) - idle;
    for (const next of way) await control(next).tap();
    await watch();
  }
  return times;
}
