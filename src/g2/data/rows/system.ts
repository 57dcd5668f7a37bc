import type { Path, Text, WithID } from './cells';

/** Tables of the client itself. */
export interface SystemCells {
  /** Keyed by the code without its sign. ShowMethod: 1 tip, 2 dialog. */
  ErrorCode: WithID & { ProgramName?: string; ErrorMsg: Text; ShowMethod: number };
  DirtyWord: { Word: string };
  /** Sounds of load stage 0 are fetched before the account screens. */
  Audio: WithID & { Name: string; Url: Path; LoadStage: number };
  Effect: WithID & {
    Name: string;
    AnimType: number;
    /** Milliseconds a frame. */
    Interval: number;
    File: Path;
    X: number;
    Y: number;
    PivotX: number;
    PivotY: number;
    Scale: number;
  };
  /** An additional way to show messages with this reason and command. */
  Response: WithID & { Reason: number; NetCmd: number; ResponseType: number };
  TipIcon: WithID & { UpdateType: number; Id: number; Icon: Path };
  /** For the servers alone. */
  Reason: WithID & { Name: string };
  Mail: WithID & { Title: Text; Content: Text };
}
