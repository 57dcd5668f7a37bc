import { stage } from 'engine';
import { installShellStandIn } from 'g/appbridge/ShellStandIn';
import { fillShell } from 'g/shell';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2Config, loadSettings } from 'g2/Config';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { loadDeviceKey } from 'g2/localstorage/deviceKey';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { fillShellViews } from 'g2/view/shellViews';
import { GameMain } from './GameMain';
import { prefetchGame, withGame } from './gameScript';
import { mustRestart } from './newVersion';

// The screens that a player meets before the game; all others come with it.
import 'g2/account/AccountView';
import 'g2/account/ForgetPasswordDialog';
import 'g2/account/PrivacyView';
import 'g2/view/common/HtmlDialog';

stage.start();
fillShellViews();
fillShell({
  prefetchGame,
  withGame,
  mustRestart,
  selectedGame: () => G2AccountMgr.inst().getSelectedGameInfo(),
  isFirstStart: () => LocalStorageMgr.inst().isFirstStart(),
  text: TEXT,
  textF: TEXT_F,
  resVersion: () => Const.RES_VERSION,
  httpTimeoutSec: () => Const.DEFAULT_HTTP_TIMEOUT,
});
loadSettings(() => {
  playShell();
  loadDeviceKey(() => new GameMain());
});

/** Where an installation allows it, "?shell=1" or "?shell=ios" lets the browser pass for the native phone shell. */
function playShell(): void {
  const shell = G2Config.CONFIG_PLAYED_SHELL && new URLSearchParams(location.search).get('shell');
  if (shell) installShellStandIn(shell === 'ios' ? 'ios' : 'android');
}
