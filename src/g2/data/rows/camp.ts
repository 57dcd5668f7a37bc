import type { Dictionary } from 'engine';
import type { Set } from 'g/common/Set';
import type {
  FurnFuncCollector,
  FurnFuncParamBox,
  FurnFuncParamEnter,
  FurnFuncParamMake,
  FurnFuncParamPetContainer,
  FurnFuncParamPlant,
} from 'g2/data/structCells';
import type { Path, Point, Program, Text, Unlock, WithID } from './cells';

/** Camps, their rooms and the furniture in them. */
export interface CampCells {
  Camp: WithID & {
    /** Layout of the camp's surroundings. */
    Stage: string;
    /** Grid cells around the entrance that take rooms. */
    Left: number;
    Top: number;
    Right: number;
    Bottom: number;
    Width: number;
    Height: number;
    /** Height of the ground line, as a fraction. */
    GroundPos: number;
    LeftMargin: number;
    PaddingX: number;
    PaddingY: number;
    CampNodeOffsetY: number;
    EnableEditMode: boolean;
    EnableShare: boolean;
    MaxNode: number;
    MaxAuth: number;
    /** Rows of CampNode that can be built. */
    CampNodeEnables: number[];
    NodeMappings: number[];
  };
  CampNode: WithID & {
    Name: Text;
    Des: Text;
    InitSkinID: number;
    IsRoof: boolean;
    /** x, y, width, height in the room picture. */
    WallRect: number[];
    FloorRect: number[];
  };
  CampNodeLv: WithID & {
    CampNodeID: number;
    Lv: number;
    Cost?: Program;
    Thumb: Path;
    Des: Text;
    Area: number;
    /** Rows of CampFurn, in display order. */
    FurEnables: number[];
  };
  CampNodeSkin: WithID &
    Unlock & {
      Name: Text;
      Des?: Text;
      CampNodeID: number;
      Bg: Path;
      Thumb: Path;
      ShowInnerPic: boolean;
      CellBgPic: Path;
    };
  CampFurn: WithID & {
    Name: Text;
    Des: Text;
    /** Players may name a piece. */
    EnableName: boolean;
    Area: number;
    PosType: number;
  };
  CampFurnLv: WithID & {
    FurnId: number;
    Lv: number;
    Name: Text;
    /** Furniture functions and the labels of their tabs; parallel lists. */
    Funcs: number[];
    FuncNames: Text[];
    /** Structured cells, see `parseStructData`. */
    FuncParamEnter?: string;
    FuncParamBox?: string;
    FuncParamMake?: string;
    FuncParamPlant?: string;
    FuncParamPetContainer?: string;
    FuncParamCollector?: string;
    DesHTML: Text;
    UpgradeDesHTML?: Text;
    Pic: Path;
    Anchor: Point;
    CreateScale: number;
    ListScale: number;
    Cost?: Program;
  };
  /** Levels of access that a room can give to league members. */
  CampAuth: WithID & { Name: Text; HtmlDes: Text; Selectable: boolean };
  FurnSkin: WithID & Unlock & { FurnID: number; Name: Text; Pic: Path; Anchor: Point; ListScale: number };
  MakeRecipe: WithID & {
    Name: Text;
    Category: number;
    ItemID: number;
    Cost: Program;
    /** Seconds for one piece. */
    Time: number;
    /** Most pieces in one order; 0 for no limit. */
    Max: number;
  };
  MakeCategory: WithID & { Name: Text };
  Plant: WithID & {
    Name: Text;
    ItemID: number;
    PlantCost: Program;
    /** Seconds. */
    GrowTime: number;
    GrowingPic: Path;
    GrowingPicPrivot: Point;
    GrowingPicUIScale: number;
    GrowingPicFurnScale: number;
    CompletePic: Path;
    CompletePicPrivot: Point;
    CompletePicUIScale: number;
    CompletePicFurnScale: number;
  };
}

export interface CampDerived {
  /** Ids of the room's skins; absent when it has none. */
  CampNode: { Skins?: Set<number> };
  CampFurn: {
    /** Ids of the furniture's skins; absent when it has none. */
    Skins?: Set<number>;
    /** Recipe id to the level that unlocks it, category id to recipe ids; absent when it makes nothing. */
    makeRecipeTable?: Dictionary<number, number>;
    makeCategoryReceips?: Dictionary<number, number[]>;
    /** Plant id to the level that unlocks it, and all plant ids; absent when nothing grows in it. */
    plantTable?: Dictionary<number, number>;
    plantList?: number[];
  };
  CampFurnLv: {
    /** Ids of the level's functions, and their parameters where the row has the cell. */
    FuncMap: Set<number>;
    FuncParamEnterST?: FurnFuncParamEnter;
    FuncParamBoxST?: FurnFuncParamBox;
    FuncParamMakeST?: FurnFuncParamMake;
    FuncParamPlantST?: FurnFuncParamPlant;
    FuncParamPetContainerST?: FurnFuncParamPetContainer;
    FuncParamCollectorST?: FurnFuncCollector;
  };
}
