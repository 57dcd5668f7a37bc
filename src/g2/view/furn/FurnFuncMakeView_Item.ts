import { Label } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoMakeRecord } from 'g2/info/InfoMakeRecord';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MakeMgr } from 'g2/MakeMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { FurnFuncMakeView_ItemUI } from 'ui/furn/FurnFuncMakeView_ItemUI';

const BESIDE_SIGN = 30;

/** One order at a work table: still being made, or waiting to be fetched. */
export class FurnFuncMakeView_Item extends FurnFuncMakeView_ItemUI {
  private m_record!: InfoMakeRecord;
  private m_furn!: InfoCampFurn;
  private readonly m_itemView = new ItemView();
  private readonly m_timeLabel = new Label();

  constructor() {
    super();
    this.m_iconPH.addChild(this.m_itemView).pos(-4, -4);
    const { width, height } = this.m_timePH;
    Object.assign(this.m_timeLabel, {
      x: BESIDE_SIGN,
      width: width - BESIDE_SIGN,
      height,
      fontSize: 20,
      bold: true,
      color: '#FFFFFF',
      align: 'center',
      valign: 'middle',
    });
    this.m_timePH.addChild(this.m_timeLabel);
    G2Theme.initHtmlDivElement(this.m_nameHTML);
    this.m_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.m_delBtn.on('click', this, this.onDelBtnClick);
  }

  setUserData(record: InfoMakeRecord, furn: InfoCampFurn): void {
    this.m_record = record;
    this.m_furn = furn;
    this.refreshView();
  }
  refreshView(): void {
    this.refreshMakeRecordView();
    const isMaking = this.m_record.getStatus() === Const.MAKE_RECORD_STATUS_MAKING;
    this.m_timePH.visible = isMaking;
    this.m_fetchBtn.visible = this.ui_doneLight.visible = !isMaking;
    this.m_statusLabel.text = TEXT(isMaking ? '@C_FURNFUNCMAKE_REFRESH' : '@C_FURNFUNCMAKE_REFRESH2');
    this.m_statusLabel.color = isMaking ? '#b41b16' : '#62c92f';
    if (isMaking) this.refreshMakeRecordView_Making();
  }
  refreshMakeRecordView(): void {
    const recipe = G2DataMgr.inst().lookupMakeRecipe(this.m_record.getConfigID());
    const item = recipe && G2DataMgr.inst().lookupItem(recipe.ItemID);
    if (!item) return Log.error(`FurnFuncMakeView_Item:can't find recipe or its item:${this.m_record.getConfigID()}`);
    const color = Const.getColorByQuality(item.Quality);
    const what = `${TEXT(recipe.Name)} X ${this.m_record.getCount()}`;
    const who = `[${TEXT('@C_FURNFUNCMAKE_REFRESH3')}:${Common.filterHtml(this.m_record.getCreatorName())}]`;
    this.m_nameHTML.innerHTML = `<font color='${color}'>${what}</font>&nbsp;&nbsp;<font color='#d29800'>${who}</font>`;
    this.m_itemView.setUserData(recipe.ItemID);
  }
  refreshMakeRecordView_Making(): void {
    this.m_timeLabel.text = Common.formatSeconds(this.m_record.getRemainSeconds());
  }

  onFetchBtnClick(): void {
    G2MakeMgr.inst().fetch(this.m_furn.getID(), this.m_record.getId());
  }
  onDelBtnClick(): void {
    const texts = ['@C_FURNFUNCMAKE_ONDELBTN', '@C_FURNFUNCMAKE_ONDELBTN2', '@C_CONFIRM_SURE2', '@C_CONFIRM_CANCAL'];
    const [title, question, yes, no] = texts.map(id => TEXT(id));
    const confirmed = (selection: boolean) => this.destroyConfirm(selection);
    G2ViewMgr.inst().showConfirmDialog(title, question, yes, no, null, confirmed);
  }
  destroyConfirm(selection: boolean): void {
    if (selection) G2MakeMgr.inst().del(this.m_furn.getID(), this.m_record.getId());
  }
}
