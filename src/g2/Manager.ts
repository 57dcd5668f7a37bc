import { type Args, beginRequest, untilAnswer } from 'engine';
import { codec } from 'g/net/codec';
import { Pack } from 'g/net/Pack';
import { shell } from 'g/shell';
import { COMMANDS, type Command, PROTO_FILE, type Reply, type Request } from './define/commands';
import type { G2Events } from './define/events';
import { G2EventMgr } from './EventMgr';
import { G2NetMgr, type Result } from './NetMgr';
import { G2RPC } from './RPC';

/** Ways in which a request can differ from most. */
export interface AskOptions {
  /** False: the player goes on meanwhile. Only the tapped node waits for the answer, and a button shows that. */
  overlay?: boolean;
  /** The player isn't shown a refusal: the step finds it in the reply. */
  silent?: boolean;
  /** The player is shown a refusal, and the step follows all the same. */
  always?: boolean;
}

const managers = new Map<unknown, Manager>();
const MESSAGES = new Map<number, string>(Object.values(COMMANDS).map(([id, , message]) => [id, message]));

/**
 * Owner of one area's state. It subscribes in its `init`; everything ends with `deinit`, which may be called twice or
 * without an `init`. Subclasses with a `deinit` of their own call this one.
 */
export abstract class Manager {
  private m_endings: (() => void)[] = [];
  private readonly m_pushes = new Map<number, (message: any, command: any, sequence: number) => unknown>();

  /** The one manager of its class, made at the first call. */
  static inst<M extends Manager>(this: new () => M): M {
    let manager = managers.get(this) as M | undefined;
    if (!manager) managers.set(this, (manager = new this()));
    return manager;
  }

  deinit(): void {
    for (const end of this.m_endings.splice(0)) end();
    this.m_pushes.clear();
  }

  protected listen<Name extends keyof G2Events>(name: Name, method: (...args: Args<G2Events, Name>) => unknown): void {
    G2EventMgr.inst().on(name, this, method);
    this.m_endings.push(() => G2EventMgr.inst().off(name, this, method));
  }

  /**
   * The method gets the decoded message; null for a command without one. One method a command. For a command that also
   * answers requests, the sequence tells those frames apart: it is 0 for what the server sends by itself.
   */
  protected onPush<C extends Command>(
    command: C,
    method: (message: Reply<C>, command: C, sequence: number) => unknown,
  ): void {
    this.m_pushes.set(command, method);
    G2EventMgr.inst().onNetDataEvent(G2NetMgr.SOCKETID_GATE, command, this, this.onNetData);
    this.m_endings.push(() => G2EventMgr.inst().offNetDataEvent(G2NetMgr.SOCKETID_GATE, command, this, this.onNetData));
  }

  protected ask<C extends Command>(
    command: C,
    request: Request<C> | null,
    step?: ((reply: Reply<C>) => unknown) | null,
    options?: AskOptions,
  ): void {
    ask(command, request, step, options);
  }

  private onNetData(pack: Pack, command: number): void {
    this.m_pushes.get(command)?.call(this, read(command, pack.getBody()), command, pack.getSeqNum());
  }
}

/**
 * Asks the game server behind the loading overlay and shows the player a refusal. The step follows a success; a logout
 * before the answer ends it. For managers, and for files that hold a part of one.
 */
export function ask<C extends Command>(
  command: C,
  request: Request<C> | null,
  step: ((reply: Reply<C>) => unknown) | null = null,
  { overlay = true, silent, always }: AskOptions = {},
): void {
  const answered = overlay ? waitBehindOverlay() : untilAnswer();
  G2RPC.inst().rpcGate(command, request, (_command, response) =>
    answered(() => {
      const reply: Reply<C> = response ?? read(command, Pack.EMPTY_BUFFER); // an empty reply stands for its defaults
      const isRefused = !silent && G2NetMgr.detectError(reply as Result | null);
      if (!isRefused || always) step?.(reply);
    }),
  );
}

/** Null for a command without a message. */
function read(command: number, body: Uint8Array): any {
  const name = MESSAGES.get(command);
  return name ? codec.decode(PROTO_FILE, `game.${name}`, body) : null;
}

function waitBehindOverlay(): ReturnType<typeof untilAnswer> {
  beginRequest();
  shell.showLoading();
  return step => {
    shell.hideLoading();
    step();
  };
}
