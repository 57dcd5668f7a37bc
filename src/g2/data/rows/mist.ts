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
  };
  MistBuff: WithID & { Type: number; Category: number; Icon: Path; ShowIconBg: boolean };
  MistBuffLv: WithID & {
    BuffCfgID: number;
    Lv: number;
    Name: Text;
    Des: Text;
    ShopPrice: number;
    SpecialProperties: Pairs;
    EquipCfgID: number;
    SkillCfgID: number;
  };
  /** Pages as parallel lists. */
  MistStory: WithID & { Texts: Text[]; NextBtnNames: Text[]; Outlooks: number[] };
}

export interface MistDerived {
  /** Difficulty and level n stand at n - 1. */
  Mist: { Difficulties: Row<'MistDiffculty'>[] };
  MistBuff: { Lvs: Row<'MistBuffLv'>[] };
}
