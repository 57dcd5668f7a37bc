import type { Pairs, Path, Program, Text, WithID } from './cells';
import type { Row } from './index';

export interface MistCells {
  Mist: WithID & {
    Name: Text;
    RegionID: number;
    RegionMapX: number;
    RegionMapY: number;
    MapIcon: Path;
    InitStatus: number;
  };
  MistDiffculty: WithID & {
    MistCfgID: number;
    Diffculty: number;
    Name: Text;
    BgPic: Path;
    EnterPic: Path;
    EndPic: Path;
    FirstReward: Program;
    PredictDrop: Program;
    SweepReward: Program;
    /** One for each round. */
    RoundNodeConfigs: number[];
  };
  MistNode: WithID & {
    Name: Text;
    Type: number;
    IsBoss: boolean;
    Pic: Path;
    Icon: Path;
    StatusIconType: number;
    LastRound: number;
    SanCost: number;
    /** If the fourth number is 1, the next round begins when the node is done. */
    FinishProcess: number[];
    ClickStory: number;
    /** From here on for the server alone. The chance that the node comes up; 0 for nodes with a place of their own. */
    Luck: number;
    /** The first round in which it can come up. */
    From: number;
    /** Explore points: at least, at most. */
    Points: number[];
    /** Percent of health, and sanity, that come back. */
    Heal: number;
    Calm: number;
    /** Rows of BattleUnit. */
    Units: number[];
  };
  MistBuff: WithID & {
    Type: number;
    Category: number;
    Icon: Path;
    ShowIconBg: boolean;
    /** Only the server reads these. */
    Luck: number;
    /** The looks of a pet. */
    Outlook: number;
  };
  MistBuffLv: WithID & {
    BuffCfgID: number;
    Lv: number;
    Name: Text;
    Des: Text;
    ShopPrice: number;
    SpecialProperties: Pairs;
    EquipCfgID: number;
    SkillCfgID: number;
    /** From here on for the server alone. Bonuses in a fight; for a pet all its values. */
    Properties: Pairs;
    /** Percent of health that come back after a fight, and points after each deed. */
    AfterFight: number;
    AfterDeed: number;
    /** Percent of health that enemies lack. */
    Poison: number;
  };
  /** Pages as parallel lists. */
  MistStory: WithID & { Texts: Text[]; NextBtnNames: Text[]; Outlooks: number[] };
}

export interface MistDerived {
  /** Difficulty and level n stand at n - 1. */
  Mist: { Difficulties: Row<'MistDiffculty'>[] };
  MistBuff: { Lvs: Row<'MistBuffLv'>[] };
}
