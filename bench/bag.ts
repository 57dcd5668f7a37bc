// Main thread time until a bag of 300 stacks has opened, and for a change in it, on a phone's processor. All items can
// be sold.
import { getItemCfgIDBase, getItemCfgIDUnbinding, PROPERTY_BAG_CAP } from 'g2/define/constants';
import { median, SETTLED_MS } from './browser';
import { inGame, mainThread } from './game';

const STACKS = 300;
const ROUNDS = 5;
/** Resolves when the next frame has been laid out and painted. */
const PAINTED = 'new Promise(done => requestAnimationFrame(() => setTimeout(done)))';

/**
 * The second function changes the answer to entering the game, so that the bag is full from the
 * start. The first then measures in a fixed order: each figure relies on the tab or dialog that
 * the steps before it left open.
 */
export const bag = () =>
  inGame(
    async game => {
      const { page, control, servers } = game;
      const settled = () => page.waitForTimeout(SETTLED_MS);
      const show = async (tab: number) => {
        await control(`m_tabBtn${tab}`).tap();
        await settled();
      };
      // Only the tap and the next painted frame are timed. Going back to tab 0 comes afterwards,
      // so that each round opens the bag again.
      const open = async () => {
        const time = await mainThread(game, async () => {
          await control('m_tabBtn1').tap();
          await page.evaluate(PAINTED);
        });
        await settled();
        await show(0);
        return time;
      };
      /** The change also floats up as a line. */
      const change = () =>
        mainThread(game, async () => {
          // '0' is the id of the first stack made below.
          const updateItems = [{ itemId: '0', oldCount: 1, newCount: 2 }];
          servers.world.players[0].push('NETCMD_ITEMBAG_UPDATE_PUSH', { updateItems });
          // Waits within the measured work, so that what the push sets off later counts, too.
          await settled();
        });

      // Must come before any other opening, and can be measured only once.
      const first = await open();
      const later = await repeat(open);
      // Measured while tab 0 is on show, as the baseline for the same change with the bag or the
      // dialog open.
      const elsewhere = await repeat(change);
      await show(1);
      const inBag = await repeat(change);
      await show(0);
      await control('ui_bmartBtn').tap();
      await page
        .getByText(/^出售$/)
        .last()
        .tap();
      await settled();
      const sell = async () => {
        const time = await mainThread(game, async () => {
          await control('ui_sellBtn').tap();
          await page.evaluate(PAINTED);
        });
        await settled();
        return time;
      };
      const close = async () => {
        await control('ui_closeBtn').tap();
        await settled();
      };
      // Closing is left out of the time, but each round needs it to find the button again.
      const selling = await repeat(async () => {
        const time = await sell();
        await close();
        return time;
      });
      // The time is dropped: this leaves the dialog open for the last figure, which is measured
      // while the result is put together.
      await sell();
      return {
        'first opening, slowed 4 times': { ours: first, limit: 300 },
        'later opening, slowed 4 times': { ours: later, limit: 120 },
        'a change, on show or not': { ours: inBag, baseline: elsewhere },
        'opening the dialog that sells': { ours: selling, limit: 120 },
        'a change while it is open': { ours: await repeat(change), baseline: elsewhere },
      };
    },
    (_page, servers) =>
      servers.trials.set('NET_RPC_ENTER_GAME', {
        change({ gameData: { roleInfo } }) {
          const { items, properties } = roleInfo;
          // Repeats the player's own items, of which there must be at least one: with 7, stack 9
          // copies item 2. Each copy gets its own id, or the stacks could not be told apart.
          roleInfo.items = Array.from({ length: STACKS }, (_, i) => {
            const item = items[i % items.length];
            return { ...item, id: `${i}`, configId: getItemCfgIDUnbinding(getItemCfgIDBase(item.configId)) };
          });
          // The list is flat, a key followed by its value. The cap equals the number of stacks.
          properties.push(PROPERTY_BAG_CAP, STACKS);
        },
      }),
  );

/**
 * Runs one after the other, since all rounds share one page. Of five sorted times the third
 * counts, so a single slow round does not matter.
 */
async function repeat(measure: () => Promise<number>): Promise<number> {
  const times: number[] = [];
  for (let i = 0; i < ROUNDS; i++) times.push(await measure());
  return median(times);
}
