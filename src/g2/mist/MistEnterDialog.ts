/*
 * Lets the player choose a difficulty of one zone, see its rewards, and enter, sweep or fetch the
 * first reward. Setting the entry picks a starting difficulty, and selectDifficulty then redraws
 * the parts that depend on the choice. Requests go through the manager; when one succeeds, the
 * shared entry object is updated here and the affected part is drawn again.
 */
import { createView, type Panel, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { MistEnterDialogUI } from 'ui/mist/MistEnterDialogUI';
import { G2MistMgr, type MistEntry } from './MistMgr';

const RULES = [
  '1、外部养成无法带入迷雾，在迷雾中所有玩家都会获得相同的基础属性',
  '2、进入迷雾后，会遇到迷雾商人并随机生成一个初始结点，随着玩家探索的深入，可以解锁更多的迷雾结点',
  '3、探索不同的迷雾结点可以触发不同的事件，如触发战斗，获得BUFF，获得情报点等',
  '4、玩家探索结点时，需要消耗行动点，行动点初始为19点，当行动点数为1时，将遇到迷雾BOSS，击败迷雾BOSS即可通关迷雾',
  '5、情报点可用于在迷雾商人处购买装备、技能、宠物，BUFF等效果，每消耗一个行动点，商人商品会自动刷新',
  '6、迷雾中获得的BUFF只会在迷雾战斗过程中生效',
  '7、对应迷雾难度通关后，可以开启此难度的扫荡功能，扫荡后可直接获得通关奖励',
  '传闻：有人说迷雾中的一切遭遇都是吸入大量孢子后产生的幻觉',
];
const INDENT = `\n${' '.repeat(8)}`;
/** The place of the button beside the one for a sweep, and alone. */
const [ENTER_X, ENTER_X_ALONE] = [30, 211];

/** The way into a zone: its difficulties with their rewards, and the buttons to begin. */
export class MistEnterDialog extends MistEnterDialogUI {
  private m_userData: MistEntry | null = null;
  /**
   * 0 means that nothing is chosen yet. It differs from any difficulty from 1 up, so the first
   * choice isn't skipped as unchanged.
   */
  private m_difficulty = 0;
  private readonly m_firstRewardView = this.ui_firstRewardPH.addChild(this.makeRewardView());
  private readonly m_predictDropView = this.ui_predictDropPH.addChild(this.makeRewardView());

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_reduceBtn.on('click', this, this.onReduceBtnClick);
    this.ui_addBtn.on('click', this, this.onAddBtnClick);
    this.ui_enterBtn.on('click', this, this.onEnterBtnClick);
    this.ui_firstRewardFetchBtn.on('click', this, this.onFetchRewardBtnClick);
    this.ui_helpBtn.on('click', this, this.onHelpBtnClick);
    this.ui_sweepBtn.on('click', this, this.onSweepBtnClick);
  }
  private makeRewardView(): RoleChangesView {
    return new RoleChangesView(null, ROLE_CHANGES_SCHEME_REWARD(5));
  }
  override get userData(): MistEntry | null {
    return this.m_userData;
  }
  /**
   * The entry must be stored first, since the choice of a difficulty and the drawing after it read
   * it from the field.
   */
  override set userData(entry: MistEntry | null) {
    this.m_userData = entry;
    this.defaultSelectDifficulty();
  }

  /**
   * Returns the entry, or logs an error with the name of the asking method and returns null.
   */
  private knownEntry(asker: string): MistEntry | null {
    if (!this.m_userData) Log.error(`MistEnterDialog.${asker}: null userData`);
    return this.m_userData;
  }
  private lookupRow(asker: string): Row<'MistDiffculty'> | null {
    const entry = this.knownEntry(asker);
    const row = entry && G2DataMgr.inst().lookupMistDifficulty(entry.mistCfgID, this.m_difficulty);
    // A missing entry has been logged by knownEntry already, so just a missing row is reported
    // here.
    if (entry && !row) {
      Log.error(`MistEnterDialog.${asker}: can't find difficulty with mist:${entry.mistCfgID} ${this.m_difficulty}`);
    }
    return row;
  }
  /**
   * Without an entry this is 0, which also hides the button for going up.
   */
  private get maxDifficulty(): number {
    return this.m_userData ? G2DataMgr.inst().lookupMistMaxDifficulty(this.m_userData.mistCfgID) : 0;
  }

  // The chosen difficulty

  /** Chooses the next difficulty to clear, as long as there is one. */
  private defaultSelectDifficulty(): void {
    const entry = this.knownEntry('defaultSelectDifficulty');
    // With 3 cleared out of 10 this chooses 4; with all 10 cleared, the minimum keeps it at 10
    // instead of 11.
    if (entry) this.selectDifficulty(Math.min(entry.completeDifficulty + 1, this.maxDifficulty));
  }
  /**
   * The field changes before the refreshes, as they take the difficulty from it and not from an
   * argument. Choosing the same difficulty again does nothing.
   */
  selectDifficulty(difficulty: number): void {
    if (difficulty === this.m_difficulty) return;
    this.m_difficulty = difficulty;
    this.refreshSelectDifficultyView();
    this.refreshFirstRewardView();
    this.refreshPredictDropView();
    this.refreshBottomView();
  }
  private onReduceBtnClick(): void {
    // The limit holds here too, not just in the visibility of the button.
    if (this.m_difficulty > 1) this.selectDifficulty(this.m_difficulty - 1);
  }
  private onAddBtnClick(): void {
    if (this.m_difficulty < this.maxDifficulty) this.selectDifficulty(this.m_difficulty + 1);
  }

  private refreshSelectDifficultyView(): void {
    this.ui_reduceBtn.visible = this.m_difficulty > 1;
    this.ui_addBtn.visible = this.m_difficulty < this.maxDifficulty;
    this.ui_difficultyLabel.text = `难度${this.m_difficulty}`;
    const row = this.lookupRow('refreshSelectDifficultyView');
    if (!row) return;
    this.ui_nameLabel.text = TEXT(row.Name);
    this.ui_enterPic.skin = G2MistMgr.enterPicPath(row.EnterPic);
  }
  /**
   * With 3 cleared and the rewards of 1 and 2 fetched, difficulty 3 shows the button, 2 shows the
   * mark, and 4 shows neither.
   */
  private refreshFirstRewardView(): void {
    const row = this.lookupRow('refreshFirstRewardView');
    if (!row) return;
    this.display(this.m_firstRewardView, this.ui_firstRewardPH, row.FirstReward);
    // A row is found only with an entry at hand, so the entry can't be null here.
    const { completeDifficulty, firstRewardSet } = this.m_userData!;
    const isCleared = this.m_difficulty <= completeDifficulty;
    const isFetched = firstRewardSet.contain(this.m_difficulty);
    this.ui_firstRewardFetchBtn.visible = isCleared && !isFetched;
    this.ui_firstRewardAlreadyFetched.visible = isCleared && isFetched;
  }
  private refreshPredictDropView(): void {
    const row = this.lookupRow('refreshPredictDropView');
    if (row) this.display(this.m_predictDropView, this.ui_predictDropPH, row.PredictDrop);
  }
  private display(view: RoleChangesView, place: Panel, program: string): void {
    view.displayProgram(new InfoRoleProgram(program), Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
    // The width is read after the program is displayed, because it depends on the rewards shown. A
    // view 300 wide in a place of 500 is put at 100.
    view.x = (place.width - view.width) / 2;
    place.scrollTo(0, 0);
  }
  /**
   * With 3 cleared, difficulty 3 can be entered or swept, 4 can be entered with its button alone,
   * and 5 is locked.
   */
  private refreshBottomView(): void {
    const entry = this.knownEntry('refreshBottomView');
    if (!entry) return;
    const isCleared = this.m_difficulty <= entry.completeDifficulty;
    const isLocked = this.m_difficulty > entry.completeDifficulty + 1;
    this.ui_difficultyLockedTip.visible = isLocked;
    this.ui_enterBtn.visible = !isLocked;
    this.ui_enterBtn.x = isCleared ? ENTER_X : ENTER_X_ALONE;
    this.ui_sweepBtn.visible = this.ui_remainSweepCountLabel.visible = isCleared;
    this.ui_remainSweepCountLabel.text = `今日剩余次数: ${Math.max(0, this.countRemainingSweeps(entry))}`;
  }
  /**
   * A missing limit counts as 0, which leaves no sweeps. The result can fall below 0, so the label
   * clamps it and the button tests for 0 or less.
   */
  private countRemainingSweeps({ dailySweepCount }: MistEntry): number {
    return (G2DataMgr.inst().lookupGame('MistMaxDailySweepCount') ?? 0) - dailySweepCount;
  }

  // Buttons

  private onEnterBtnClick(): void {
    const entry = this.knownEntry('onEnterBtnClick');
    // The dialog closes in the callback, so it stays open until the manager calls back.
    if (entry) G2MistMgr.inst().start(entry.mistCfgID, this.m_difficulty, () => this.close());
  }
  private onFetchRewardBtnClick(): void {
    const entry = this.knownEntry('onFetchRewardBtnClick');
    if (!entry) return;
    // Kept aside because the player may choose another difficulty before the reply; the reward
    // must be marked for the one that was asked for.
    const difficulty = this.m_difficulty;
    G2MistMgr.inst().rpcFetchFirstReward(entry.mistCfgID, difficulty, () => {
      entry.firstRewardSet.put(difficulty);
      this.refreshFirstRewardView();
    });
  }
  private onHelpBtnClick(): void {
    // The first rule gets the indent from the front, the later ones from the separator.
    const content = INDENT + RULES.join(`<br>${INDENT}`);
    G2ViewMgr.inst().showInfoDialog(TEXT('迷雾规则说明'), TEXT(content), TEXT('@C_CONFIRM_SURE'));
  }
  private onSweepBtnClick(): void {
    const entry = this.knownEntry('onSweepBtnClick');
    if (!entry) return;
    if (this.countRemainingSweeps(entry) <= 0) return G2ViewMgr.inst().tip('扫荡次数已耗尽,无法扫荡');
    // The question, the request and the reply all use this value, whatever is chosen in the
    // meantime.
    const difficulty = this.m_difficulty;
    const name = G2DataMgr.inst().lookupMistDifficultyName(entry.mistCfgID, difficulty);
    const question = `所有迷雾禁区难度共用扫荡次数，确认要扫荡难度${difficulty}: ${name}吗？`;
    G2ViewMgr.inst().showConfirmDialog('提示', question, '确定', '取消', null, (isSure: boolean) => {
      if (isSure) G2MistMgr.inst().rpcSweep(entry.mistCfgID, difficulty, () => this.onSwept(entry, difficulty));
    });
  }
  /**
   * Runs after a successful sweep. The count is raised on the entry itself, so the label and the
   * next check agree without loading again.
   */
  private onSwept(entry: MistEntry, difficulty: number): void {
    entry.dailySweepCount++;
    this.refreshBottomView();
    // Looked up by the swept difficulty, as lookupRow would use the one chosen now. Without a row
    // the count still stands, but no gift dialog appears.
    const row = G2DataMgr.inst().lookupMistDifficulty(entry.mistCfgID, difficulty);
    if (!row) return;
    const gift = createView('g2.view.common.GiftDialog', '扫荡完成，获得以下物品');
    gift.setUserData(new InfoRoleProgram(row.SweepReward));
    G2ViewMgr.inst().showDialog(gift);
  }
}
registerView('g2.mist.MistEnterDialog', MistEnterDialog);
