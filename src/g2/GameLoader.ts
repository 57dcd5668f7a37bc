import { type Callback, call, type FileEntry, loader, ResourceVersion, stage, textures } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { loadNeeded } from 'g/common/loadNeeded';
import { GProtobuf } from 'g/net/GProtobuf';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { PROTO_FILE } from 'g2/define/commands';
import { beginSession } from 'g2/game/beginning';
import { GameLoaderUI } from 'ui/GameLoaderUI';
import { G2DataMgr, GAME_FILES, GAME_TABLES } from './DataMgr';
import { Event } from './Event';
import { G2EventMgr } from './EventMgr';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Atlases for the game's screens. The general pictures came before the account scene. */
const ATLASES = [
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
].map((url): FileEntry => ({ url, type: 'atlas' }));

/** Pictures with files of their own that players meet early: screens open with them instead of waiting for each. */
const EARLY = /^(ui|item\/icon|skill|region\/bg|furn\/\d+_1\.)[^@]*$/;

const JOINED: FileEntry = { url: GAME_FILES, type: 'joined' };

const PROGRESS_MS = 200;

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

  /** Starts the only loader of a game. Tips and the notice of a lost connection stay above it. */
  static start(handler: Callback): void {
    if (stage.children.some(child => child instanceof GameLoader)) return;
    const tips = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_TIP);
    stage.addChildAt(new GameLoader(handler), stage.children.indexOf(tips));
  }

  /** Fetches files for the next steps while the player is still on the account screens. */
  static prefetch(): void {
    loader.load([JOINED, ...ATLASES]);
  }

  setStatusText(text: string): void {
    this.m_status.text = text;
  }

  /** Counts files. The first ones have come while the player chose a server. */
  private showProgress(): void {
    const files = [JOINED, ...ATLASES];
    this.drawProgress(files.filter(({ url }) => loader.get(url)).length / files.length);
  }
  private drawProgress(share: number): void {
    const { graphics, width, height } = this.ui_progress;
    graphics.clear().drawRect(0, 0, width, height, '#51483b');
    graphics.drawRect(0, 0, width * share, height, '#f2a900');
  }

  private onEnter(): void {
    this.showProgress();
    this.timer.loop(PROGRESS_MS, this, this.showProgress);
    const loadTables = () => G2DataMgr.inst().load(GAME_TABLES, this.ifStillHere(this.onDataLoadOK));
    loader.load([JOINED], this.ifStillHere(loadTables));
  }
  private onDataLoadOK(): void {
    G2DataMgr.inst().postProcess();
    this.setStatusText('正在加载美术资源...');
    ClientTrace.inst().trace('data_load_ok');
    loadNeeded(ATLASES, this.ifStillHere(this.onUILoad));
  }
  private onUILoad(): void {
    this.timer.clear(this, this.showProgress);
    this.drawProgress(1);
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
    const game = G2AccountMgr.inst().getSelectedGameInfo() ?? Log.fatal('nil selectedGameInfo.');
    beginSession(game.bmartURL);
    textures.ahead(Object.keys(ResourceVersion.manifest ?? {}).filter(path => EARLY.test(path)));
    call(this.m_handler, this);
  }

  /** A logout may come between two steps. */
  private ifStillHere(step: () => void): () => void {
    return () => {
      if (this.displayedInStage) step.call(this);
    };
  }
}
