/** Every table by the name that it has in its file, and the ways in which a table is kept. */
export abstract class TableIds {
  /** The column that holds a row's id. */
  static readonly ID_NAME = 'ID';

  /** Rows by their "ID". */
  static readonly CONFIG_TYPE_DIC = 1;
  /** Rows as a list. */
  static readonly CONFIG_TYPE_ARRAY = 2;
  /** The first row alone. */
  static readonly CONFIG_TYPE_OBJ = 3;

  // The client itself.
  static readonly TABLE_ID_ERROR_CODE = 'ErrorCode';
  static readonly TABLE_ID_DIRTYWORD = 'DirtyWord';
  static readonly TABLE_ID_AUDIO = 'Audio';
  static readonly TABLE_ID_EFFECT = 'Effect';
  static readonly TABLE_ID_GAME = 'Game';
  static readonly TABLE_ID_RESPONSE = 'Response';
  static readonly TABLE_ID_TIPICON = 'TipIcon';
  static readonly TABLE_ID_REASON = 'Reason';
  static readonly TABLE_ID_MAIL = 'Mail';

  // The world.
  static readonly TABLE_ID_WORLD = 'World';
  static readonly TABLE_ID_REGION = 'Region';
  static readonly TABLE_ID_NODE = 'Node';
  static readonly TABLE_ID_PATH = 'Path';
  static readonly TABLE_ID_NODEGRID = 'NodeGrid';
  static readonly TABLE_ID_NODE_OBJ = 'NodeObj';
  static readonly TABLE_ID_NODE_OBJ_TABLE = 'NodeObjTable';
  static readonly TABLE_ID_NODE_PET_GOOUT = 'NodePetGoout';
  static readonly TABLE_ID_NODE_TBATTLE = 'NodeTBattle';
  static readonly TABLE_ID_TIME = 'Time';
  static readonly TABLE_ID_WEATHER = 'Weather';
  static readonly TABLE_ID_AFFAIR = 'Affair';
  static readonly TABLE_ID_EXPLORE = 'Explore';
  static readonly TABLE_ID_DROP = 'Drop';
  static readonly TABLE_ID_MONSTER_TIDE = 'MonsterTide';
  static readonly TABLE_ID_MONSTER_TIDE_LV = 'MonsterTideLv';

  // Roles.
  static readonly TABLE_ID_PROPERTY = 'Property';
  static readonly TABLE_ID_BACKGROUND = 'Background';
  static readonly TABLE_ID_ROLE_BUFF = 'RoleBuff';
  static readonly TABLE_ID_ROLE_TALENT = 'RoleTalent';
  static readonly TABLE_ID_KNOWLEDGE = 'Knowledge';
  static readonly TABLE_ID_KNOWLEDGE_CATEGORY = 'KnowledgeCategory';
  static readonly TABLE_ID_KNOWLEDGE_LV = 'KnowledgeLv';
  static readonly TABLE_ID_SKILL = 'Skill';
  static readonly TABLE_ID_SKILL_LV = 'SkillLv';
  static readonly TABLE_ID_NIELIAN_TYPE = 'NielianType';
  static readonly TABLE_ID_NIELIAN = 'Nielian';
  static readonly TABLE_ID_AVATAR = 'Avatar';
  static readonly TABLE_ID_AVATARPART = 'AvatarPart';
  static readonly TABLE_ID_OUTLOOK = 'Outlook';
  static readonly TABLE_ID_DRESS = 'Dress';
  static readonly TABLE_ID_GENE_SLOT = 'GeneSlot';
  static readonly TABLE_ID_GENE_SLOT_TYPE = 'GeneSlotType';
  static readonly TABLE_ID_GENE_SLOT_TYPE_LV = 'GeneSlotTypeLv';
  static readonly TABLE_ID_GENE_PROPERTY = 'GeneProperty';

  // Items.
  static readonly TABLE_ID_ITEM = 'Item';
  static readonly TABLE_ID_ITEMEQUIP = 'ItemEquip';
  static readonly TABLE_ID_ITEMEMBEDPART = 'ItemEmbedPart';
  static readonly TABLE_ID_ITEMTHROW = 'ItemThrow';
  static readonly TABLE_ID_ITEMUSE = 'ItemUse';
  static readonly TABLE_ID_SPECIAL_WEAPON = 'SpecialWeapon';
  static readonly TABLE_ID_ZAIJU = 'Zaiju';

  // Camps.
  static readonly TABLE_ID_CAMP = 'Camp';
  static readonly TABLE_ID_CAMP_AUTH = 'CampAuth';
  static readonly TABLE_ID_CAMP_NODE = 'CampNode';
  static readonly TABLE_ID_CAMP_NODE_LV = 'CampNodeLv';
  static readonly TABLE_ID_CAMP_NODE_SKIN = 'CampNodeSkin';
  static readonly TABLE_ID_CAMP_FURN = 'CampFurn';
  static readonly TABLE_ID_CAMP_FURN_LV = 'CampFurnLv';
  static readonly TABLE_ID_FURN_SKIN = 'FurnSkin';
  static readonly TABLE_ID_MAKE_RECIPE = 'MakeRecipe';
  static readonly TABLE_ID_MAKE_CATEGORY = 'MakeCategory';
  static readonly TABLE_ID_PLANT = 'Plant';

  // People and stories.
  static readonly TABLE_ID_NPC = 'NPC';
  static readonly TABLE_ID_NPC_FAVORITE = 'NPCFavorite';
  static readonly TABLE_ID_NPC_SHOP = 'NPCShop';
  static readonly TABLE_ID_NPC_RANKLIST = 'NPCRankList';
  static readonly TABLE_ID_RANKING_LIST = 'RankingList';
  static readonly TABLE_ID_QUEST = 'Quest';
  static readonly TABLE_ID_QUEST_ACTIVITY_REWARD = 'QuestActivityReward';
  static readonly TABLE_ID_GUIDES = 'Guides';
  static readonly TABLE_ID_HELP = 'Help';
  static readonly TABLE_ID_BLACKSCREEN = 'BlackScreen';
  static readonly TABLE_ID_MAZE = 'Maze';
  static readonly TABLE_ID_MAZE_DOCUMENT = 'MazeDocument';
  static readonly TABLE_ID_MSG_ICON = 'MsgIcon';

  // Battle.
  static readonly TABLE_ID_BATTLEBUFF = 'BattleBuff';
  static readonly TABLE_ID_BATTLE_POS_EFFECT = 'BattlePosEffect';
  static readonly TABLE_ID_BATTLE_UNIT = 'BattleUnit';
  static readonly TABLE_ID_BATTLE_GROUP = 'BattleGroup';
  static readonly TABLE_ID_MONSTER = 'Monster';
  static readonly TABLE_ID_PATA = 'Pata';

  // Pets.
  static readonly TABLE_ID_PET = 'Pet';
  static readonly TABLE_ID_PET_OUTLOOK = 'PetOutlook';
  static readonly TABLE_ID_PET_EVO_LV = 'PetEvoLv';
  static readonly TABLE_ID_PET_TALENT = 'PetTalent';

  // The mist.
  static readonly TABLE_ID_MIST = 'Mist';
  static readonly TABLE_ID_MIST_DIFFCULTY = 'MistDiffculty';
  static readonly TABLE_ID_MIST_NODE = 'MistNode';
  static readonly TABLE_ID_MIST_BUFF = 'MistBuff';
  static readonly TABLE_ID_MIST_BUFF_LV = 'MistBuffLv';
  static readonly TABLE_ID_MIST_STORY = 'MistStory';

  // Leagues.
  static readonly TABLE_ID_LEAGUE_LV = 'LeagueLv';
  static readonly TABLE_ID_LEAGUE_MATERIAL = 'LeagueMaterial';
  static readonly TABLE_ID_LEAGUE_DONATE = 'LeagueDonate';
  static readonly TABLE_ID_LEAGUE_BUILDING = 'LeagueBuilding';
  static readonly TABLE_ID_LEAGUE_SHOP = 'LeagueShop';

  // Money, rewards, events.
  static readonly TABLE_ID_WALLET = 'Wallet';
  static readonly TABLE_ID_RECHARGE = 'Recharge';
  static readonly TABLE_ID_TOTAL_RECHARGE = 'TotalRecharge';
  static readonly TABLE_ID_DAY7 = 'Day7';
  static readonly TABLE_ID_LV_REWARD = 'LVReward';
  static readonly TABLE_ID_QIFU = 'Qifu';
}
