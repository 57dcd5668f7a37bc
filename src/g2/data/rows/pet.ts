import type { Dictionary } from 'engine';
import type { Pairs, Path, Program, Text, WithID } from './cells';
import type { Row } from './index';

export interface PetCells {
  Pet: WithID & {
    Name: Text;
    DefaultPetOutlook: number;
    BaseProperties: Pairs;
    /** Base item id, food a piece ... */
    Foods: Pairs;
    /** By kind of growth. */
    MaxGrowth: number[];
    PetSkillSlotInit: number;
    PetSkillSlotUnlockLv: number[];
  };
  PetOutlook: WithID & { PetID: number; Outlook: number; InitStatus: boolean; UnlockDes?: Text };
  PetEvoLv: WithID & {
    PetCfgID: number;
    EvoLV: number;
    Talent: number;
    Cost?: Program;
    DestHTML?: string;
    UnlockOutlook: number;
    DisplayInDialog: boolean;
  };
  PetTalent: WithID & {
    Name: Text;
    Icon: Path;
    Des1: Text;
    Des2: Text;
    PropertyIds: number[];
    PropertyModes: number[];
    PropertyValues: number[];
  };
}

export interface PetDerived {
  Pet: {
    /** Property id to value, base item id to food. */
    BasePropertiesDic: Dictionary<number, number>;
    FoodsDic: Dictionary<number, number>;
    /** Ids of the pet's looks; absent when it has none. */
    PetOutlooks?: number[];
    /** Evolution level n stands at n. */
    EvoLvs: Row<'PetEvoLv'>[];
    /** Evolution levels with a figure in the dialog. */
    EvoOutlooks: number[];
  };
}
