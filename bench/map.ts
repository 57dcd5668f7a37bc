// Main thread time of one frame while a finger drags a map with 200 places, on a phone's processor.
import { ROLE_NODE_STATUS_HIDE, ROLE_NODE_STATUS_LOCKED } from 'g2/define/constants';
import { SETTLED_MS } from './browser';
import { frameTime, inGame } from './game';

const PLACES = 200;
const FIRST_ID = 1001;

export const map = () =>
  inGame(
    async game => {
      const { page, device, servers } = game;
      const [player] = servers.world.players;
      for (let i = 0; i < PLACES; i++) {
        const status = { nodeId: FIRST_ID + i, oldStatus: ROLE_NODE_STATUS_HIDE, newStatus: ROLE_NODE_STATUS_LOCKED };
        player.push('NETCMD_ROLE_NODE_STATUS_UPDATE_PUSH', status);
      }
      await page.touchscreen.tap(345, 400); // the scrap of a map beside the place
      await game.control('ui_worldBtn').waitFor();
      await page.waitForTimeout(SETTLED_MS);
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y = 0) =>
        device.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x: 180, y }] });
      const ours = await frameTime(game, async () => {
        await touch('touchStart', 250);
        for (let i = 0; i < 60; i++) await touch('touchMove', 250 + 70 * Math.sin(i / 9));
        await touch('touchEnd');
      });
      return { 'main thread a frame, slowed 4 times': { ours, limit: 8 } };
    },
    // Many places of the first region, all over its map.
    page =>
      page.route('**/data/all*.json', async route => {
        const response = await route.fetch();
        const files = await response.json();
        const { Node: nodes } = files['data/world.json'];
        for (let i = 0; i < PLACES; i++) {
          const [X, Y] = [60 + ((i * 97) % 880), 60 + ((i * 61) % 1000)];
          nodes.push({ ...nodes[i % 8], ID: FIRST_ID + i, Region: 1, X, Y });
        }
        await route.fulfill({ response, json: files });
      }),
  );
