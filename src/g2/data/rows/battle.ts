import type { Pairs, Path, Program, Text, WithID } from './cells';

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
  BattleUnit: WithID & {
    Name: Text;
    /** Above 0 for a creature that can be caught. */
    PetDrop: number;
    AttackAudio: number;
    /** From here on for the servers alone. */
    Outlook: number;
    Properties: Pairs;
    /** The spoils of the monster. */
    Spoils: Program;
  };
  /** For the servers alone. */
  BattleGroup: WithID & { Units: number[] };
  Monster: WithID & { BattleGroup: number };
  Pata: WithID & { BattleGroup: number };
}
