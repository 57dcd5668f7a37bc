// For tests between an account and a game: the player has logged in at the stand-in servers.
import { until } from 'engine/testing/time';
import { GDevice } from 'g/device/GDevice';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import type { InfoAccount } from 'g2/account/InfoAccount';
import { G2Config } from 'g2/Config';
import { G2HostMgr } from 'g2/HostMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { useShippedTables, useShippedTexts } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { fillShellViews } from 'g2/view/shellViews';
import { onTestFinished, vi } from 'vitest';
import { type Servers, startServers } from '../../../server/index';
import type { World } from '../../../server/world';

export interface Login {
  servers: Servers;
  account: InfoAccount;
  /** Short messages that the player has seen. */
  told: string[];
}

/** Handshake, login, and the list of games, without their scenes. */
export async function logIn(prepared: Partial<World> = {}): Promise<Login> {
  useShippedTables();
  useShippedTexts();
  fillShellViews();
  const servers = await startServers();
  Object.assign(servers.world, prepared);
  Object.assign(G2Config, servers.settings);
  G2HostMgr.inst().init();
  LocalStorageMgr.inst().init();
  const told: string[] = [];
  const spies = [
    vi.spyOn(G2ViewMgr.inst(), 'tip').mockImplementation(text => void told.push(text)),
    vi.spyOn(G2AccountMgr.inst(), 'showGameListScene').mockReturnValue(),
  ];
  onTestFinished(async () => {
    G2ViewMgr.inst().closeAllDialog();
    await servers.stop();
    for (const spy of spies) spy.mockRestore();
  });

  const accounts = G2AccountMgr.inst();
  let isReady = false;
  const login = () =>
    accounts.login(G2AccountMgr.makePasswordLoginReq('13800000000', 'secret1'), true, () =>
      accounts.accountGameList(() => (isReady = true)),
    );
  G2ViewMgr.inst().showLoading();
  GDevice.init(() => accounts.s(login));
  await until(() => isReady);
  return { servers, account: accounts.getAccountInfo()!, told };
}
