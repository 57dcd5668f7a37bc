/*
 * Lets the player choose a skill for one slot. Setting userData to the slot's id builds the list
 * from the skill buffs of the run, without the one already in that slot. A tap on an item's button
 * sends the choice to the manager, and the dialog closes when the manager calls back.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { MistSkillSelectDialogUI } from 'ui/mist/MistSkillSelectDialogUI';
import { G2MistMgr } from './MistMgr';
import { MistSkillSelectItemView } from './MistSkillSelectItemView';

/** Skills for a slot, those in other slots included. */
export class MistSkillSelectDialog extends MistSkillSelectDialogUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
  }
  override get userData(): number | null {
    return this.m_userData;
  }
  override set userData(slotID: number | null) {
    this.m_userData = slotID;
    this.initItemView();
  }

  private initItemView(): void {
    // Slot ids start above 0 here: 0 is refused like null.
    if (!this.m_userData) return Log.error('MistSkillSelectDialog. initItemView: null userData.');
    // This is 0 for an empty slot, and then no skill is left out.
    const present = G2MistMgr.inst().getSkillBuffCfgIDAtSlot(this.m_userData);
    const ids = G2MistMgr.inst().getBuffsWithType(Const.MIST_BUFF_TYPE_SKILL, present);
    fillList(this.ui_listView, { left: 15, top: 15, gapY: 15 }, ids, id => {
      const item = new MistSkillSelectItemView();
      item.userData = id;
      // The id is bound to the button, as the handler serves the whole list.
      item.ui_selectBtn.on('click', this, this.onItemSelectBtnClick, [id]);
      return item;
    });
  }
  onItemSelectBtnClick(buffCfgID: number): void {
    if (!this.m_userData) return Log.error('MistSkillSelectDialog. onItemSelectBtnClick: null userData.');
    // Closing hangs on the callback, so the dialog stays open until it is called.
    G2MistMgr.inst().rpcPutonSkill(this.m_userData, buffCfgID, () => this.close());
  }
}
registerView('g2.mist.MistSkillSelectDialog', MistSkillSelectDialog);
