import type { Path, Program, Text, WithID } from './cells';

/** People, quests, guides and told scenes. */
export interface StoryCells {
  NPC: WithID & {
    Name: Text;
    Des: Text;
    Outlook: number;
    InitStatus: number;
    EquipModify: boolean;
    EquipModifyTalk?: Text;
    /** Talk ids by relationship level: Talks1 for level 0 ... */
    [talks: `Talks${number}`]: number[] | undefined;
  };
  NPCFavorite: WithID & { NPCID: number; ItemID: number; ItemCount: number; RS: number };
  NPCShop: WithID & {
    NPCID: number;
    ItemID: number;
    ItemCount: number;
    Cost: Program;
    CountLimit: number;
    CountReset: number;
    NPCRSLimit: number;
    EnableBuyPlan: boolean;
  };
  /** Keyed by NPC id. */
  NPCRankList: WithID & { Title: Text; RankList: number[] };
  RankingList: WithID & { Name: Text };

  Quest: WithID & {
    Name: Text;
    DesHtml: Text;
    Type: number;
    Category: number;
    IntParams: number[];
    IssueNPC: number;
    CompleteNPC: number;
    IssueTalk: number;
    CompleteTalk: number;
    AcceptOption: Text;
    RejectOption: Text;
    SubmitOption: Text;
    CommitReward?: Program;
    /** Effects that the server has without showing them as a reward. */
    Aftermath?: Program;
    CommitActivityPoint: number;
    PreQuestID: number;
    MaxComplete: number;
    RSLimit: number;
    EndMode: number;
    CounterReset: number;
    ActiveReset: number;
    ProgressReset: number;
  };
  /** Keyed by the activity points that open the box. */
  QuestActivityReward: WithID & { RewardItem: number; Des: Text };

  /** One row a step; the steps of a guide share its id. */
  Guides: WithID & {
    /** Number to record when the player moves on; 0 for none. */
    Close: number;
    /** Class of the view and name of the control that the player shall press. */
    View?: string;
    Control?: string;
    Hint?: Text;
    /** Any tap goes on. */
    AnyTap: boolean;
    /** Steps behind the last one lead players back who have left the way. */
    WayBack?: boolean;
    /** The node where the step is shown; absent for all. */
    Node?: number;
  };
  Help: WithID & { DesHtml: Text };
  BlackScreen: WithID & {
    Name: string;
    /** A script, or the language id of one. */
    Content: Text;
    DefaultWait?: number;
  };

  Maze: WithID & {
    DocumentIds: number[];
    /** One for each ending; parallel lists. */
    EndingVariableNames: string[];
    EndingNames: Text[];
    EndingRewards: Program[];
    LockedRewardItemNames: Text[];
  };
  MazeDocument: WithID & { Name: Text; Content: string };
  MsgIcon: WithID & { Icon: Path };
}

export interface StoryDerived {
  /** Ids of the quests that the NPC hands out, and of those that it takes in. */
  NPC: { issueQuests: number[] | null; completeQuests: number[] | null };
}
