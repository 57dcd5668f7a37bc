/*
 * Turns single changes to a role into cells: lines of marked-up text, or icons. The classes hand a
 * text function to lineCell or a drawing function to changeCell, and these functions read the
 * change by the position of its parameters or, for one particular item, from its objParam. Table
 * rows are looked up through found, which logs a missing one; the function then stops early, and a
 * line gives null instead of text.
 */
import { View } from 'engine';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import { G2GameMgr } from 'g2/GameMgr';
import type { InfoRoleChange } from 'g2/info/InfoRoleChange';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { DressRewardIconViewUI } from 'ui/common/DressRewardIconViewUI';
import { ItemViewUI } from 'ui/common/ItemViewUI';
import { ZaijuUnlockRewardIconViewUI } from 'ui/common/ZaijuUnlockRewardIconViewUI';
import { changeCell, lineCell } from './changeCell';
import { ItemView } from './ItemView';

// Cells for changes to a role: one for each part of a cost, a reward or an event.

const GAIN = '#25ec09';
const LOSS = '#d4020f';
const font = (color: string, text: string | number) => `<font color='${color}'>${text}</font>`;
/**
 * A negative amount brings its own minus, a gain needs the plus added. Zero counts as a gain and
 * reads "+0".
 */
const signed = (amount: number) => (amount < 0 ? font(LOSS, amount) : font(GAIN, `+${amount}`));
/**
 * A null name passes straight through, so a missing row yields no line instead of one without a
 * name.
 */
const experience = (name: string | null, exp: number) => name && `${name}&nbsp;${TEXT('@C_EXP')}&nbsp;${signed(exp)}`;

/** Says which row lacks. */
export function found<Row>(table: string, id: number, row: Row | null): Row | null {
  if (!row) Log.error(`RoleChangesItemView:can't find ${table} config with id:${id}`);
  return row;
}
/** Null for a missing row. */
export function nameOf(table: 'Knowledge' | 'Skill' | 'NPC', id: number): string | null {
  // The row is found by table name, so one function serves three tables that share the Name
  // column.
  const row = found(table, id, G2DataMgr.inst().lookupDic(table, id));
  return row && TEXT(row.Name);
}
export const itemRow = (id: number) => found('Item', id, G2DataMgr.inst().lookupItem(id));

/** Opens the details of a kind of item, over the present screens. */
export function showItem(itemCfgID: number): void {
  G2ViewMgr.inst().showDialogAbout('g2.view.node.tabviewbag.ItemDialog', itemCfgID);
}

// Lines

export class RoleChange_BagTextView extends lineCell(300, change => {
  // Parameter 0 is the item, parameter 1 the signed amount: -5 becomes a red "-5" behind the name.
  const row = itemRow(change.getParam(0));
  return row && `${TEXT(row.Name)}&nbsp;&nbsp;&nbsp;${signed(change.getParam(1))}`;
}) {}

export class RoleChange_PropertyView extends lineCell(300, change => {
  const name = TEXT(Common.getPropertyDisplayName(change.getParam(0)));
  return `${name}&nbsp;&nbsp;&nbsp;${signed(change.getParam(1))}`;
}) {}

export class RoleChange_KnowledgeExp extends lineCell(350, change =>
  experience(nameOf('Knowledge', change.getParam(0)), change.getParam(1)),
) {}

export class RoleChange_SkillExp extends lineCell(350, change =>
  experience(nameOf('Skill', change.getParam(0)), change.getParam(1)),
) {}

export class RoleChange_PetIncExp extends lineCell(350, change =>
  TEXT_F('@C_ROLECHANGESCOMMON_REFRESH2', change.getParam(0)),
) {}

export class RoleChange_NPCRs extends lineCell(350, change => {
  const [id, rs] = [change.getParam(0), change.getParam(1)];
  const name = nameOf('NPC', id);
  // The sign picks the sentence, and rs is still passed with its sign. Zero takes the sentence for
  // a gain.
  return name && TEXT_F(rs < 0 ? '@C_ROLECHANGESCOMMON_REFRESH_LOSS' : '@C_ROLECHANGESCOMMON_REFRESH', name, rs);
}) {}

/** A bought product with its content in brackets: from its table row, or from the change itself. */
export class RoleChange_RechargeFF extends lineCell(300, change => {
  // The first three parameters are the product, the count and a flag. The other three matter only
  // if the flag is set: wallet, amount and days for one piece.
  const [id, count, includeData, ...own] = [0, 1, 2, 3, 4, 5].map(i => change.getParam(i));
  const row = found('Recharge', id, G2DataMgr.inst().lookupRecharge(id, G2GameMgr.inst().isAplTest()));
  if (!row) return null;
  const [walletID, amount, days] = includeData ? own : [row.WalletType, row.WalletValue, row.MonthCardDays];
  // Money needs both a wallet and a positive total. With wallet 0 the amount is left out, even if
  // it is 60.
  const holdsMoney = walletID && amount * count > 0;
  const money = holdsMoney ? `${amount * count}${G2DataMgr.inst().lookupWalletName(walletID)}` : '';
  const monthCard = days * count > 0 ? TEXT_F('@C_ROLECHANGECOMMONITEM_REFRESH', days * count) : '';
  // Empty parts are dropped before joining, so the separator stands only between two real ones.
  // Three pieces of 60 coins and 30 days read as 180 coins and 90 days.
  return `${TEXT(row.Name)}&nbsp;X&nbsp;${count}&nbsp;(含${[money, monthCard].filter(Boolean).join('、')})`;
}) {}

// Icons

function drawItems(view: ItemViewUI, change: InfoRoleChange): void {
  const id = change.getParam(0);
  const row = itemRow(id);
  if (!row) return;
  view.m_qualityImg.skin = Common.framePathByQuality(row.Quality);
  view.m_iconImg.skin = Common.itemIconPath(row.Icon);
  view.m_txtCount.text = `${change.getParam(1)}`;
  // Whether an item is bound is told by the form of its id, not by its table row.
  view.ui_binding.visible = Const.getItemCfgIDType(id) === Const.ITEM_CFG_ID_TYPE_BINDING;
}

/** Items that were gained or lost. */
export class RoleChange_BagImgView extends changeCell(ItemViewUI, drawItems) {
  static readonly CELL_WIDTH = 100;
  static readonly CELL_HEIGHT = 100;

  constructor() {
    super();
    this.m_txtCount.visible = true;
    this.on('click', this, this.onClick);
  }
  onClick(): void {
    // A cell that hasn't been given a change yet ignores the click.
    const change = this.getUserData();
    if (change) showItem(change.getParam(0));
  }
}

/**
 * Wraps an ItemView in a view of fixed size, so that this cell takes the same 100 by 100 as the
 * other item cells.
 */
class ItemRecordView extends View {
  static readonly CELL_WIDTH = 100;
  static readonly CELL_HEIGHT = 100;
  readonly m_itemView = this.addChild(new ItemView(true, false));

  constructor() {
    super();
    this.size(ItemRecordView.CELL_WIDTH, ItemRecordView.CELL_HEIGHT);
  }
}
/** One particular item, with all its marks. */
export class RoleChange_BagAddEx extends changeCell(ItemRecordView, (view, change) => {
  // This change carries the item itself, not just an id and a count. Without it the cell stays as
  // it is.
  if (change.objParam) view.m_itemView.setUserData(change.objParam);
}) {}

export class RoleChange_DressUnlock extends changeCell(DressRewardIconViewUI, (view, change) => {
  view.ui_icon.skin = G2DressMgr.inst().getIconPath(change.getParam(0)) ?? '';
}) {}

export class RoleChange_ZaijuUnlock extends changeCell(ZaijuUnlockRewardIconViewUI, (view, change) => {
  const id = change.getParam(0);
  // Frame and icon both come from the row, so without one neither is touched.
  const row = found('Zaiju', id, G2DataMgr.inst().lookupZaiju(id));
  if (!row) return;
  view.ui_icon.skin = Common.itemIconPath(row.Icon);
  view.ui_quality.skin = Common.framePathByQuality(row.Quality);
}) {}
