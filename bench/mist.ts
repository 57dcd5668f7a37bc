// Main thread time of one frame over the largest land that a run through the mist can have, on a phone's processor: while a
// finger moves it, while its fog opens in many places, and in a battle above it.
import { type Spot, setOut } from '../server/mist/runs';
import { SETTLED_MS } from './browser';
import { fightIn } from './fight';
import { frameTime, inGame } from './game';

const ZONE = '灰松林迷雾';
const CAR = 13;
/** With the free units around them 18 by 20. */
const [FAR_X, FAR_Y] = [7, 8];
/** Milliseconds in which fog opens: as long as that, some fog always is. */
const OPENING_MS = 3000;

export const mist = () =>
  inGame(async game => {
    const { page, device, servers, control } = game;
    const { role } = servers.world.players[0];
    const { spots } = setOut(role, 1, 1);
    const put = (id: number, x: number, y: number): Spot => {
      const spot = { id, mistNodeCfgID: CAR, x, y, createRound: 0 };
      spots.set(id, spot);
      return spot;
    };
    let id = 100;
    for (let x = -FAR_X; x <= FAR_X; x += 2) for (let y = -FAR_Y; y <= FAR_Y; y += 4) put(id++, x, y);
    await control('m_nameLabel').tap();
    await page.getByText(ZONE).tap();
    await control('ui_closeBtn').tap(); // the help
    await page.waitForTimeout(SETTLED_MS);

    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way = 0) => {
      const touchPoints = type === 'touchEnd' ? [] : [{ x: 300 - way, y: 450 - way }];
      return device.send('Input.dispatchTouchEvent', { type, touchPoints });
    };
    await touch('touchStart');
    const scrolling = await frameTime(game, async () => {
      for (let i = 0; i < 60; i++) await touch('touchMove', 120 - 120 * Math.cos(i / 9.55));
    });
    await touch('touchEnd');

    let former: Spot[] = [];
    const opening = await frameTime(game, async () => {
      const y = former[0]?.y === 2 ? -2 : 2;
      const creates = [-2, 0, 2].map(x => put(id++, x, y));
      role.push('NET_PUSH_MIST_NODES_UPDATE', { reason: 1, creates, deletes: former.map(spot => spot.id) });
      former = creates;
      await page.waitForTimeout(OPENING_MS);
    });
    return {
      'a frame of scrolling, slowed 4 times': { ours: scrolling, limit: 10 },
      'a frame of opening fog': { ours: opening, limit: 10 },
      'a frame of a battle above': { ours: await fightIn(game), limit: 10 },
    };
  });
