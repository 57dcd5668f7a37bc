// Main thread time of one frame while a finger moves the map of a camp with four rooms that is being edited, on a phone's
// processor.
import { addRoom, foundCamp, homeOf } from '../server/camp/camps';
import { SETTLED_MS } from './browser';
import { frameTime, inGame } from './game';

const [FARM, HUT, ROOF] = [103, 1, 2];

export const campMap = () =>
  inGame(async game => {
    const { page, device, servers, control } = game;
    const { role } = servers.world.players[0];
    const camp = foundCamp(role, FARM, HUT);
    addRoom(camp, ROOF, 1, 0);
    addRoom(camp, HUT, 0, 1);
    addRoom(camp, HUT, 1, 1);
    homeOf(role).camp = camp;
    await control('m_backHomeBtn').tap();
    await control('m_createFurnBtn').waitFor();
    await control('m_nameLabel').tap();
    await control('ui_editMode').tap();
    await page.waitForTimeout(SETTLED_MS);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way = 0) => {
      const touchPoints = type === 'touchEnd' ? [] : [{ x: 300 - way, y: 450 - way }];
      return device.send('Input.dispatchTouchEvent', { type, touchPoints });
    };
    await touch('touchStart');
    const ours = await frameTime(game, async () => {
      for (let i = 0; i < 60; i++) await touch('touchMove', 120 - 120 * Math.cos(i / 9.55));
    });
    await touch('touchEnd');
    return { 'main thread a frame, slowed 4 times': { ours, limit: 10 } };
  });
