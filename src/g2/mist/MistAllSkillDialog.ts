/*
 * Lists the skills among the role's buffs, one item view for each id that the manager returns. The
 * ids are read once, in the constructor, so an open dialog keeps the list it began with.
 */
import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { MistAllSkillDialogUI } from 'ui/mist/MistAllSkillDialogUI';
import { MistAllSkillItemView } from './MistAllSkillItemView';
import { G2MistMgr } from './MistMgr';

/** All skills that the role has in a run, in a slot or not. */
export class MistAllSkillDialog extends MistAllSkillDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    const ids = G2MistMgr.inst().getBuffsWithType(Const.MIST_BUFF_TYPE_SKILL);
    fillList(this.ui_listView, { left: 15, top: 15, gapY: 15 }, ids, id => {
      const item = new MistAllSkillItemView();
      // The item needs its id before it can draw, as its refreshView rejects an empty one.
      item.userData = id;
      return item;
    });
  }
}
registerView('g2.mist.MistAllSkillDialog', MistAllSkillDialog);
