/*
 * Shows the role's health, sanity and battle properties during a run. Health and sanity share one
 * refresh, which runs on opening and again when either changes. The battle properties are laid out
 * once as item views, which listen for changes on their own, so the dialog never redraws them.
 * Values come from the mist manager at the time of drawing.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { MistRolePropertyDialogUI } from 'ui/mist/MistRolePropertyDialogUI';
import { G2MistMgr } from './MistMgr';
import { MistRolePropertyItemView } from './MistRolePropertyItemView';

const { PROPERTY_HP, PROPERTY_MAX_HP } = Const;

/** The role's properties in a run. */
export class MistRolePropertyDialog extends MistRolePropertyDialogUI {
  /** Properties row by row in two columns. */
  static readonly BATTLEPROPERTIES = [
    [Const.PROPERTY_MEL_ATK, Const.PROPERTY_MEL_ATK_SPD],
    [Const.PROPERTY_BOW_ATK, Const.PROPERTY_BOW_ATK_SPD],
    [Const.PROPERTY_PST_ATK, Const.PROPERTY_PST_ATK_SPD],
    [Const.PROPERTY_RIF_ATK, Const.PROPERTY_RIF_ATK_SPD],
    [Const.PROPERTY_MEL_HIT, Const.PROPERTY_MEL_CRIT],
    [Const.PROPERTY_BOW_HIT, Const.PROPERTY_BOW_CRIT],
    [Const.PROPERTY_PST_HIT, Const.PROPERTY_PST_CRIT],
    [Const.PROPERTY_RIF_HIT, Const.PROPERTY_RIF_CRIT],
    [Const.PROPERTY_DEF, Const.PROPERTY_MOV_SPD],
    [Const.PROPERTY_MIS, Const.PROPERTY_CRIT_RES],
  ].flat();

  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_confirmBtn]) closer.on('click', this, this.close);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_ROLE_PROPERTY_UPDATE, this.onEventMistRolePropertyUpdate);
    // The event brings the new sanity, but the handler ignores it and reads the record, which the
    // manager has updated before sending.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_SAN_UPDATE, this.refreshHPAndSanViews);
    this.refreshHPAndSanViews();
    this.initBattlePropertys();
  }

  private refreshHPAndSanViews(): void {
    // Without a run, property() gives 0 for both, so the label reads 0/0 before the error below is
    // logged.
    const [hp, maxHP] = [PROPERTY_HP, PROPERTY_MAX_HP].map(id => G2MistMgr.inst().property(id));
    this.ui_hpLabel.text = `生命: ${hp}/${maxHP}`;
    const run = G2MistMgr.inst().mistInfo();
    if (!run) return Log.error('MistRolePropertyDialog.refreshHPAndSanViews: null mistInfo');
    this.ui_sanLabel.text = `神智: ${run.san}%`;
  }
  private initBattlePropertys(): void {
    // The view's own size serves as the least size of the list, read before filling.
    const { width: minWidth, height: minHeight } = this.ui_battlePropertyView;
    const shape = { columns: 2, left: 100, top: 20, gapX: 53, gapY: 15, minWidth, minHeight };
    fillList(this.ui_battlePropertyView, shape, MistRolePropertyDialog.BATTLEPROPERTIES, id => {
      const item = new MistRolePropertyItemView();
      item.userData = id;
      return item;
    });
  }
  private onEventMistRolePropertyUpdate(ids: Set<number>): void {
    // Either id is enough, since both numbers stand in one label; other changes need nothing here.
    if (ids.contain(PROPERTY_HP) || ids.contain(PROPERTY_MAX_HP)) this.refreshHPAndSanViews();
  }
}
registerView('g2.mist.MistRolePropertyDialog', MistRolePropertyDialog);
