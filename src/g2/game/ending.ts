import { host } from 'engine';
import { Log } from 'g/common/Log';
import { G2AffairMgr } from 'g2/AffairMgr';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2BagMgr } from 'g2/BagMgr';
import { G2BlackScreenMgr } from 'g2/BlackScreenMgr';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2CollectorMgr } from 'g2/CollectorMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DeadMgr } from 'g2/DeadMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { G2EmbedMgr } from 'g2/EmbedMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FCMMgr } from 'g2/FCMMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { G2GiftCodeMgr } from 'g2/GiftCodeMgr';
import { G2GiftpackMgr } from 'g2/GiftpackMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2GeneMgr } from 'g2/gene/GeneMgr';
import { G2HelpMgr } from 'g2/HelpMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import { G2JubaoMgr } from 'g2/JubaoMgr';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2MailMgr } from 'g2/MailMgr';
import { G2MakeMgr } from 'g2/MakeMgr';
import { G2MallMgr } from 'g2/MallMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2MonthCardMgr } from 'g2/MonthCardMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2MistMgr } from 'g2/mist/MistMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2PlantMgr } from 'g2/PlantMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RankingListMgr } from 'g2/RankingListMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2RepairMgr } from 'g2/RepairMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { G2RoleTalentMgr } from 'g2/RoleTalentMgr';
import { G2RPC } from 'g2/RPC';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2ScrollMsgMgr } from 'g2/ScrollMsgMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { G2TalkMgr } from 'g2/TalkMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WalletMgr } from 'g2/WalletMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';

interface Singleton {
  inst(): { deinit(): void };
}

/**
 * Managers in the order of their ends, with the name for the log. The cache is in the middle: managers after it find no
 * role.
 */
const managers = (): [Singleton, string?][] => [
  [G2EquipMgr, 'EquipMgr'],
  [G2FurnMgr, 'FurnMgr'],
  [G2GuideMgr, 'GuideMgr'],
  [G2HelpMgr, 'HelpMgr'],
  [G2HomeMgr, 'HomeMgr'],
  [G2ItemMgr, 'ItemMgr'],
  [G2KnowledgeMgr, 'KnowledgeMgr'],
  [G2MailMgr, 'MailMgr'],
  [G2MakeMgr, 'MakeMgr'],
  [G2MallMgr],
  [G2BattleMgr_V1, 'BattleMgr'],
  [G2DeadMgr, 'DeadMgr'],
  [G2BagMgr, 'BagMgr'],
  [G2BlackScreenMgr, 'BlackScreenMgr'],
  [G2CampMgr, 'CampMgr'],
  [G2GameMgr, 'GameMgr'],
  [G2MonsterTideMgr, 'MonsterTideMgr'],
  [G2MsgMgr, 'MsgMgr'],
  [G2NodeMgr, 'NodeMgr'],
  [G2NPCMgr, 'NPCMgr'],
  [G2PlantMgr, 'PlantMgr'],
  [G2PropertyMgr, 'PropertyMgr'],
  [G2QuestMgr, 'QuestMgr'],
  [G2RedSpotMgr, 'RedSpotMgr'],
  [G2RoleBuffMgr, 'RoleBuffMgr'],
  [G2RoleMgr, 'RoleMgr'],
  [G2RPC, 'RPC'],
  [G2ScrollMsgMgr, 'ScrollMgr'],
  [G2SettingMgr, 'SettingMgr'],
  [G2SkillMgr, 'SkillMgr'],
  [G2TeamMgr, 'TeamMgr'],
  [G2TimeWeatherMgr, 'TimeMgr'],
  [G2AffairMgr, 'AffairMgr'],
  [G2ViewMgr, 'ViewMgr'],
  [G2WalletMgr, 'WalletMgr'],
  [G2WorldMgr, 'WorldMgr'],
  [G2RepairMgr, 'RepairMgr'],
  [G2BMartMgr, 'BMartMgr'],
  [G2CacheMgr, 'CacheMgr'],
  [G2DataMgr, 'DataMgr'],
  [RechargeMgr, 'RechargeMgr'],
  [G2RoleTalentMgr],
  [G2MonthCardMgr],
  [G2ActivityMgr],
  [G2TalkMgr],
  [G2GiftCodeMgr],
  [G2LeagueMgr],
  [G2RankingListMgr],
  [G2TBattleMgr],
  [G2DressMgr],
  [G2FCMMgr],
  [G2SMRZMgr],
  [G2QCMgr],
  [G2GiftpackMgr],
  [G2PetMgr],
  [G2EmbedMgr],
  [G2NeiguaMgr],
  [G2JubaoMgr],
  [G2ZaijuMgr],
  [G2CollectorMgr],
  [G2QifuMgr],
  [G2SecondPwdMgr],
  [G2CampNodeSkinsMgr],
  [G2FurnSkinMgr],
  [G2MistMgr],
  [G2GeneMgr],
  [G2RoleRelationMgr],
];

/** Ends a game session, whatever state it is in. Nothing of it reaches the next one. */
export function endSession(): void {
  // Listeners still find the whole session.
  attempt(() => G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LOGOUT));
  Log.info('---- logout:关闭网络连接');
  attempt(() => G2NetMgr.inst().closeGateway());
  for (const [manager, name] of managers()) {
    attempt(() => manager.inst().deinit());
    if (name) Log.info(`---- logout:${name} 清理完成`);
  }
}

/** Runs a step whose fault must not keep the others from running. */
export function attempt(step: () => void): void {
  try {
    step();
  } catch (error) {
    host.report(error);
  }
}
