/*
 * Draws the conditions of an action as cells: an item cost as "held/needed" under its icon, and
 * the rest as lines of text. What the player has is asked from the managers at the time of
 * drawing, so a cell shows the state of that moment and has to be drawn again after a change. Item
 * costs and knowledge levels get their colour from colorOf.
 */
import { Label } from 'engine';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoRoleChange } from 'g2/info/InfoRoleChange';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemChangeViewUI } from 'ui/common/ItemChangeViewUI';
import { changeCell, showFitting } from './changeCell';
import { itemRow, nameOf, showItem } from './RoleChangesCommonItemView';

// Cells for the conditions of an action, which also show whether they are met.

const colorOf = (isMet: boolean) => (isMet ? G2Theme.COLOR_FULLFILL : G2Theme.COLOR_UNFULLFILL);

class ItemCostView extends ItemChangeViewUI {
  /** Whether the camp's stores pay, too. Only items that may be used up count then. */
  m_enableCiss = false;

  countHeld(itemCfgID: number): number {
    // The two sources can differ for the same player: with 6 in the bag, of which 3 are locked,
    // the camp's count gives 3 and the bag's count 6.
    return this.m_enableCiss
      ? G2CampMgr.inst().countPayable(itemCfgID)
      : G2BagMgr.inst().countItemByConfigID(itemCfgID);
  }
}

function drawItemCost(view: ItemCostView, change: InfoRoleChange): void {
  const id = change.getParam(0);
  const row = G2DataMgr.inst().lookupItem(id);
  // Tells the player about a missing item, where itemRow would write to the log.
  if (!row) return G2ViewMgr.inst().tip(`未能找到,id为${id}的物品配置!`);
  view.m_qualityImg.skin = Common.framePathByQuality(row.Quality);
  view.m_iconImg.skin = Common.itemIconPath(row.Icon);
  view.ui_binding.visible = Const.getItemCfgIDType(id) === Const.ITEM_CFG_ID_TYPE_BINDING;
  // Costs arrive as negative amounts, so -6 needs 6. Holding exactly 6 already meets the
  // condition.
  const [held, needed] = [view.countHeld(id), Math.abs(change.getParam(1))];
  showFitting(view.ui_count, `${held}/${needed}`, 19, 96);
  view.ui_count.color = colorOf(held >= needed);
}

export class RoleChangesItemView_BagUpdateRequire extends changeCell(ItemCostView, drawItemCost) {
  static readonly CELL_WIDTH = 100;
  static readonly CELL_HEIGHT = 100;

  constructor(enableCiss = false) {
    super();
    // Has to be set before the first change is drawn, because countHeld reads it then.
    this.m_enableCiss = enableCiss;
    this.on('click', this, this.onClick);
  }
  onClick(): void {
    const change = this.getUserData();
    if (change) showItem(change.getParam(0));
  }
}

class RequireLabel extends Label {
  static readonly WIDTH = 300;
  static readonly HEIGHT = 18;

  constructor() {
    super();
    this.size(RequireLabel.WIDTH, RequireLabel.HEIGHT);
    this.fontSize = 18;
    // The colour for lines that don't set one of their own.
    this.color = G2Theme.DEFAULT_FONT_COLOR;
  }
}

export class RoleChangesItemView_KnowledgeChkLvRequire extends changeCell(RequireLabel, (label, change) => {
  const [id, lv] = [change.getParam(0), change.getParam(1)];
  const name = nameOf('Knowledge', id);
  if (!name) return;
  label.text = TEXT_F('@C_ROLECHANGES_REQUIRE_REFRESH', name, lv);
  label.bold = true; // the colours of conditions are dark
  // A level equal to the required one is enough: 3 meets 3.
  label.color = colorOf(G2KnowledgeMgr.inst().getKnowledgeLv(id) >= lv);
}) {}

export class RoleChangesItemView_ChkBagEquipRequire extends changeCell(RequireLabel, (label, change) => {
  const row = itemRow(change.getParam(0));
  // Names the item and keeps the default colour of the label.
  if (row) label.text = TEXT_F('@C_ROLECHANGES_REQUIRE_REFRESH2', TEXT(row.Name));
}) {}
