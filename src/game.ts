/// <reference types="vite/client" />
// Everything behind the account scene; `gameScript.ts` fetches it while the player is there.
import { loader } from 'engine';
import { fillShell } from 'g/shell';
import { G2Config } from 'g2/Config';
import { GameLoader } from 'g2/GameLoader';
import { G2GameMgr } from 'g2/GameMgr';
import { G2WorldMgr } from 'g2/WorldMgr';

// Screens, cells and layouts register themselves by name.
import.meta.glob(['./{g2,ui}/**/*.ts', '!**/*.test.ts', '!**/testing/**', '!**/{console,test}/**'], { eager: true });

fillShell({
  prefetchGame: () => {},
  withGame: then => then(),
  worldRegionNodeStr: G2WorldMgr.getWorldRegionNodeStr,
  logout: () => G2GameMgr.inst().logout(),
});
// Fetches first what the player sees next.
loader.load([{ url: 'account/game_list_bg.png', type: 'image' }], GameLoader.prefetch);
// The console has a file of its own, which players never fetch.
if (G2Config.CONFIG_ENABLE_DEBUG) import('./console');
