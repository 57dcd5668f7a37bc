import type { Dictionary } from 'engine';
import type { Path, Point, Text, WithID } from './cells';
import type { Row } from './index';

export interface LeagueCells {
  /** Keyed by league level. */
  LeagueLv: WithID & {
    MaxMember: number;
    /** The cost of the step to the next level; parallel lists. */
    UpgradeMaterialIds: number[];
    UpgradeMaterialCounts: number[];
    UpgradeDes?: Text;
    /** Parallel lists. */
    DailyDonateMaterialIds: number[];
    DailyDonateLimits: number[];
  };
  LeagueMaterial: WithID & { Name: Text; Icon: Path; RoleLCInc: number };
  /** ItemID is a bound or unbound id, never a base id. */
  LeagueDonate: WithID & { MaterialID: number; ItemID: number; Ratio: number };
  LeagueBuilding: WithID & { Name: Text; Pic: Path; PicAnchor: Point; PicPos: Point; UnlockLv: number };
  LeagueShop: WithID & {
    ItemID: number;
    ItemCount: number;
    LCCost: number;
    CountLimit: number;
    CountReset: number;
    UnlockLv: number;
  };
}

export interface LeagueDerived {
  /** Item id to the row that takes it. */
  LeagueMaterial: { DonateTable: Dictionary<number, Row<'LeagueDonate'>> };
  /** Material id to limit. */
  LeagueLv: { donateDailyLimitTable: Dictionary<number, number> };
}
