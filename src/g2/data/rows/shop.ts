import type { Path, Program, Text, WithID } from './cells';

/** Money, rewards and events. */
export interface ShopCells {
  Wallet: WithID & { Name: Text; Icon: Path };
  Recharge: WithID & {
    Name: Text;
    Des: Text;
    Icon: Path;
    Type: number;
    Category: number;
    Price: number;
    MoneySign: string;
    IAPID: string;
    WalletType: number;
    WalletValue: number;
    BuyLimit: number;
    ResetMode: number;
    DisplayOrder: number;
    /** Server time in seconds; 0 for no end. */
    ExpireTime: number;
    MonthCardDays: number;
    Update?: Program;
    FirstRewardItem: number;
    FirstRewardItemCount: number;
  };
  TotalRecharge: WithID & { TotalRecharge: number; Reward: Program };
  /** Keyed by the day. */
  Day7: WithID & { MainItem: number; Name: Text; Des: Text; Update: Program };
  /** Keyed by the role's level. */
  LVReward: WithID & { Reward: Program };
  /** Prayers; parallel lists. */
  Qifu: WithID & { ItemID: number; AccReward: Program[]; AccRewardCounts: number[] };
}
