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
    /** The fourth number 1: the next round begins when it is done. */
    FinishProcess: number[];
    ClickStory: number;
    /** From here on only the server reads. How likely it comes up; 0 for what comes by itself. */
    Luck: number;
    /** The first round in which it does. */
    From: number;
    /** Explore points: at least, at most. */
    Points: number[];
    /** Percent of health, and san, that come back. */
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
    /** Of a pet. */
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
    /** From here on only the server reads. What it adds in a fight; all numbers of a pet. */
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
