/*
 * Lets the player choose how many times to give one favourite gift and then pays for it.
 * setUserData only stores the ID, so it must come before the display, where onEnter builds the
 * cost of one gift and waits for syncCISS before it fills in the view. The limit of the picker
 * joins what can be paid with what the friendship still needs. A click hands the cost and the
 * count to G2CampMgr, whose callback passes the resulting ops on to G2NPCMgr.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CountPicker } from 'g2/view/common/CountPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { NPCFavoriteGiveDialogUI } from 'ui/npc/NPCFavoriteGiveDialogUI';
import { payableTimes, relationshipHtml } from './offers';

/** Gives a person favourite things, at most as many as raise the friendship to the top. */
export class NPCFavoriteGiveDialog extends NPCFavoriteGiveDialogUI {
  private m_userData = 0;
  /** The cost of one gift. */
  private m_costProgram: InfoRoleProgram | null = null;
  private readonly m_itemView = new ItemView();
  private readonly m_costView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS());
  /**
   * The picker reports its count here. A count of 0 closes the slider and the give button
   * together, so nothing can be sent without an amount.
   */
  private readonly m_countPicker = new CountPicker(this.ui_slider, this.ui_btnSub, this.ui_btnPlus, count => {
    this.ui_count.text = `${count}`;
    this.ui_sliderView.disabled = this.ui_giveBtn.disabled = !count;
  });

  constructor() {
    super();
    this.ui_icon.addChild(this.m_itemView);
    this.ui_costItemView.addChild(this.m_costView);
    for (const text of [this.ui_npcStatusHTML, this.ui_desHTML]) G2Theme.initHtmlDivElement(text);
    for (const closer of [this.ui_closeBtn, this.ui_cancelBtn]) closer.on('click', this, this.close);
    this.ui_giveBtn.on('click', this, this.onGiveBtnClick);
    this.on('display', this, this.onEnter);
  }
  setUserData(favoriteID: number): void {
    this.m_userData = favoriteID;
  }
  getUserData(): number {
    return this.m_userData;
  }

  onEnter(): void {
    const favorite = G2DataMgr.inst().lookupNPCFavorite(this.m_userData);
    if (!favorite) {
      return Log.error(`NPCFavoriteGiveDialog.onEnter():can't find favorite with id:${this.m_userData}`);
    }
    // The count is negated because the command takes the items out of the bag: ItemID 12 with
    // ItemCount 3 ends in 12,-3. Built before the sync, as the refresh methods in its callback
    // need it.
    this.m_costProgram = new InfoRoleProgram(`${Const.ROLE_CMD_BAG_UPDATE}:${favorite.ItemID},${-favorite.ItemCount}`);
    G2CampMgr.inst().syncCISS(() => {
      // The dialog may have been closed while the sync was running; there is then nothing left to
      // fill in.
      if (!this.displayedInStage) return;
      this.refreshBasicView(favorite);
      this.refreshNPCStatusView(favorite);
      this.refreshSliderView(favorite);
    });
  }
  refreshBasicView({ NPCID, ItemID, RS }: Row<'NPCFavorite'>): void {
    this.ui_titleLabel.text = TEXT_F('@C_GIVE_ITEM_2_NPC', G2DataMgr.inst().lookupNPCName(NPCID));
    const item = G2DataMgr.inst().lookupItem(ItemID);
    // Ends only this part; the friendship and the slider are still refreshed by onEnter.
    if (!item) return Log.error(`NPCFavoriteGiveDialog.refreshBasicView():can't find item config with id:${ItemID}`);
    this.m_itemView.setUserData(ItemID);
    this.ui_name.text = TEXT(item.Name);
    this.ui_desHTML.innerHTML = TEXT(item.Des);
    this.ui_rsAdd.text = TEXT_F('@C_GIVE_ITEM_ADD_FAOVRABILITY', RS);
    this.m_costView.displayProgram(this.m_costProgram!);
  }
  refreshNPCStatusView({ NPCID }: Row<'NPCFavorite'>): void {
    const [atTop, below] = ['@C_NPCFAVORITE_REFRESHRS1', '@C_NPCFAVORITE_REFRESHRS2'];
    this.ui_npcStatusHTML.innerHTML = relationshipHtml(NPCID, atTop, below);
  }
  refreshSliderView(favorite: Row<'NPCFavorite'>): void {
    this.m_countPicker.setMax(this.getMaxGiveCount(favorite));
  }
  /** The number that reaches the top of the friendship; the last one may go a little beyond. */
  getMaxGiveCount({ NPCID, RS }: Row<'NPCFavorite'>): number {
    // With 250 points missing and 100 for a gift, 2.5 is rounded up to 3. If only 2 gifts can be
    // paid, the limit is 2. At the top nothing is missing, which gives 0.
    const toTheTop = Math.ceil(G2NPCMgr.inst().getRSToMaxLevel(NPCID) / RS);
    return this.m_costProgram ? Math.min(payableTimes(this.m_costProgram), toTheTop) : 0;
  }

  onGiveBtnClick(): void {
    // ID and count are taken at the click, so the gift sent is the one that was chosen, whatever
    // changes while the cost is processed.
    const [id, { count }] = [this.m_userData, this.m_countPicker];
    const done = () => {
      G2ViewMgr.inst().tip('赠送成功');
      this.close();
    };
    // The program holds the cost of a single gift, so the count goes along with it. The tip and
    // the closing are left to done, which favoriteGive receives.
    G2CampMgr.inst().cissCostProcess(this.m_costProgram, count, (ops: InfoCISSOps) =>
      G2NPCMgr.inst().favoriteGive(id, count, ops, done),
    );
  }
}
registerView('g2.view.npc.NPCFavoriteGiveDialog', NPCFavoriteGiveDialog);
