/*
 * Lays out the skill slots in two columns over the picture of the current difficulty. The slots
 * redraw themselves, while their clicks come back here and go to the manager, which opens the
 * dialogs.
 */
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { MistBuffSkillViewUI } from 'ui/mist/MistBuffSkillViewUI';
import { MistBuffSkillSlotView } from './MistBuffSkillSlotView';
import { G2MistMgr } from './MistMgr';

/**
 * The ids are consecutive: a start of 1 and a maximum of 4 would give 1, 2, 3 and 4.
 */
const SLOTS = Array.from({ length: Const.SKILL_SLOT_MAX }, (_, i) => Const.SKILL_SLOT_START + i);

/** The role's skills for the fights of a run. */
export class MistBuffSkillView extends MistBuffSkillViewUI {
  constructor() {
    super();
    this.ui_allSkillBtn.on('click', this, this.onAllSkillBtnClick);
    this.initSkillSlot();
    this.initBg();
  }
  private initSkillSlot(): void {
    fillList(this.ui_slotView, { columns: 2, left: 112, top: 73, gapX: 165, gapY: 70 }, SLOTS, slotID => {
      const slot = new MistBuffSkillSlotView();
      slot.userData = slotID;
      // The slot's id is bound to the click, so one handler serves all slots.
      for (const part of [slot.ui_slotBg, slot.ui_nameLabel]) part.on('click', this, this.onSlotClick, [slotID]);
      return slot;
    });
  }
  private initBg(): void {
    const path = G2MistMgr.inst().getCurDifficultyBgPicPath();
    // Without a path the picture from the layout stays and an error is logged.
    if (path) this.ui_bgPic.skin = path;
    else Log.error('MistBuffSkillView.initBg: null bgPath');
  }

  onSlotClick(slotID: number): void {
    G2MistMgr.inst().showSkillSelectDialog(slotID);
  }
  private onAllSkillBtnClick(): void {
    G2MistMgr.inst().showAllSkillDialog();
  }
}
