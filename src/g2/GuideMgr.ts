import { Manager } from './Manager';

type Hook = (guideMgr: G2GuideMgr, guide: number, guideRunning: number | null, step: number | null) => void;

/** Leads new players by the hand. */
export class G2GuideMgr extends Manager {
  init(): void {}

  /** Screens call it where a guide may begin or go on. */
  run(_hook: Hook | null): void {}
}
