import { Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { BattleActionSkillReq } from 'g2/info/BattleActionReq';
import { TEXT } from 'g2/lang/LangMgr';
import { SkillBtnUI } from 'ui/battle_v1/controls';
import { autoMark } from './autoMark';
import type { BattlePlayer } from './BattlePlayer';
import { BattlePlayerController } from './BattlePlayerController';

/** The skill in one slot. While the fighter rests, the colour of its icon comes back like the hand of a clock. */
export class BattlePlayerControllerSkillBtn extends BattlePlayerController {
  static readonly GLOBAL_CD_INTERNAL = 0.03;

  private readonly m_actionReq = new BattleActionSkillReq();
  private readonly m_globalCDMask = new Sprite();
  /** Degrees, and degrees a second. */
  private m_globalCDAng = 0;
  private m_globalCDAngSpd = 0;

  constructor(
    battlePlayer: BattlePlayer,
    slot: number,
    private readonly m_ui = new SkillBtnUI(),
  ) {
    super(battlePlayer, m_ui);
    Object.assign(this.m_signs, { off: m_ui.m_darker, pending: m_ui.m_pendingImg });
    this.m_autoImg = autoMark(this);
    this.m_actionReq.slot = slot;
  }
  getActionReq(): BattleActionSkillReq {
    return this.m_actionReq;
  }
  override init(): void {
    super.init();
    this.refreshView();
  }
  refreshView(): void {
    const mine = this.myUnit();
    if (!mine) return Log.error('BattleSkillController:null myUnitInfo.');
    const skill = mine.getStaticDataInfo().getSkillBySlotID(this.m_actionReq.slot);
    this.visible = !!skill;
    if (!skill) return;
    this.m_ui.m_icon.skin = this.m_ui.m_iconGray.skin = G2DataMgr.inst().getSkillIcon(skill.id, skill.lv);
    const row = G2DataMgr.inst().lookupSkill(skill.id);
    if (row) this.m_ui.m_nameLabel.text = TEXT(row.Name);
  }

  override onGlobalCDStart(seconds: number): void {
    this.m_globalCDAng = 0;
    this.m_globalCDAngSpd = 360 / seconds;
    this.drawGlobalCDMask();
    this.m_ui.m_icon.mask = this.m_globalCDMask;
    this.timer.loop(BattlePlayerControllerSkillBtn.GLOBAL_CD_INTERNAL * 1000, this, this.globalCDTimer, [], {
      catchUp: true,
    });
  }
  override onGlobalCDStop(): void {
    this.m_globalCDAng = this.m_globalCDAngSpd = 0;
    this.timer.clear(this, this.globalCDTimer);
    this.m_ui.m_icon.mask = null;
  }
  globalCDTimer(): void {
    this.m_globalCDAng += BattlePlayerControllerSkillBtn.GLOBAL_CD_INTERNAL * this.m_globalCDAngSpd;
    if (this.m_globalCDAng >= 360) this.onGlobalCDStop();
    else this.drawGlobalCDMask();
  }
  drawGlobalCDMask(): void {
    this.m_globalCDMask.graphics.clear();
    this.m_globalCDMask.graphics.drawPie(54, 54, 54, 0, this.m_globalCDAng, '#FFFFFF');
  }
}
