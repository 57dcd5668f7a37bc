// What the stand-in's services share for as long as it runs.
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
  /** All who live here, also those whose players are away. */
  readonly roles = new Set<Role>();
  /** Seconds by which this world's clock is ahead of the real one. */
  clockOffset = 0;
  /** Whether who makes a role is led by the hand. Roles that players remember never are. */
  leadsNewRoles = true;
  /** Whether who has given no real name is kept out, or may play for a while each day. */
  needsRealNames = false;
  limitsPlayTime = false;
  /** Whether one of the game servers is in maintenance. Nobody can delete an account then. */
  isRepairing = false;
  /** How long a fight waits for those who don't say that they are ready. */
  lobbySeconds = 10;
  private readonly timers = new Set<NodeJS.Timeout>();
  /** Host and port of the game server; HTTP pages for players lie there too. */
  gameAddress = '';

  constructor(
    readonly areas: Area[] = [],
    /** Tells the person who runs the servers something, such as a verification code. */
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

  /** Those in the game. */
  get players(): Session[] {
    return [...this.sessions].filter(session => session.isPlaying);
  }

  /** Runs something again and again, as long as the servers run. Gives back what ends it earlier. */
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
/** Of a moment in seconds: a number for each day of the calendar that all players share, that of UTC+8. Day 4 was a Monday. */
export const dayOf = (seconds: number): number => Math.floor((seconds / 3600 + 8) / 24);
/** How far a clock must be ahead for the next of these days to begin. */
export const secondsToTomorrow = (): number => DAY - ((Math.floor(Date.now() / 1000) + 8 * 3600) % DAY);

/**
 * State that an area keeps for a world, a role or a session, made when first asked for:
 * `const bagOf = stateOf((role: Role) => ({ items: [] }))`, then `bagOf(session.role).items`.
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

/** Thrown by any request: the client gets this code alone. Codes go by their name in the table of errors. */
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
