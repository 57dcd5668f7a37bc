import {
  type Callback,
  createView,
  type Dialog,
  DialogManager,
  Dictionary,
  type FileEntry,
  FrameAnimation,
  loader,
  Sprite,
  stage,
  Timer,
  Tween,
  type Views,
} from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import type { GConsoleProcessor } from 'g2/console/GConsoleProcessor';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { InfoFloat } from 'g2/info/InfoFloat';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2Theme } from './Theme';

/** Files that a view needs before it can be shown. */
export interface Preload {
  urls: FileEntry[];
}
interface ShowRequest {
  type: number;
  node: Sprite;
  layer: number;
  load?: Preload | null;
  closeOther?: boolean;
  showEffect?: boolean;
}
type Shown<Name extends keyof Views> = InstanceType<Views[Name]>;
/** A scene may have pages of its own: the player goes from one to another. */
type Scene = Sprite & { readonly pages?: readonly Sprite[] };
interface DialogAbout<Data> extends Dialog {
  setUserData(data: Data): void;
}
type DataOf<Name extends keyof Views> = Views[Name] extends new () => DialogAbout<infer Data> ? Data : never;

/**
 * Owner of everything on the stage: the scene, dialogs, the loading overlay and short messages, each on its own layer.
 * `showScene` replaces the scene, `showDialog` opens a dialog on top, `showNode` adds any other view to a layer.
 */
export class G2ViewMgr extends Manager {
  // Layers from bottom to top.
  static readonly LAYER_GAME = 0;
  static readonly LAYER_BATTLE_PLAYER = 1;
  static readonly LAYER_DIALOG = 2;
  static readonly LAYER_TALK_PLAYER = 3;
  static readonly LAYER_BLACKSCREEN = 4;
  static readonly LAYER_GUIDE = 5;
  static readonly LAYER_SCROLL_MSG = 6;
  static readonly LAYER_TIP = 7;
  static readonly LAYER_LOADING = 8;
  static readonly LAYER_DEBUG = 9;
  static readonly LAYER_SYSTEM = 10;

  static readonly SHOW_TYPE_NODE = 1;
  static readonly SHOW_TYPE_SCENE = 2;
  static readonly SHOW_TYPE_DIALOG = 3;

  static readonly DEFAULT_LOADING_TEXT = '请稍候...';
  static readonly AUTORELEASE_URLS_KEY = 'autoReleaseUrls';

  // Floats rise out of the screen over the top banner, one below the other: above most dialogs, and clear of the bars
  // that fill as food is eaten. Over a dialog they keep between its title and its closing cross.
  static readonly TIP_START_X = 236;
  static readonly TIP_START_X_DIALOG = 460;
  static readonly TIP_START_Y = 160;
  static readonly FLOAT_END_Y = -32;
  static readonly FLOAT_DURATION = 2400;
  static readonly FLOAT_INTERVAL = 750;

  private readonly m_layers = new Dictionary<number, Sprite>();
  private readonly m_dialogManager = new DialogManager();
  private m_curScene: Scene | null = null;
  /** Requests whose files are still loading. */
  private m_preloading: ShowRequest[] = [];
  private m_loadingRefCount = 0;
  /** A notice that stays through a logout until the player has read it. */
  private m_lastingNotice: Sprite | null = null;

  // Single views, made when first needed.
  private m_loadingView: Shown<'g2.view.common.LoadingView'> | null = null;
  private m_mapRegionMovingMask: Shown<'ui.map.MapRegionMovingMaskUI'> | null = null;
  private m_tipView: Shown<'g2.view.TipView'> | null = null;
  private m_consoleDialog: Dialog | null = null;

  private m_floatQueue: InfoFloat[] = [];
  private readonly m_floatTimer = new Timer();
  /** True while floats are being sent off. */
  private m_floatStatus = false;

  constructor() {
    super();
    for (let id = G2ViewMgr.LAYER_GAME; id <= G2ViewMgr.LAYER_SYSTEM; id++) {
      const layer = new Sprite();
      layer.size(stage.designWidth, stage.designHeight);
      layer.mouseThrough = true;
      layer.zOrder = id;
      this.m_layers.set(id, stage.addChild(layer));
    }
    this.addToLayer(G2ViewMgr.LAYER_DIALOG, this.m_dialogManager);
  }

  /** Only used by the developers' console, whose script brings its commands. */
  init(consoleProcessor: GConsoleProcessor): void {
    const layer = createView('g2.console.view.GDebugLayer');
    this.m_consoleDialog = createView('g2.console.view.GConsoleDialog', consoleProcessor);
    layer.debugBtnUI.on('click', this, this.onDebugBtnClick);
    this.showNode(layer, G2ViewMgr.LAYER_DEBUG);
  }
  /**
   * Opens the console outside of the dialog manager: there it darkens nothing, and stays open when all dialogs are
   * closed.
   */
  private onDebugBtnClick(): void {
    this.showNode(this.m_consoleDialog, G2ViewMgr.LAYER_DEBUG);
  }
  /** Leaves the stage to the next scene: the present one and messages under way stay. */
  override deinit(): void {
    super.deinit();
    this.m_preloading = [];
    this.m_floatQueue = [];
    this.clearLoading();
    this.hideMapRegionMovingMask();
    this.closeAllDialog();
    const kept = [G2ViewMgr.LAYER_GAME, G2ViewMgr.LAYER_TIP, G2ViewMgr.LAYER_DEBUG];
    for (const id of this.m_layers.keys) if (!kept.includes(id)) this.emptyLayer(id);
  }
  private emptyLayer(id: number): void {
    for (const node of [...this.getLayer(id).children]) {
      if (node !== this.m_dialogManager && node !== this.m_lastingNotice) node.removeSelf();
    }
  }

  // Layers and their views

  getLayer(layerId: number): Sprite {
    return this.m_layers.get(layerId)!;
  }
  addToLayer(layerId: number, node: Sprite): void {
    this.getLayer(layerId).addChild(node);
  }
  /** Above everything, until the player closes it: a logout leaves it there. */
  showLastingNotice(notice: Sprite): void {
    this.m_lastingNotice = notice;
    this.addToLayer(G2ViewMgr.LAYER_SYSTEM, notice);
  }

  showNode(node: Sprite | null | undefined, layer: number, load?: Preload | null): void {
    if (node) this.__show({ type: G2ViewMgr.SHOW_TYPE_NODE, node, layer, load });
  }
  /** Replaces the present scene, which is not destroyed. */
  showScene(view: Sprite | null | undefined, load?: Preload | null): void {
    if (view) this.__show({ type: G2ViewMgr.SHOW_TYPE_SCENE, node: view, layer: G2ViewMgr.LAYER_GAME, load });
  }
  showDialog(dialog: Dialog | null | undefined, closeOther = false, load?: Preload | null, showEffect = true): void {
    if (!dialog) return;
    const layer = G2ViewMgr.LAYER_DIALOG;
    this.__show({ type: G2ViewMgr.SHOW_TYPE_DIALOG, node: dialog, layer, load, closeOther, showEffect });
  }

  /** Makes the dialog of this name and gives it its subject. */
  showDialogAbout<Name extends keyof Views>(name: Name, data: DataOf<Name>, closeOther = false): void {
    const dialog = (createView as (name: Name) => DialogAbout<DataOf<Name>>)(name);
    dialog.setUserData(data);
    this.showDialog(dialog, closeOther);
  }

  private __show(request: ShowRequest): void {
    if (!request.load) return this.__show_onLoadOk(request, true);
    this.m_preloading.push(request);
    this.showLoading('加载中...');
    loader.load(request.load.urls, (success: boolean) => {
      if (!this.m_preloading.includes(request)) return; // the player has logged out
      this.m_preloading = this.m_preloading.filter(other => other !== request);
      this.__show_onLoadOk(request, success);
    });
  }
  private __show_onLoadOk({ type, node, layer, load, closeOther, showEffect }: ShowRequest, success: boolean): void {
    if (load) this.hideLoading();
    if (!success) return this.tip('加载资源失败.');
    if (type === G2ViewMgr.SHOW_TYPE_DIALOG) {
      this.arrangeDialogs(this.getLayer(G2ViewMgr.LAYER_TALK_PLAYER).children.length > 0);
      return this.m_dialogManager.open(node as Dialog, closeOther, showEffect);
    }
    if (layer === G2ViewMgr.LAYER_TALK_PLAYER) this.arrangeDialogs(false);
    if (type === G2ViewMgr.SHOW_TYPE_SCENE) {
      this.removeCurScene();
      this.m_curScene = node;
    }
    this.addToLayer(layer, node);
  }

  /** A talk covers dialogs, except one that the player opens in the middle of it, to read about a reward. */
  private arrangeDialogs(isAboveTalk: boolean): void {
    const { LAYER_DIALOG, LAYER_TALK_PLAYER } = G2ViewMgr;
    this.getLayer(LAYER_DIALOG).zOrder = isAboveTalk ? LAYER_TALK_PLAYER + 0.5 : LAYER_DIALOG;
  }

  getCurScene(): Sprite | null {
    return this.m_curScene;
  }
  /** All open screens, with the scene's pages. While the list stays the same, the player is still at the same place. */
  getScreens(): Sprite[] {
    const { LAYER_GAME, LAYER_BATTLE_PLAYER, LAYER_DIALOG, LAYER_TALK_PLAYER, LAYER_BLACKSCREEN } = G2ViewMgr;
    const layers = [LAYER_GAME, LAYER_BATTLE_PLAYER, LAYER_DIALOG, LAYER_TALK_PLAYER, LAYER_BLACKSCREEN];
    const views = layers.flatMap(id => this.getLayer(id).children);
    return [...views, ...this.m_dialogManager.children, ...(this.m_curScene?.pages ?? [])];
  }
  removeCurScene(): void {
    const scene = this.m_curScene;
    this.m_curScene = null;
    scene?.removeSelf();
  }
  /** Destroys a scene that isn't shown again. */
  destroyCurScene(): void {
    const scene = this.m_curScene;
    this.m_curScene = null;
    scene?.destroy();
  }

  // Dialogs

  closeAllDialog(): void {
    this.m_dialogManager.closeAll();
  }
  /** The handler gets the selection and `userParam`; it isn't called when the player only closes the dialog. */
  showConfirmDialog(
    title: string,
    contentHtml: string,
    yesLabel: string,
    noLabel: string,
    userParam?: unknown,
    handler?: Callback,
    confirmId: number | null = null,
  ): void {
    const name = 'g2.view.common.ConfirmDialog';
    this.showDialog(createView(name, title, contentHtml, yesLabel, noLabel, userParam, handler, confirmId));
  }
  /** The handler gets `userParam`. */
  showInfoDialog(
    title: string,
    contentHtml: string,
    yesLabel: string,
    userParam: unknown = null,
    handler: Callback = null,
  ): void {
    this.showDialog(createView('g2.view.common.InfoDialog', title, contentHtml, yesLabel, userParam, handler));
  }
  /**
   * Tells that the client can't go on and must be started anew. No answer will take the overlay off the text, so it
   * goes at once.
   */
  showBlockInfoDialog(title: string, contentHtml: string): void {
    this.clearLoading();
    this.showDialog(createView('g2.view.common.BlockInfoDialog', title, contentHtml));
  }
  showOpenUriUnsupportDialog(link: string): void {
    const dialog = createView('g2.common.OpenUriUnsupportDialog');
    dialog.userData = link;
    this.showDialog(dialog);
  }

  // Overlays that take all taps

  /** Each call needs its `hideLoading`. The latest text is shown. */
  showLoading(text = G2ViewMgr.DEFAULT_LOADING_TEXT): void {
    this.m_loadingRefCount++;
    this.m_loadingView ??= createView('g2.view.common.LoadingView');
    this.m_loadingView.setText(text);
    if (!this.m_loadingView.parent) this.addToLayer(G2ViewMgr.LAYER_LOADING, this.m_loadingView);
  }
  hideLoading(): void {
    if (this.m_loadingRefCount <= 0) return Log.error(`invalid loadingRefCount:${this.m_loadingRefCount}`);
    this.m_loadingRefCount--;
    if (this.m_loadingRefCount) return;
    this.m_loadingView?.removeSelf();
    stage.pointer.renewTap();
  }
  get isLoading(): boolean {
    return this.m_loadingRefCount > 0;
  }
  /** For requests that will never get an answer. */
  clearLoading(): void {
    this.m_loadingRefCount = 0;
    this.m_loadingView?.removeSelf();
  }

  showMapRegionMovingMask(): void {
    this.m_mapRegionMovingMask ??= createView('ui.map.MapRegionMovingMaskUI');
    if (!this.m_mapRegionMovingMask.parent) this.showNode(this.m_mapRegionMovingMask, G2ViewMgr.LAYER_TIP);
  }
  hideMapRegionMovingMask(): void {
    this.m_mapRegionMovingMask?.removeSelf();
  }

  // Messages

  /** One short message in the middle of the screen; it replaces the one before. */
  tip(msg: string): void {
    this.m_tipView ??= createView('g2.view.TipView');
    this.m_tipView.removeSelf();
    this.m_tipView.setText(msg);
    this.showNode(this.m_tipView, G2ViewMgr.LAYER_TIP);
  }
  tipError(code: number): void {
    this.tip(G2DataMgr.inst().errorMsg(code));
  }

  /** A line that floats up. Lines wait for each other. */
  float(html: string): void {
    const float = new InfoFloat();
    float.setHtml(html);
    this.floatWithInfoArray([float]);
  }
  floatWithInfoArray(floats: InfoFloat[]): void {
    this.m_floatQueue.push(...floats);
    if (this.m_floatStatus) return;
    this.m_floatStatus = true;
    this.__floatPlay();
  }
  private __floatPlay(): void {
    const float = this.m_floatQueue.shift();
    this.m_floatStatus = !!float;
    if (!float) return;
    // Sets the timer first, so that a text that can't be shown doesn't hold up the others.
    this.m_floatTimer.once(G2ViewMgr.FLOAT_INTERVAL, this, this.__floatPlay);
    const view = Common.poolGetByCreateFun(Const.POOL_SIGN_FLOAT, () => {
      const made = createView('ui.common.FloatViewUI');
      G2Theme.initHtmlDivElement(made.m_html);
      return made;
    });
    const icon = float.getIcon();
    view.m_icon.visible = !!icon;
    view.m_icon.skin = icon;
    view.m_html.width = icon ? 301 : view.width;
    view.m_html.x = view.width - view.m_html.width;
    view.m_html.style.align = icon ? 'left' : 'center';
    view.m_html.innerHTML = float.getHtml();
    view.ui_bg.height = Math.max(56, view.m_html.height + 12);
    const hasDialog = this.m_dialogManager.children.length > 0;
    view.pos(hasDialog ? G2ViewMgr.TIP_START_X_DIALOG : G2ViewMgr.TIP_START_X, G2ViewMgr.TIP_START_Y);
    this.showNode(view, G2ViewMgr.LAYER_TIP);
    const end = () => this.__floatEnd(view);
    Tween.to(view, { y: G2ViewMgr.FLOAT_END_Y }, G2ViewMgr.FLOAT_DURATION, null, end);
  }
  private __floatEnd(view: Sprite): void {
    Common.poolRecover(Const.POOL_SIGN_FLOAT, view);
  }

  // Effects

  /** Plays an effect of the table once, on top of the parent's children. */
  playEffect(effectId: number, parent: Sprite | null, reverseX = false, x = 0, y = 0): void {
    if (!parent) return Log.error('null _parent.');
    const row = G2DataMgr.inst().lookupDic('Effect', effectId);
    if (!row) return Log.error(`can't find effect cfg with id:${effectId}`);
    const anim = this.effectCreateAnim(row);
    if (!anim) return Log.error(`create effect anim failed, config id:${effectId}`);
    anim.pivotX = row.PivotX;
    anim.pivotY = row.PivotY;
    anim.pos(x + row.X, y + row.Y);
    anim.scaleX = reverseX ? -row.Scale : row.Scale;
    anim.scaleY = row.Scale;
    parent.addChild(anim);
    this.effectPlay(anim);
  }
  private effectCreateAnim(row: Row<'Effect'>): FrameAnimation | null {
    if (row.AnimType !== Const.EFFECT_ANIM_TYPE_ALTLAS) return null;
    const anim = Common.poolGetByCreateFun(effectSign(row), () => {
      const made = new FrameAnimation(row.File);
      made.on('complete', this, this.effectPlayEnd, [made]);
      return made;
    });
    anim.interval = row.Interval;
    anim.userData = row;
    anim.stop();
    return anim;
  }
  private effectPlay(anim: FrameAnimation): void {
    anim.play();
  }
  private effectPlayEnd(anim: FrameAnimation): void {
    Common.poolRecover(effectSign(anim.userData), anim);
  }

  // Direct signals: requests to see a screen. Each waits until that screen has been shown.

  directSignal(signal: number): void {
    const pending = pendingSignals() ?? new Set<number>();
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_DIRECT_SIGNALS, pending);
    pending.put(signal);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_DIRECT_SIGNAL, signal);
  }
  hasDirectSignal(signal: number): boolean {
    return pendingSignals()?.contain(signal) ?? false;
  }
  consumeDirectSignal(signal: number): void {
    pendingSignals()?.remove(signal);
  }

  // Masks over single views

  static makeMaskSprite(width: number, height: number, color = '#000000', alpha = 0.5): Sprite {
    const mask = new Sprite();
    mask.size(width, height);
    mask.alpha = alpha;
    mask.graphics.drawRect(0, 0, width, height, color);
    return mask;
  }
  /** Covers a view as it is now. It has one mask at most. */
  static addMaskSprite(parent: Sprite | null, color?: string, alpha?: number): Sprite | null {
    if (!parent) {
      Log.error('ViewMgr:null _parent');
      return null;
    }
    parent.childByName('G_MASK')?.removeSelf();
    const mask = G2ViewMgr.makeMaskSprite(parent.width, parent.height, color, alpha);
    mask.name = 'G_MASK';
    return parent.addChild(mask);
  }

  // Large pictures, freed as soon as their view leaves the stage

  static autoReleaseAdd(node: Sprite | null, url: string | null): void {
    if (!node) return Log.error('null _node');
    if (!url) return Log.error('null _url or empty url');
    const holder = node as ReleasingNode;
    if (!holder[G2ViewMgr.AUTORELEASE_URLS_KEY]) {
      holder[G2ViewMgr.AUTORELEASE_URLS_KEY] = new Set();
      node.once('undisplay', G2ViewMgr, G2ViewMgr.autoReleaseInvoke, [node]);
    }
    holder[G2ViewMgr.AUTORELEASE_URLS_KEY]!.put(url);
  }
  static autoReleaseInvoke(node: Sprite | null): void {
    if (!node) return Log.error('null _node');
    const holder = node as ReleasingNode;
    const urls = holder[G2ViewMgr.AUTORELEASE_URLS_KEY];
    if (!urls) return Log.error("can't get urls");
    delete holder[G2ViewMgr.AUTORELEASE_URLS_KEY];
    for (const url of urls.array()) loader.release(url);
  }
}

type ReleasingNode = Sprite & { [G2ViewMgr.AUTORELEASE_URLS_KEY]?: Set<string> };

const effectSign = (row: Row<'Effect'>) => `${Const.POOL_SIGN_EFFECT}.${row.ID}`;
const pendingSignals = () => G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_DIRECT_SIGNALS);
