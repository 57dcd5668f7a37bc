import type { Dictionary } from 'engine';
import type { Set } from 'g/common/Set';
import type { Pairs, Path, Program, Text, Unlock, WithID } from './cells';

/** Items, gear, special weapons and vehicles. Item tables are keyed by base id. */
export interface ItemCells {
  Item: WithID & {
    Name: Text;
    Des: Text;
    /** 1 to 5. */
    Quality: number;
    Icon: Path;
    SmallIcon?: Path;
    Type: number;
    /** The yield of one piece when it is taken apart: item id, count ... */
    DecomposeItems: Pairs;
    Tags: string[];
  };
  /** An item is gear exactly when it has a row here. */
  ItemEquip: WithID & {
    Slot: number;
    WeaponType: number;
    /** Rows of Avatar. */
    MaleAvatar: number;
    FemaleAvatar: number;
    /** Raw units; 0 for gear that never breaks. */
    MaxDurability: number;
    RepairCost?: Program;
    /** Base id of the ammunition, 0 for none, and rounds an attack. */
    Ammo: number;
    AmmoCost: number;
    AttackAudio: number;
    /** Modification: caps and highest progress by rank. */
    CanModify: boolean;
    ModifyCapCost: number[];
    MaxModifyP: number[];
    /** Slots for parts, and the part types they take; empty for all. */
    EmbedSlot: number;
    EmbedTypes: string[];
    EquipLvLimit: number;
    /** Five numbers a property: id, value shown, three for the server. */
    Property: number[];
  };
  ItemEmbedPart: WithID & { Type?: string; Property: Pairs };
  ItemThrow: WithID & {
    Des: Text;
    SkillID: number;
    /** The number that can be used in one battle; 0 for no limit. */
    BattleMaxCount: number;
    TouchMode: number;
    ThrowMaxOffset: number;
    PosSpanMode: number;
    PosRadius: number;
  };
  ItemUse: WithID & {
    ItemUseMode: number;
    /** The number of pieces that the batch button uses; 0 for no such button. */
    BatchUseCount: number;
    BtnName: Text;
    UnitName: Text;
    /** One for each choice of a gift pack. */
    SelectionUpdates: Program[];
  };
  SpecialWeapon: WithID & {
    Name: Text;
    Des: Text;
    Icon: Path;
    Pic: Path;
    MaleAvatar: number;
    FemaleAvatar: number;
    UnlockCost?: Program;
    /** Skill against monsters, skill against players. */
    SkillIDs: number[];
    /** Seconds after the start of a battle. */
    PrepareTime: number;
    /** The ammunition of its skill, named here to show how much is left. */
    Ammo: number;
  };
  /** Vehicles. */
  Zaiju: WithID &
    Unlock & {
      Name: Text;
      Des: Text;
      Icon: Path;
      Quality: number;
      Outlook: number;
      /** Tank size, and fuel: base item id, units a piece ... */
      MaxValue: number;
      ValueItems: Pairs;
      DisplayOrder: number;
    };
}

export interface ItemDerived {
  ItemEquip: { EmbedTypesSet: Set<string> };
  /** Property id to value. */
  ItemEmbedPart: { PropertyDic: Dictionary<number, number> };
  /** Base item id to fuel units. */
  Zaiju: { ValueItemDic: Dictionary<number, number> };
}
