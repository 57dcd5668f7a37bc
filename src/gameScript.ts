import { loader, timer } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { shell } from 'g/shell';

/** The script of everything behind the account scene. The build puts the address of the built file here. */
const SCRIPT = '/src/game.ts';

const PREFETCH_AFTER = 700;

let game: Promise<unknown> | null = null;
let tries = 0;

/** Lets the scene of the moment open undisturbed first. Should the fetch fail, `withGame` tries again. */
export function prefetchGame(): void {
  timer.once(PREFETCH_AFTER, null, () => fetchGame().catch(() => {}));
}

/** Runs the step once the game is there. The player waits behind the overlay. */
export function withGame(then: () => void): void {
  shell.showLoading();
  fetchGame().then(
    () => {
      shell.hideLoading();
      then();
    },
    () => {
      shell.hideLoading();
      if (shell.mustRestart()) return;
      shell.showInfoDialog('提示', '游戏加载失败，请检查网络后重试。', '重 试', null, () => withGame(then));
    },
  );
}

function fetchGame(): Promise<unknown> {
  game ??= readScript()
    .then(importScript)
    .catch(error => {
      game = null;
      throw error;
    });
  return game;
}

function readScript(): Promise<void> {
  return new Promise((resolve, reject) => {
    loader.load([{ url: SCRIPT, type: 'text' }], (success: boolean) => (success ? resolve() : reject()));
  });
}

/** Browsers remember a failed import: none begins before the file is at hand, and each has an address of its own. */
async function importScript(): Promise<unknown> {
  loader.release(SCRIPT);
  const address = tries++ ? `${SCRIPT}?${tries}` : SCRIPT;
  try {
    return await import(/* @vite-ignore */ address);
  } catch (error) {
    ClientInfo.send(`game script: ${error}`);
    throw error;
  }
}
