/// <reference types="vite/client" />
import { stage } from 'engine';
import { installShellStandIn } from 'g/appbridge/ShellStandIn';
import { fillShell } from 'g/shell';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { loadSettings } from 'g2/Config';
import { Const } from 'g2/define/Const';
import { G2GameMgr } from 'g2/GameMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { loadDeviceKey } from 'g2/localstorage/deviceKey';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { fillShellViews } from 'g2/view/shellViews';
import { G2WorldMgr } from 'g2/WorldMgr';
import { GameMain } from './GameMain';

// Screens register themselves by name.
import.meta.glob('./g2/**/*{View,Dialog,Scene,Player}.ts', { eager: true });

// With "?shell=1" in its address the browser passes for the native phone shell, for trials.
if (new URLSearchParams(location.search).has('shell')) installShellStandIn();

stage.start();
fillShellViews();
fillShell({
  logout: () => G2GameMgr.inst().logout(),
  selectedGame: () => G2AccountMgr.inst().getSelectedGameInfo(),
  worldRegionNodeStr: G2WorldMgr.getWorldRegionNodeStr,
  isFirstStart: () => LocalStorageMgr.inst().isFirstStart(),
  text: TEXT,
  textF: TEXT_F,
  resVersion: () => Const.RES_VERSION,
  httpTimeoutSec: () => Const.DEFAULT_HTTP_TIMEOUT,
});
loadSettings(() => loadDeviceKey(() => new GameMain()));
