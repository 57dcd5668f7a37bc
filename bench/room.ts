// Main thread time of one frame while a finger carries a piece through a full room, on a phone's processor.
import { build } from '../server/camp/building';
import { roomOf } from '../server/camp/camps';
import { SETTLED_MS } from './browser';
import { frameTime, inGame } from './game';

const [TABLE, BED, BOX] = [40, 10, 20];
const PIECES = 15;
/** Milliseconds until a press lifts the piece. */
const LIFT_MS = 900;
/** Points of the stage for each pixel of the screen. */
const SCALE = 2;

export const room = () =>
  inGame(async game => {
    const { page, device, servers } = game;
    await game.control('m_backHomeBtn').tap();
    await game.control('m_createFurnBtn').waitFor();
    const home = roomOf(servers.world.players[0].role);
    for (let i = 0; i < PIECES; i++) build(home, [TABLE, BED, BOX][i % 3]);
    await page.waitForTimeout(SETTLED_MS);
    const ground = (await game.control('m_bgImg').boundingBox())!;
    const [carried] = [...home.furns].sort((a, b) => b.y - a.y); // nothing lies over it
    const [x, y] = [ground.x + carried.x / SCALE, ground.y + (carried.y - 20) / SCALE];
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', dx = 0) =>
      device.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x: x + dx, y }] });
    await touch('touchStart');
    await page.waitForTimeout(LIFT_MS);
    const ours = await frameTime(game, async () => {
      for (let i = 0; i < 60; i++) await touch('touchMove', 60 - 60 * Math.cos(i / 9.55));
    });
    await touch('touchEnd');
    return { 'main thread a frame, slowed 4 times': { ours, limit: 10 } };
  });
