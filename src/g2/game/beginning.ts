import { G2AffairMgr } from 'g2/AffairMgr';
import { G2BagMgr } from 'g2/BagMgr';
import { G2BlackScreenMgr } from 'g2/BlackScreenMgr';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2CollectorMgr } from 'g2/CollectorMgr';
import { G2DeadMgr } from 'g2/DeadMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { G2EmbedMgr } from 'g2/EmbedMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { G2GiftCodeMgr } from 'g2/GiftCodeMgr';
import { G2GiftpackMgr } from 'g2/GiftpackMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2GeneMgr } from 'g2/gene/GeneMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import { G2JubaoMgr } from 'g2/JubaoMgr';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2MailMgr } from 'g2/MailMgr';
import { G2MallMgr } from 'g2/MallMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2MonthCardMgr } from 'g2/MonthCardMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2MistMgr } from 'g2/mist/MistMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2QifuMgr } from 'g2/QifuMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RankingListMgr } from 'g2/RankingListMgr';
import { G2RepairMgr } from 'g2/RepairMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { G2RoleTalentMgr } from 'g2/RoleTalentMgr';
import { G2RPC } from 'g2/RPC';
import { G2ScrollMsgMgr } from 'g2/ScrollMsgMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { G2TalkMgr } from 'g2/TalkMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2WalletMgr } from 'g2/WalletMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';

/** Managers whose `init` has no parameters, in order: the first ones hear of changes first. */
const managers = () => [
  G2WorldMgr,
  G2DeadMgr,
  G2PropertyMgr,
  G2GameMgr,
  G2BagMgr,
  G2EquipMgr,
  G2NodeMgr,
  G2BattleMgr_V1,
  G2CampMgr,
  G2RoleMgr,
  G2NPCMgr,
  G2KnowledgeMgr,
  G2SkillMgr,
  G2FurnMgr,
  G2QuestMgr,
  G2AffairMgr,
  G2MsgMgr,
  G2BlackScreenMgr,
  G2TimeWeatherMgr,
  G2TeamMgr,
  G2MailMgr,
  G2ItemMgr,
  G2GuideMgr,
  G2WalletMgr,
  G2MallMgr,
  G2RoleBuffMgr,
  G2MonsterTideMgr,
  G2ScrollMsgMgr,
  G2RoleRelationMgr,
  G2RepairMgr,
  G2RoleTalentMgr,
  G2TalkMgr,
  G2GiftCodeMgr,
  G2LeagueMgr,
  G2TBattleMgr,
  G2RankingListMgr,
  G2DressMgr,
  G2SMRZMgr,
  G2QCMgr,
  G2GiftpackMgr,
  G2PetMgr,
  G2EmbedMgr,
  G2NeiguaMgr,
  G2JubaoMgr,
  G2ZaijuMgr,
  G2CollectorMgr,
  G2QifuMgr,
  G2SecondPwdMgr,
  G2CampNodeSkinsMgr,
  G2FurnSkinMgr,
  G2MistMgr,
  G2GeneMgr,
];

/** Starts all managers of a game session, once the connection stands; `endSession` ends them. */
export function beginSession(bmartURL: string): void {
  G2RPC.inst().init();
  for (const manager of managers()) manager.inst().init();
  G2BMartMgr.inst().init(bmartURL);
  G2MonthCardMgr.inst().init();
}
