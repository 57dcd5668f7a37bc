import { type Callback, call, type FileEntry, loader, stage } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { GProtobuf } from 'g/net/GProtobuf';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { PROTO_FILE } from 'g2/define/commands';
import { G2GeneMgr } from 'g2/gene/GeneMgr';
import { G2MistMgr } from 'g2/mist/MistMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { GameLoaderUI } from 'ui/GameLoaderUI';
import { G2AffairMgr } from './AffairMgr';
import { G2BagMgr } from './BagMgr';
import { G2BlackScreenMgr } from './BlackScreenMgr';
import { G2BMartMgr } from './BMartMgr';
import { G2CampMgr } from './CampMgr';
import { G2CampNodeSkinsMgr } from './CampNodeSkinsMgr';
import { G2CollectorMgr } from './CollectorMgr';
import { G2DataMgr, GAME_TABLES } from './DataMgr';
import { G2DeadMgr } from './DeadMgr';
import { G2DressMgr } from './DressMgr';
import { G2EmbedMgr } from './EmbedMgr';
import { G2EquipMgr } from './EquipMgr';
import { Event } from './Event';
import { G2EventMgr } from './EventMgr';
import { G2FurnMgr } from './FurnMgr';
import { G2FurnSkinMgr } from './FurnSkinMgr';
import { G2GameMgr } from './GameMgr';
import { G2GiftCodeMgr } from './GiftCodeMgr';
import { G2GiftpackMgr } from './GiftpackMgr';
import { G2GuideMgr } from './GuideMgr';
import { G2ItemMgr } from './ItemMgr';
import { G2JubaoMgr } from './JubaoMgr';
import { G2KnowledgeMgr } from './KnowledgeMgr';
import { G2LeagueMgr } from './LeagueMgr';
import { G2MailMgr } from './MailMgr';
import { G2MallMgr } from './MallMgr';
import { G2MonsterTideMgr } from './MonsterTideMgr';
import { G2MonthCardMgr } from './MonthCardMgr';
import { G2MsgMgr } from './MsgMgr';
import { G2NeiguaMgr } from './NeiguaMgr';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2NPCMgr } from './NPCMgr';
import { G2PetMgr } from './PetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2QCMgr } from './QCMgr';
import { G2QifuMgr } from './QifuMgr';
import { G2QuestMgr } from './QuestMgr';
import { G2RankingListMgr } from './RankingListMgr';
import { G2RepairMgr } from './RepairMgr';
import { G2RoleBuffMgr } from './RoleBuffMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2RoleRelationMgr } from './RoleRelationMgr';
import { G2RoleTalentMgr } from './RoleTalentMgr';
import { G2RPC } from './RPC';
import { G2ScrollMsgMgr } from './ScrollMsgMgr';
import { G2SecondPwdMgr } from './SecondPwdMgr';
import { G2SkillMgr } from './SkillMgr';
import { G2TalkMgr } from './TalkMgr';
import { G2TBattleMgr } from './TBattleMgr';
import { G2TeamMgr } from './TeamMgr';
import { G2TimeWeatherMgr } from './TimeWeatherMgr';
import { G2ViewMgr } from './ViewMgr';
import { G2WalletMgr } from './WalletMgr';
import { G2WorldMgr } from './WorldMgr';
import { G2ZaijuMgr } from './ZaijuMgr';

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
