import type { Path, Text, WithID } from './cells';

export interface BattleCells {
  BattleBuff: WithID & {
    BuffIcon: Path;
    /** Parallel lists. */
    Properties: number[];
    PropertyModes: number[];
    PropertyValues: number[];
    Conds: number[];
  };
  BattlePosEffect: WithID & { Display: Path };
  BattleUnit: WithID & { Name: Text; PetDrop: number; AttackAudio: number };
  /** For the servers alone. */
  BattleGroup: WithID & { Units: number[] };
  Monster: WithID & { BattleGroup: number };
  Pata: WithID & { BattleGroup: number };
}
