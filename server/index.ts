// A stand-in for every server that the client talks to, on loopback, with its state in memory.
import { AREAS } from './areas';
import { account } from './areas/account';
import { announcement } from './areas/announcement';
import { clientInfo } from './areas/clientInfo';
import { survey } from './areas/mail';
import { marketQueries } from './areas/market';
import { realName } from './areas/realName';
import { payment } from './areas/recharge';
import { controlPage } from './control';
import { gateway } from './gateway';
import { Host, serve } from './http';
import { World } from './world';

const PASS_TIME_EVERY = 10_000;

export interface ServerOptions {
  /** Wanted ports: the two account hosts, then the game server. Taken and missing ones are replaced by free ones. */
  ports?: [number, number, number];
  /** Gets lines for the person at the machine, such as verification codes. */
  tell?: (line: string) => void;
}

export type Servers = Awaited<ReturnType<typeof startServers>>;

export async function startServers({ ports = [0, 0, 0], tell }: ServerOptions = {}) {
  const world = new World(AREAS, tell);
  const accountServices = serve(world, { account, client: clientInfo, smrz: realName });
  const accountHosts = [new Host(accountServices), new Host(accountServices)];
  const game = new Host(
    controlPage(world, accountHosts, serve(world, { anno: announcement, payment, survey, bmart: marketQueries })),
    gateway(world),
  );
  const hosts = [...accountHosts, game];
  for (const [index, host] of hosts.entries()) await host.start(ports[index]);
  world.gameAddress = `127.0.0.1:${game.port}`;
  world.every(PASS_TIME_EVERY, () => world.passTime());

  const addresses = accountHosts.map(({ port }) =>
    ['account', 'client', 'smrz'].map(name => `http://127.0.0.1:${port}/${name}/`),
  );
  return {
    world,
    trials: world.trials,
    /** The two account hosts, which a trial can stop and start: the client tries them in this order. */
    accountHosts,
    controlUrl: `http://127.0.0.1:${game.port}/`,
    /** The content of the client's `settings.json`. */
    settings: {
      CONFIG_ACCOUNT_URL: addresses[0][0],
      CONFIG_CLIENT_INFO_URL: addresses[0][1],
      CONFIG_SMRZ_HOST: addresses[0][2],
      FALLBACK_HOSTS: addresses[1].join('|'),
      CONFIG_PLAYED_SHELL: true,
      CONFIG_ENABLE_DEBUG: false,
    },
    async stop(): Promise<void> {
      world.stopTimers();
      for (const session of world.sessions) session.hangUp();
      await Promise.all(hosts.map(host => host.stop()));
    },
  };
}
