import { type Callback, call, createView, registerView } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { GameLoader } from 'g2/GameLoader';
import { G2GameMgr } from 'g2/GameMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { showAnnouncement } from 'g2/view/common/noticeText';
import { GameListViewUI } from 'ui/account/GameListViewUI';
import { G2AccountMgr } from './AccountMgr';
import { GameItemView } from './GameItemView';
import type { InfoGameServer } from './InfoGameServer';

const SERVERS = { columns: 2, left: 11, gapX: 27, gapY: 22 };

const GUEST_NOTICE = `<font size='24'>您正在使用游客模式登录游戏，该模式下的游戏账号信息在卸载游戏、更换设备后将被清空，且无法找回。请尽快绑定手机，保障自身权益。<br><font color='#ff4141'>应相关政策要求，我们将在9月9日之后停止游客登录服务，请用游客账号登录的玩有在9月9日前绑定手机号</font></font>`;

/** The way from an account into a game: choose a server and start. */
export class GameListView extends GameListViewUI {
  private m_gameItemViews: GameItemView[] = [];

  constructor() {
    super();
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ACCOUNT_BIND_MOBILE, this.onEventAccountBindMobile);
    this.m_btnAnno.on('click', this, this.onAnnoBtnClick);
    this.m_btnCloseAnno.on('click', this, this.onCloseAnnoBtnClick);
    this.m_btnLogin.on('click', this, this.onLoginBtnClick);
    this.m_btnGameList.on('click', this, this.onGameListBtnClick);
    this.m_btnCloseGameList.on('click', this, this.onCloseGameListBtnClick);
    this.m_btnEnterGame.on('click', this, this.onEnterGameBtnClick);
    this.m_bindMobileBtn.on('click', this, this.onBindMobileBtnClick);
  }

  private onEnter(): void {
    this.loadGameList(() => {
      this.showAnno();
      if (G2AccountMgr.inst().getAccountInfo()?.type === Const.ACCOUNT_TYPE_GUEST) this.showGuestNotice();
    });
    this.refreshBindMobileBtn();
  }
  /** The overlay keeps the player from starting until the list is there. */
  private loadGameList(complete: Callback = null): void {
    G2ViewMgr.inst().showLoading();
    G2AccountMgr.inst().accountGameList(() => {
      G2ViewMgr.inst().hideLoading();
      if (!this.displayedInStage) return;
      this.refreshGameListView();
      this.refreshSelectedGameView();
      call(complete);
    });
  }

  // The list of servers

  clearGameListView(): void {
    this.m_gameItemsView.destroyChildren();
    this.m_gameItemViews = [];
  }
  refreshGameListView(): void {
    this.clearGameListView();
    const list = G2AccountMgr.inst().getGameListInfo();
    if (!list) return Log.error('GameListView.refreshGameListView():null gameListInfo.');
    const createTime = G2AccountMgr.inst().getAccountInfo()?.createTime ?? 0;
    const isShown = ({ hideAccountTime }: InfoGameServer) => hideAccountTime <= 0 || createTime <= hideAccountTime;
    const games = list.getGameList().filter(isShown);
    this.m_gameItemViews = fillList(this.m_gameItemsView, SERVERS, games, game => {
      const view = new GameItemView();
      view.setUserData(game);
      view.on('click', this, this.onGameItemClick, [game]);
      return view;
    });
    this.ui_noGame.visible = !games.length;
  }

  onGameItemClick(game: InfoGameServer): void {
    G2AccountMgr.inst().setSelectedGameID(game.id);
    this.m_gameListView.visible = false;
    this.refreshSelectedGameView();
  }
  onGameListBtnClick(): void {
    this.m_gameListView.visible = true;
  }
  onCloseGameListBtnClick(): void {
    this.m_gameListView.visible = false;
  }

  // The selected server

  /** The server chosen in this run, or else the one played on last, a recommended one, or the first. */
  getRecommandGame(): InfoGameServer | null {
    const list = G2AccountMgr.inst().getGameListInfo();
    if (!list?.getGameList().length) {
      Log.error('GameListView.getRecommandGame():null or empty gameListInfo');
      return null;
    }
    const latest = LocalStorageMgr.inst().getModel()?.getLatestLoginGameID();
    for (const id of [G2AccountMgr.inst().getSelectedGameID(), latest, list.recommandGameID]) {
      const game = id && list.getGameServerByID(id);
      if (game) return game;
    }
    return list.getGameList()[0];
  }
  refreshSelectedGameView(): void {
    const game = this.getRecommandGame();
    if (!game) return G2ViewMgr.inst().tip('无法获取游戏服信息.');
    this.m_defaultGameName.text = game.name;
    this.ui_defaultGameStatus.skin = Const.getGameStatusIconPath(game.status);
    this.ui_selectedGameNewTag.visible = game.isNew;
    G2AccountMgr.inst().setSelectedGameID(game.id);
    for (const view of this.m_gameItemViews) view.select(view.getUserData() === game);
  }

  // The announcement

  showAnno(): void {
    G2AccountMgr.inst().getAnnoHTML(markup => {
      this.m_annoView.visible = true;
      showAnnouncement(this, markup);
    });
  }
  onAnnoBtnClick(): void {
    this.showAnno();
  }
  onCloseAnnoBtnClick(): void {
    this.m_annoView.visible = false;
  }

  // The account

  onLoginBtnClick(): void {
    G2AccountMgr.inst().showAccountScene();
  }
  refreshBindMobileBtn(): void {
    const account = G2AccountMgr.inst().getAccountInfo();
    if (!account) return Log.error('GameListView.refreshBindMobileBtn():null loginAccount.');
    this.m_bindMobileBtn.visible = account.type === Const.ACCOUNT_TYPE_GUEST;
  }
  onBindMobileBtnClick(): void {
    G2AccountMgr.inst().showBindMobileDialog();
  }
  onEventAccountBindMobile(): void {
    this.refreshBindMobileBtn();
  }
  private showGuestNotice(): void {
    const answer = (selection: boolean) => this.onGuestNoticeConfirm(selection);
    G2ViewMgr.inst().showConfirmDialog('提示', GUEST_NOTICE, '游客模式', '绑定手机', null, answer);
  }
  onGuestNoticeConfirm(staysGuest: boolean): void {
    if (!staysGuest) G2AccountMgr.inst().showBindMobileDialog();
  }

  // Entering a game

  onEnterGameBtnClick(): void {
    const game = G2AccountMgr.inst().getSelectedGameInfo();
    if (!game) return this.loadGameList(); // there was none, but one may have opened since
    if (game.status === Const.GAME_STATUS_WH) {
      const content = `服务器${game.name}当前处于维护状态,暂时无法登录,请稍后重试.`;
      return G2ViewMgr.inst().showInfoDialog('错误', content, '确定');
    }
    ClientTrace.inst().trace('start_game_btn');
    G2SMRZMgr.inst().start(() => {
      // The gate takes its time, in which the player may have left or chosen another server.
      if (!this.displayedInStage || G2AccountMgr.inst().getSelectedGameID() !== game.id) return;
      GameLoader.start((loader: GameLoader) => this.onGameLoadOk(loader));
    });
  }
  onGameLoadOk(loader: GameLoader): void {
    G2GameMgr.inst().showNodeSceneOnEnterNode();
    const account = G2AccountMgr.inst().getAccountInfo()!;
    G2GameMgr.inst().login(account, G2AccountMgr.inst().getLoginToken()!, error => {
      if (error !== GErrors.OK) {
        // All managers have been started: they end, so that the next start begins anew.
        G2GameMgr.inst().logoutUnload();
        loader.destroy();
        return void G2NetMgr.detectError(error);
      }
      loader.destroy();
      LocalStorageMgr.inst().getModel()?.setLatestLogin(account, G2AccountMgr.inst().getSelectedGameID());
      LocalStorageMgr.inst().save();
      G2ViewMgr.inst().showScene(createView('g2.view.role_list.RoleListScene'));
    });
  }
}
registerView('g2.account.GameListView', GameListView);
