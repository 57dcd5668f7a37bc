// For tests of an area: puts the player into the game, before the stand-in servers.
import { until } from 'engine/testing/time';
import { fillShell, shell } from 'g/shell';
import { InfoAccount } from 'g2/account/InfoAccount';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2Config } from 'g2/Config';
import { Event } from 'g2/Event';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { beginSession } from 'g2/game/beginning';
import { endSession } from 'g2/game/ending';
import { G2HostMgr } from 'g2/HostMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RPC } from 'g2/RPC';
import { useShippedMessages, useShippedTables, useShippedTexts } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { fillShellViews } from 'g2/view/shellViews';
import { onTestFinished, vi } from 'vitest';
import './views';
import type { Session } from '../../../server/gateway';
import { type Servers, startServers } from '../../../server/index';
import type { World } from '../../../server/world';

export interface Game {
  /** The server's end of the connection: `server.role`, `server.push('NET_PUSH_TIME', { hour: 3 })`. */
  server: Session;
  /** Makes the servers refuse, wait or fall silent: `trials.set('NET_RPC_BAG_USE_ITEM', { error: -5 })`. */
  trials: Servers['trials'];
  /** Short messages and floating lines that the player has seen. */
  told: string[];
}

/**
 * Enters the game with a new role, with all managers started and no scene on show. Everything ends with the test. The
 * world may be prepared for it: `enterGame({ limitsPlayTime: true })`.
 */
export async function enterGame(prepared: Partial<World> = {}): Promise<Game> {
  useShippedTables();
  useShippedTexts();
  useShippedMessages();
  const servers = await startServers();
  Object.assign(servers.world, prepared);
  Object.assign(G2Config, servers.settings);
  G2HostMgr.inst().init();
  const shellBefore = { ...shell };
  fillShellViews();
  fillShell({ selectedGame: () => ({ host: `ws://${servers.world.gameAddress}/` }) });
  const told: string[] = [];
  const spies = [
    vi.spyOn(G2ViewMgr.inst(), 'tip').mockImplementation(text => void told.push(text)),
    vi
      .spyOn(G2ViewMgr.inst(), 'floatWithInfoArray')
      .mockImplementation(floats => void told.push(...floats.map(float => float.getHtml()))),
  ];
  onTestFinished(async () => {
    endSession();
    await servers.stop();
    for (const spy of spies) spy.mockRestore();
    fillShell(shellBefore);
  });

  await login();
  const [role] = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST)!;
  G2RPC.inst().rpcGate(G2NetMgr.NET_RPC_ENTER_GAME, { id: role.id, aplTest: false }, (_command, { gameData }) =>
    G2GameMgr.inst().installGameData(gameData!),
  );
  await until(() => G2RoleMgr.inst().getMyRoleInfo());
  return { server: [...servers.world.sessions][0], trials: servers.trials, told };
}

/** Logs in up to the list of roles, also after a lost connection. */
export async function login(): Promise<void> {
  await connect();
  beginSession('');
  let loggedIn = false;
  G2GameMgr.inst().login(new InfoAccount(), '', () => (loggedIn = true));
  await until(() => loggedIn);
}

async function connect(): Promise<void> {
  let open = false;
  G2EventMgr.inst().once(Event.EVENT_SOCKET_OPEN, null, () => (open = true));
  G2NetMgr.inst().init();
  G2NetMgr.inst().connectGateway();
  await until(() => open);
}
