import { type Callback, call, type FileEntry, loader, stage } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { GProtobuf } from 'g/net/GProtobuf';
import { G2AffairMgr } from 'g2/AffairMgr';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2BagMgr } from 'g2/BagMgr';
import { G2BlackScreenMgr } from 'g2/BlackScreenMgr';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2CollectorMgr } from 'g2/CollectorMgr';
import { G2DataMgr, GAME_TABLES } from 'g2/DataMgr';
import { G2DeadMgr } from 'g2/DeadMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { PROTO_FILE } from 'g2/define/commands';
import { G2EmbedMgr } from 'g2/EmbedMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { Event } from 'g2/Event';
import { G2EventMgr } from 'g2/EventMgr';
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
import { G2NetMgr } from 'g2/NetMgr';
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
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WalletMgr } from 'g2/WalletMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { GameLoaderUI } from 'ui/GameLoaderUI';

/** All that need nothing to start, in order: the first ones hear of changes first. */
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

/** What the game's screens draw from. The general pictures came before the account scene. */
const PICTURES = [
  'res/atlas/tip_icon.atlas',
  'res/atlas/node/icon.atlas',
  'res/atlas/region/icon.atlas',
  'res/atlas/node/obj/icon.atlas',
  'res/atlas/stage.atlas',
  'res/atlas/camp.atlas',
  'res/atlas/node/bg_thumb.atlas',
  'res/atlas/furn.atlas',
  'res/atlas/plants.atlas',
  'res/atlas/battle_buff.atlas',
  'res/atlas/battle_poseffect.atlas',
  'res/atlas/recharge/icon.atlas',
  'res/atlas/talent.atlas',
  'res/atlas/monster_tide.atlas',
  'res/atlas/special_weapon/icon.atlas',
  'res/atlas/mist/map_icons.atlas',
  'res/atlas/gene/slot_icon.atlas',
  'res/atlas/league/league_camp.atlas',
  'res/atlas/league/league_camp_building.atlas',
  'effect/test/test.json',
  'res/atlas/effect/1.atlas',
];

/** Gets a game session ready: tables, pictures, messages, the connection, the managers. Each step starts the next. */
export class GameLoader extends GameLoaderUI {
  private readonly m_handler: Callback;

  /** `handler` gets the loader, which stays on screen until the server has answered the login. */
  constructor(handler: Callback = null) {
    super();
    this.m_handler = handler;
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), Event.EVENT_SOCKET_OPEN, this.onSocketOpen);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LOGOUT, this.destroy);
  }

  /** One game at a time. Tips and the notice of a lost connection stay above the loader. */
  static start(handler: Callback): void {
    if (stage.children.some(child => child instanceof GameLoader)) return;
    const tips = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_TIP);
    stage.addChildAt(new GameLoader(handler), stage.children.indexOf(tips));
  }

  setStatusText(text: string): void {
    this.m_status.text = text;
  }

  private onEnter(): void {
    G2DataMgr.inst().load(GAME_TABLES, this.ifStillHere(this.onDataLoadOK));
  }
  private onDataLoadOK(): void {
    G2DataMgr.inst().postProcess();
    this.setStatusText('正在加载美术资源...');
    ClientTrace.inst().trace('data_load_ok');
    const files = PICTURES.map((url): FileEntry => ({ url, type: 'atlas' }));
    loader.load(files, this.ifStillHere(this.onUILoad));
  }
  private onUILoad(): void {
    this.setStatusText('正在加载网络协议...');
    ClientTrace.inst().trace('ui_load_ok');
    GProtobuf.setLoadCompleteHandler(this.ifStillHere(this.onProtobufLoadComplete));
    GProtobuf.load(PROTO_FILE);
  }
  private onProtobufLoadComplete(): void {
    ClientTrace.inst().trace('protobuf_load_ok');
    this.initNetwork();
  }
  private initNetwork(): void {
    this.setStatusText('连接服务器...');
    G2NetMgr.inst().init();
    G2NetMgr.inst().connectGateway();
  }
  private onSocketOpen(socketID: string): void {
    if (socketID === G2NetMgr.SOCKETID_GATE) this.onAllOK();
  }
  private onAllOK(): void {
    G2EventMgr.inst().off(Event.EVENT_SOCKET_OPEN, this, this.onSocketOpen);
    ClientTrace.inst().trace('all_ok');
    this.setStatusText('加载各子系统...');
    G2RPC.inst().init();
    for (const manager of managers()) manager.inst().init();
    const game = G2AccountMgr.inst().getSelectedGameInfo() ?? Log.fatal('nil selectedGameInfo.');
    G2BMartMgr.inst().init(game.bmartURL);
    G2MonthCardMgr.inst().init();
    call(this.m_handler, this);
  }

  /** A logout may come between two steps. */
  private ifStillHere(step: () => void): () => void {
    return () => {
      if (this.displayedInStage) step.call(this);
    };
  }
}
