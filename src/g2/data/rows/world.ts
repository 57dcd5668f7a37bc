import type { Dictionary } from 'engine';
import type { Set } from 'g/common/Set';
import type { Pairs, Path, Point, Program, Text, WithID } from './cells';

/** A map picture cut into tiles. */
interface TiledMap {
  GridW: number;
  GridH: number;
  CellW: number;
  CellH: number;
  BgPath: Path;
}

/** Worlds, regions, nodes and their objects. */
export interface WorldCells {
  World: WithID & TiledMap & { Name: Text };
  Region: WithID & TiledMap & { Name: Text; WorldId: number; X: number; Y: number; WorldIcon: Path };
  Node: WithID & {
    Name: Text;
    DesHTML: Text;
    Region: number;
    /** Pixels on the region map. */
    X: number;
    Y: number;
    RegionIcon: Path;
    DlgPic: Path;
    Bg: Path;
    /** Radiation. */
    Rad: number;
    /** Row of NodeGrid that places the objects; 0 for the default of the game. */
    NodeGridId: number;
    NodeObjTableID: number;
    /** Row of Camp; 0 where no camp can stand. */
    Camp: number;
    CanMoveIn: boolean;
    ExploreEngCost: number;
    /** Pictures over the background while a weather lasts; parallel lists. */
    WeatherID: number[];
    WeatherBg: Path[];
    /** Auto-play: whether it is allowed, its options and their rules; parallel lists. */
    SupportGJ: boolean;
    GJOptionNames: Text[];
    GJOptionValues: string[];
    PVP: boolean;
    HasSpecialAffair: boolean;
    EnableLeagueSL: boolean;
  };
  Path: WithID & { Node1: number; Node2: number; EngCost: number };
  /** Places in a node scene: x0, y0, x1, y1 ... */
  NodeGrid: WithID & { PosTable: number[] };
  /** Keyed by node id. */
  NodePetGoout: WithID & { Des: Text };
  /** Territory battle of a node, keyed by node id. Times in seconds. */
  NodeTBattle: WithID & {
    TBattleEnrollTime: number;
    TBattlePrepareTime: number;
    TBattleFightingTime: number;
    /** League materials that a declaration costs. */
    EnrollCost: Pairs;
    LeagueLvLimit: number;
    ExploreEngCost: number;
    Reward: Program;
    RewardName: Text;
    RewardDes: Text;
    Morale2MaxHPRatio: number;
    Morale2AtkRatio: number;
    StrongHoldName: Text;
    StrongHoldPic: Path;
    StrongHoldPos: Point;
    StrongHoldResetTime: number;
    StrongHoldExitCDTime: number;
    Bg: Path;
  };
  NodeObj: WithID & { ObjType: number; ObjId: number; Name: Text; Icon: Path };
  /** Objects of a node and their places, parallel lists. */
  NodeObjTable: WithID & { ObjIDs: number[]; PosIds: number[] };
  /** Keyed by the hour of the day. */
  Time: WithID & { Name: Text; Notify?: Text; IsDeepNight: boolean };
  Weather: WithID & { Name: Text; Des: Text; Msg?: Text; Icon: Path; Temp: number };
  Affair: WithID & {
    Name: string;
    Outlook: number;
    DesHTML: Text;
    Audio: number;
    /** One for each interaction; the lists below are parallel and may be shorter. */
    InteractionNames: Text[];
    InteractionDess: Text[];
    InteractionWaitSeconds: number[];
    InteractionAudios: number[];
    InteractionEngCosts: number[];
    InteractionCosts: Program[];
    InteractionRewards: Program[];
    InteractionDrops: number[];
    /** The tag by which auto-play finds its rule. */
    Tag?: string;
    ActionIneractionIndex: number;
    EscapeInteractionIndex: number;
    GJDefaultAction: boolean;
  };
  MonsterTide: WithID & { Name: Text };
  MonsterTideLv: WithID & {
    MonsterTideID: number;
    Lv: number;
    /** Seconds. */
    WaitTime: number;
    LastTime: number;
    WaitStrShort: Text;
    WaitStrLong: Text;
    LastStrShort: Text;
    EndStr: Text;
    LvName: Text;
    GuiMoName: Text;
    TintColor: string;
    MaxConsumeAmounts: number[];
    DlgPic: Path;
    MapIconPic: Path;
    ScrollMsgCreate?: Text;
    ScrollMsgStart?: Text;
    ScrollMsgComplete?: Text;
    ScrollMsgTimeup?: Text;
  };
  /** For the servers alone. */
  Explore: WithID & { NodeID: number; AffairIDs: number[] };
  /** Results of using an item, or finds in a place: one of several. */
  Drop: WithID & { Update?: Program; RandomUpdates?: Program[] };
}

export interface WorldDerived {
  Region: {
    /** Ids of the nodes, pet go-out nodes and mist maps of the region, in the order of their tables. */
    NodeIds: number[];
    PetGooutNodeArray: number[] | null;
    Mists: number[] | null;
  };
  Node: {
    /** Ids of the NPCs that stand in the node. */
    extNPCIDS: Set<number>;
    /** Weather id to picture. */
    weatherBgTable: Dictionary<number, Path>;
  };
}
