import type { Dictionary } from 'engine';
import type { BattleProgram } from 'g2/info/BattleProgram';
import type { Pairs, Path, Program, Text, Unlock, WithID } from './cells';
import type { Row } from './index';

/** Properties, backgrounds, knowledge, skills and looks of roles. */
export interface RoleCells {
  Property: WithID & {
    Name: Text;
    Des: Text;
    HelpID: number;
    /** 0 for a plain number, else a percentage. */
    Percent: number;
    /** Property that holds the maximum; 0 for none. */
    MaxProperty: number;
    IsPetProperty: boolean;
    PetName?: Text;
    /** The kind of growth that raises it in pets, negative for none, and its gain for each level and point. */
    PetGrowth: number;
    PetRatio: number;
  };
  Background: WithID & { Name: Text; Des: Text; Status: number; MainKnowledgeID: number };
  RoleBuff: WithID & {
    Name: Text;
    Des: Text;
    IncDec: number;
    /** Seconds; 0 or less for no end. */
    LastTime: number;
    AddMsg?: Text;
    DeleteMsg?: Text;
    IsCritical: boolean;
    /** For the server: gains at each recovery of the role, and changes of its properties while it lasts. */
    Recovery?: Pairs;
    Property?: Pairs;
    /** For the server: the property that shortens it. */
    Resistance?: number;
  };
  /** `Property` holds the talent's changes to the role's properties. */
  RoleTalent: WithID & { Name: Text; Des: Text; Icon: Path; CapCost: number; Property: Pairs };
  Knowledge: WithID & {
    Name: Text;
    Des: Text;
    Icon: Path;
    Category: number;
    PreKnowledge: number;
    PreKnowledgeLv: number;
  };
  KnowledgeCategory: WithID & { Name: Text; TabSkin: Path };
  KnowledgeLv: WithID & { KnowledgeId: number; Lv: number; MaxExp: number; DesHtml: Text };
  Skill: WithID & {
    Name: Text;
    Des: Text;
    Type: number;
    /** The background that can learn it; 0 for all. */
    RoleBackground: number;
    /** Slots may hold it at a lower level. */
    EquipSelectLv: boolean;
    /** Skill that a specialisation belongs to. */
    ZJParentID: number;
    TupoCost?: Program;
    Audio: number;
  };
  SkillLv: WithID & {
    SkillId: number;
    Lv: number;
    Icon: Path;
    DesHtml: Text;
    MaxExp: number;
    /** Battle conditions. */
    Requires?: string;
    ZJUpgradeCost?: Program;
  };

  /** Kinds of face parts, with the part each gender starts with. */
  NielianType: WithID & { Name: Text; MaleDefault: number; FemaleDefault: number };
  /** Face parts. */
  Nielian: WithID & { Type: number; Gender: number; Icon: Path; Avatar: number };
  Avatar: WithID & { AvatarParts: number[] };
  /** One picture of a paper doll in its box of 520 by 780. */
  AvatarPart: WithID & {
    Name: string;
    Pic: Path;
    Zorder: number;
    X: number;
    Y: number;
    Tags: string[];
    /** Parts that are not drawn beside this one. */
    ConflictAvatars: number[];
  };
  Outlook: WithID & {
    Type: number;
    Pic?: Path;
    /** The anchor of the picture. */
    PicAnchorX?: number;
    PicAnchorY?: number;
    Gender: number;
    Avatars: number[];
    /** NielianType id, Nielian id ... */
    Nielian: Pairs;
    Equips: number[];
    WeaponSlot: number;
    /** Anchor x, y and scale for one usage. */
    [dimention: `Dimention${string}`]: number[] | undefined;
  };
  Dress: WithID &
    Unlock & {
      Name: Text;
      Des?: Text;
      Slot: number;
      MaleIcon: Path;
      FemaleIcon: Path;
      MaleAvatar: number;
      FemaleAvatar: number;
    };

  GeneSlot: WithID & {
    SlotTypeCfgID: number;
    UnlockRoleLV: number;
    Des: Text;
    ActiveCost?: Program;
    X: number;
    Y: number;
    FlipH: boolean;
  };
  GeneSlotType: WithID;
  GeneSlotTypeLv: WithID & {
    SlotTypeCfgID: number;
    Lv: number;
    Name: Text;
    Icon: Path;
    HelpID: number;
    UpgradeCost?: Program;
    GenPropertyIds: number[];
    /** Nine numbers for each of the ids. */
    GenPropertySections: number[];
  };
  GeneProperty: WithID & { Name: Text; ValueDisplayMode: number };
}

export interface RoleDerived {
  /** Absent when the level has no conditions. */
  SkillLv: { RequiresProgram?: BattleProgram };
  /** Ids of the specialisations of the skill. */
  Skill: { ZJSkills: number[] | null };
  /** Levels in order: level n stands at n - 1. */
  GeneSlotType: { Lvs: Row<'GeneSlotTypeLv'>[] };
  /** Gene property id to its highest value. */
  GeneSlotTypeLv: { PropertyMaxDic: Dictionary<number, number> };
}
