import type { Program, Text } from './cells';

/** The one row of settings for the whole game, read with `lookupGame`. */
export interface GameCells {
  // Paper dolls: avatars of the bare body, and anchor x, y and scale for each usage of a figure.
  AvatarMale: number[];
  AvatarFemale: number[];
  [dimention: `AvatarDimention${string}`]: number[];
  /** Slots of the wardrobe, in tab order. */
  DressSlots: number[];

  // Roles.
  MaxRoles: number;
  RoleNameMax: number;
  /** Story told to a new role. */
  NewRoleBlackScreen: number;
  /** The value that stands for 100 %. */
  PercentBase: number;
  /** Share of life and defence that a point of radiation too many takes. */
  RadRatio: number;
  PKYellow: number;
  BuffDialogDes1: Text;
  BuffDialogDes2: Text;
  SkillSlotDes: Text;
  SkillSlotsUnlockLv: number[];
  RoleRelationFriendMax: number;
  RoleRelationBlackMax: number;

  // Account safety.
  FCMInitMinutes: number;
  FCMWarnMinutes: number;
  /** Seconds. */
  SecondPwdResetWaitTime: number;

  // The world.
  NodeGridId: number;
  /** Seconds; 0 explores at once. */
  NodeExploreWaitTime: number;
  ExploreAudio: number;
  NeiguaLvLimit: number;
  /** Relationship value at which each level begins; the last entry closes the list. */
  NPCRS: number[];
  /** The names themselves. */
  NPCRSNames: string[];

  // Gear.
  EquipPlanMax: number;
  EquipRepairRatio: number;
  MaxModifyP: number[];
  GeneLvNameColors: string[];
  GeneLockCost: Program;
  GeneSlotMutateCosts: Program[];

  // Battle.
  BattleGlobalCD: number;
  BattleStandPos: number[];
  BattleStandPosPetOffsets: number[];
  BHAttackAudio: number;
  BattleDamageMaleSounds: number[];
  BattleDamageFemaleSounds: number[];
  HPGrid1: number;
  HPGridInterval1: number;
  HPGridInterval2: number;
  HPGridMax: number;
  /** Seconds. */
  QCTimeout: number;

  // Camp.
  CampNodeCostRatio: number;
  FurnNameMax: number;

  // Pets.
  /** Experience from level n to the next at n - 1. */
  PetExps: number[];
  PetGrowthBase: number;
  PetGrowthMax: number[];
  PetNameMax: number;
  PetMaxFood: number;
  PetBattleConsumeFood: number;
  PetEvoLvLimit: number;
  PetExpItemHi: number;
  PetExpItemHiInc: number;
  PetExpItemLo: number;
  PetExpItemLoInc: number;
  PetReleaseExpRatio: number;
  PetReleaseQualityUpdates: Program[];
  PetGooutFoodCost: number;
  /** Seconds. */
  PetGooutTime: number;

  // League and territory battle.
  CreateLeagueCap: number;
  LeagueMaxRequests: number;
  LeaguePerkDes: Text;
  LeaguePerkFetchJoinTimeLimit: number;
  LeagueSLMaxCount: number;
  /** Last rank of each span; one more reward than spans is for all ranks behind. */
  LeagueSLRewardSpans: number[];
  LeagueSLRewards: Program[];
  LeagueSLWaveScores: number[];
  TBattleEnrollLeagueLv: number;
  TBattleFightingDes: Text;
  TBattleMaxSHLog: number;

  // Mist.
  MistMaxDailySweepCount: number;
  MistShopRefreshExplorePointCost: number;

  // Money and market.
  CanGuestRecharge: boolean;
  FirstRechargeDes: Text;
  FirstRechargeReward: Program;
  MonthCardDes: Text;
  MonthCardReward: Program;
  /** Hours. */
  BMartExpireTime: number;
  BMartMaxSellSlot: number;
  BMartPriceMin: number;
  BMartPriceMax: number;
  BMartTaxRatio: number;
  MonthcardAddBMartSellSlot: number;
  MonthcardBMartTaxReduction: number;
}
