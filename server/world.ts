// State that all services of the stand-in share.
import type { Cells } from 'g2/data/rows';
import type { Area } from './area';
import type { Session } from './gateway';
import type { Role } from './role';
import { lookup, rows, type TableWithIDs } from './tables';
import { Trials } from './trials';

export class World {
  readonly trials = new Trials();
  /** Connections to the game server. */
  readonly sessions = new Set<Session>();
  /** All roles, including those whose players are away. */
  readonly roles = new Set<Role>();
  /** Seconds by which this world's clock is ahead of the real one. */
  clockOffset = 0;
  /** Whether new roles are led by guides. Roles that the client remembers from earlier servers never are. */
  leadsNewRoles = true;
  /** Whether players without a real name are kept out, or may only play for a while each day. */
  needsRealNames = false;
  limitsPlayTime = false;
  /** Whether one of the game servers is in maintenance. Then nobody can delete an account. */
  isRepairing = false;
  /** Seconds for which a fight waits for players who don't say that they are ready. */
  lobbySeconds = 10;
  private readonly timers = new Set<NodeJS.Timeout>();
  /** Host and port of the game server, which also has HTTP pages for players. */
  gameAddress = '';

  constructor(
    readonly areas: Area[] = [],
    /** Tells the person who runs the servers a line, such as a verification code. */
    readonly tell: (line: string) => void = () => {},
  ) {}

  now(): number {
    return Date.now() + this.clockOffset * 1000;
  }

  nowSec(): number {
    return Math.floor(this.now() / 1000);
  }
  get day(): number {
    return dayOf(this.nowSec());
  }

  /** Sessions with a role in the game. */
  get players(): Session[] {
    return [...this.sessions].filter(session => session.isPlaying);
  }

  /** Runs a function again and again, as long as the servers run. The returned function ends it earlier. */
  every(milliseconds: number, work: () => void): () => void {
    const timer = setInterval(work, milliseconds);
    this.timers.add(timer);
    return () => {
      clearInterval(timer);
      this.timers.delete(timer);
    };
  }
  stopTimers(): void {
    for (const timer of this.timers) clearInterval(timer);
  }

  passTime(): void {
    for (const area of this.areas) area.passTime?.(this);
  }
}

const DAY = 24 * 3600;
/**
 * The number of the day of a time in seconds, by the calendar that all players share, that of UTC+8. Day 4 was a
 * Monday.
 */
export const dayOf = (seconds: number): number => Math.floor((seconds / 3600 + 8) / 24);
/** Seconds by which a clock must be ahead for the next of these days to begin. */
export const secondsToTomorrow = (): number => DAY - ((Math.floor(Date.now() / 1000) + 8 * 3600) % DAY);

/**
 * State that an area keeps for a world, a role or a session, made when it is first used: `const bagOf = stateOf((role:
 * Role) => ({ items: [] }))`, then `bagOf(session.role).items`.
 */
export function stateOf<Owner extends object, State>(make: (owner: Owner) => State): (owner: Owner) => State {
  const states = new WeakMap<Owner, State>();
  return owner => {
    let state = states.get(owner);
    if (state === undefined) {
      state = make(owner);
      states.set(owner, state);
    }
    return state;
  };
}

/** Thrown by any request: the client only gets this code. Codes have names in the table of errors. */
export class Refusal extends Error {
  readonly code: number;

  constructor(reason: string | number) {
    super(`refused: ${reason}`);
    this.code = typeof reason === 'number' ? reason : errorCode(reason);
  }
}

/** `need(row, 'ERR_...')` refuses a request without it. */
export function need(holds: unknown, reason = 'ERR_INVALID_PARAMS'): asserts holds {
  if (!holds) throw new Refusal(reason);
}
export function needRow<T extends TableWithIDs>(table: T, id: number | null | undefined): Cells[T] {
  const row = lookup(table, id);
  need(row);
  return row;
}

function errorCode(name: string): number {
  const row = rows('ErrorCode').find(({ ProgramName }) => ProgramName === name);
  if (!row) throw new Error(`${name} is not in the table of errors`);
  return -row.ID;
}
