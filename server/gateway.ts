// The game server's connections: frames in, one function for each request, frames out.
import type { IncomingMessage } from 'node:http';
import type { Socket } from 'node:net';
import { COMMANDS, type Reply, type Request } from 'g2/define/commands';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Role } from './role';
import { pause, type Trial } from './trials';
import { packFrame, Schema, unpackFrame } from './wire';
import { Refusal, type World } from './world';

type Rows = typeof COMMANDS;
export type CommandName = keyof Rows;

/** A message that the server sends. Fields that are left out arrive as 0, empty or absent. */
export type Sent<T> = T extends Uint8Array ? T : T extends object ? { [K in keyof T]?: Sent<T[K]> } : T;

/** The command of the reply: older requests have one of their own, the others use that of the request. */
type ReplyName<Name extends CommandName> = Name extends `NET_RPC_${string}`
  ? Name
  : Name extends `${infer Stem}_REQ`
    ? `${Stem}_RSP` extends CommandName
      ? `${Stem}_RSP`
      : Name
    : Name;

type Answer<Name extends CommandName> = Sent<Reply<Rows[ReplyName<Name>][0]>>;

// biome-ignore lint/suspicious/noConfusingVoidType: a request that only changes something ends without `return`
type MaybeAnswer<Name extends CommandName> = Answer<Name> | void;

/**
 * An area's requests. Each returns its reply, where a missing result means success, or throws a `Refusal`. Pushes with
 * the effects go out first: `session.push(...)`, then return.
 */
export type Requests = {
  [Name in CommandName]?: (
    session: Session,
    request: Request<Rows[Name][0]>,
  ) => MaybeAnswer<Name> | Promise<MaybeAnswer<Name>>;
};

const NAMES = new Map<number, CommandName>(
  Object.entries(COMMANDS).map(([name, row]) => [row[0], name as CommandName]),
);

function replyName(name: CommandName): CommandName {
  const other = name.replace(/_REQ$/, '_RSP');
  return !name.startsWith('NET_RPC_') && other in COMMANDS ? (other as CommandName) : name;
}

/** One player's connection. */
export class Session {
  private enteredRole: Role | null = null;
  /** Pushes that wait until an answer has gone out. */
  private held: Buffer[] | null = null;

  constructor(
    readonly world: World,
    private readonly schema: Schema,
    private readonly requests: Requests,
    private readonly socket: WebSocket,
  ) {
    world.sessions.add(this);
    socket.on('message', data => void this.onFrame(data as Buffer).catch(error => this.fail(error)));
    socket.on('error', error => this.fail(error));
    socket.on('close', () => world.sessions.delete(this));
  }

  /** The role that plays. Before one has entered the game, using it refuses the request. */
  get role(): Role {
    if (!this.enteredRole) throw new Refusal(-1);
    return this.enteredRole;
  }

  set role(role: Role) {
    this.enteredRole = role;
  }

  get isPlaying(): boolean {
    return this.enteredRole !== null;
  }

  push<Name extends CommandName>(name: Name, message: Sent<Reply<Rows[Name][0]>>): void {
    this.send(name, 0, message);
  }

  /** Ends the player's game, and tells the reason. */
  end(reason: string): void {
    this.push('NET_PUSH_KILL', { error: -1, errorMsg: reason });
    this.enteredRole = null;
    this.close();
  }

  /** Ends the connection after all sent data. */
  close(): void {
    this.socket.close();
  }

  /** Breaks the connection off, as a bad network does. */
  hangUp(): void {
    this.socket.terminate();
  }

  private async onFrame(data: Buffer): Promise<void> {
    const { command, sequence, body } = unpackFrame(data);
    const name = NAMES.get(command);
    if (!name) throw new Error(`unknown command ${command}`);
    const trial = this.world.trials.take(name, Buffer.from(body).toString('latin1'));
    if (trial.delay) await pause(trial.delay);
    if (trial.drop) return this.hangUp();
    if (trial.silent) return;

    const message = COMMANDS[name][1];
    const request = message ? this.schema.decode(message, body) : null;
    if (trial.first) this.held ??= [];
    const reply = trial.error ? new Refusal(trial.error) : await this.answer(name, request);
    if (trial.late) await pause(trial.late);
    await trial.change?.(reply);
    const answerName = replyName(name);
    const held = this.held ?? [];
    this.held = null;
    this.send(answerName, answerName === name ? sequence : 0, reply, trial);
    for (const frame of held) this.socket.send(frame);
  }

  private async answer(name: CommandName, request: unknown): Promise<object> {
    try {
      const handle = this.requests[name] as ((session: Session, request: unknown) => object | undefined) | undefined;
      if (!handle) throw new Error('no area of the stand-in answers it');
      const reply = (await handle(this, request)) ?? {};
      if (this.enteredRole) for (const area of this.world.areas) area.settle?.(this.enteredRole);
      return reply;
    } catch (error) {
      if (error instanceof Refusal) return error;
      console.error(`${name}:`, error);
      return new Refusal(-1);
    }
  }

  /** The result always goes out, even 0: a reply without a body would reach nobody's callback. */
  private send(name: CommandName, sequence: number, content: object | null, { cut, bare }: Trial = {}): void {
    const [command, , message] = COMMANDS[name];
    const field = message && this.schema.resultField(message);
    const result = (code: number) => (field ? { [field]: code } : {});
    const fields = content instanceof Refusal ? result(content.code) : { ...(bare ? {} : result(0)), ...content };
    const body = message ? this.schema.encode(message, fields).subarray(0, cut) : new Uint8Array();
    const frame = packFrame({ command, sequence, body });
    if (this.held) this.held.push(frame);
    else this.socket.send(frame);
  }

  private fail(error: unknown): void {
    console.error('game server:', error);
    this.hangUp();
  }
}

/** Takes over the connections of an HTTP server that want to speak to the game server. */
export function gateway(world: World) {
  const schema = new Schema();
  const requests: Requests = Object.assign({}, ...world.areas.map(area => area.requests));
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 1 << 20 });
  return (request: IncomingMessage, socket: Socket, head: Buffer): void => {
    sockets.handleUpgrade(request, socket, head, client => new Session(world, schema, requests, client));
  };
}
