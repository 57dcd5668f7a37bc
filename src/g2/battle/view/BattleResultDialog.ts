import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2AntiWGMgr } from 'g2/AntiWGMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattleResult } from 'g2/info/InfoBattleResult';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD, ROLE_CHANGES_SCHEME_TEXT } from 'g2/view/common/roleChangesSchemes';
import { BattleResultDialogUI } from 'ui/battle_v1/BattleResultDialogUI';
import { BattleResultStaticView } from './BattleResultStaticView';

/** A draw has none. */
const CRESTS: Record<number, string> = {
  [Const.BATTLE_RESULT_WIN]: 'ui/result_won.png',
  [Const.BATTLE_RESULT_LOSE]: 'ui/result_lost.png',
};
const [HIGHEST, LEAST_TABLE] = [1200, 200];

/** The result of a battle. However it closes, the battle leaves the screen with it. */
export class BattleResultDialog extends BattleResultDialogUI {
  private readonly m_staticView = new BattleResultStaticView();
  private readonly m_incomeView = new RoleChangesView(700, ROLE_CHANGES_SCHEME_REWARD(6));
  private readonly m_outgoView = new RoleChangesView(700, ROLE_CHANGES_SCHEME_TEXT());
  private m_userData: InfoBattleResult | null = null;

  static formatResultString({ battleType, resultForRole }: InfoBattleResult): string {
    if (battleType === Const.BATTLE_TYPE_LEAGUE_S) return TEXT('@C_BATTLERESULT_RESULTEND');
    if (resultForRole === Const.BATTLE_RESULT_WIN) return TEXT('@C_BATTLERESULT_RESULTVICTORY');
    if (resultForRole === Const.BATTLE_RESULT_LOSE) return TEXT('@C_BATTLERESULT_RESULTFAILD');
    return TEXT('@C_BATTLERESULT_RESULTUNKNOW');
  }

  constructor() {
    super();
    this.ui_dlg.y = this.height / 2;
    this.ui_incomeView.addChild(this.m_incomeView).pos(30, 15);
    this.ui_outcomeView.addChild(this.m_outgoView).pos(30, 15);
    this.ui_staticView.addChild(this.m_staticView).pos(0, 15);
    this.m_confirmBtn.on('click', this, this.onConfirmBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_NEIGUA_CLOSE_BATTLE_RESULT_DIALOG, () => this.close());
    this.on('undisplay', this, () => G2BattleMgr_V1.inst().closeBattlePlayer());
  }
  setUserData(result: InfoBattleResult): void {
    this.m_userData = result;
    this.refreshView();
  }
  onConfirmBtnClick(): void {
    this.close();
  }

  refreshView(): void {
    const result = this.m_userData;
    if (!result) return Log.error('BattleResultDialog.refreshView():null userData.');
    this.m_labelResult.text = BattleResultDialog.formatResultString(result);
    const hasLost = result.resultForRole === Const.BATTLE_RESULT_LOSE;
    this.ui_crest.skin = CRESTS[result.resultForRole] ?? '';
    this.m_labelResult.color = hasLost ? '#cabdad' : '#ffe2a0';
    this.m_incomeView.displayProgram(result.income, Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE);
    this.m_outgoView.displayProgram(result.outgo);
    this.m_staticView.setUserData(result);

    let bottom = this.stack();
    this.ui_waveLabel.visible = result.battleType === Const.BATTLE_TYPE_LEAGUE_S;
    if (this.ui_waveLabel.visible) {
      const score = G2DataMgr.inst().getLeagueSLWaveScore(result.wave);
      this.ui_waveLabel.text = TEXT_F('@C_BATTLERESULT_RESULT', result.wave, score);
      this.ui_waveLabel.y = bottom;
      bottom += this.ui_waveLabel.height + 10;
    }
    this.ui_bottom.y = bottom;
    this.setHeight(bottom + 85);
    G2AntiWGMgr.inst().confound(this.m_confirmBtn);
  }
  /** Puts the three sections below each other and returns where they end. */
  private stack(): number {
    this.ui_income.height = this.m_incomeView.height + 20;
    const incomeEnd = this.ui_income.y + this.ui_income.height;

    this.ui_outcomeLabelBg.y = incomeEnd + 40;
    this.ui_outcomeLabel.y = incomeEnd + 45;
    this.ui_outcomeView.y = incomeEnd + 80;
    this.ui_outcome.y = this.ui_outcomeLabel.y + this.ui_outcomeLabel.height + 7;
    this.ui_outcome.height = this.m_outgoView.height + 20;
    const outcomeEnd = this.ui_outcome.y + this.ui_outcome.height;

    this.ui_staticLabelBg.y = outcomeEnd + 40;
    this.ui_staticLabel.y = outcomeEnd + 45;
    this.ui_staticView.y = outcomeEnd + 80;
    this.ui_static.y = this.ui_staticLabel.y + this.ui_staticLabel.height + 7;
    this.m_staticView.setMaxHeight(Math.max(LEAST_TABLE, HIGHEST - this.ui_static.y - 30));
    this.ui_static.height = Math.max(LEAST_TABLE, this.m_staticView.height + 20);
    return Math.min(HIGHEST, this.ui_static.y + this.ui_static.height + 10);
  }
  setHeight(height: number): void {
    this.ui_dlg.height = height;
    this.ui_dimmer.y = (height - this.height) / 2;
    const { graphics, width } = this.ui_dlgBG;
    graphics.clear();
    graphics.drawRect(0, 0, width, height + 15, '#0c0b0a');
    graphics.drawRect(0, height + 13, width, 2, '#85775f');
    // A long result leaves no room for the crest above it.
    this.ui_crest.visible = (this.height - height) / 2 >= this.ui_crest.height;
  }
}
registerView('g2.battle.view.BattleResultDialog', BattleResultDialog);
