/*
 * Presents one person with a picture, the friendship level, a line for each quest to hand in or
 * accept, and a row of buttons chosen from the config tables. The person's ID must be set before
 * the display: setUserData builds the buttons at once, while onEnter fills in the rest and logs
 * errors if the ID is 0. Later events renew the friendship or the quests alone. The actions
 * themselves are left to the managers, which get the ID of the person or quest.
 */
import { Button, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RankingListMgr } from 'g2/RankingListMgr';
import { G2Theme } from 'g2/Theme';
import { DlgPicView } from 'g2/view/common/DlgPicView';
import { QuestView } from 'g2/view/common/QuestView';
import { NPCDialogUI } from 'ui/npc/NPCDialogUI';
import { grid } from 'ui/skins';

const QUESTS = { gapY: 10 };
/** Height of one line. */
const QUEST_HEIGHT = 70;
const BUTTON_GAP = 10;

const {
  GUIDE_ID_1_ACCEPT_QUEST,
  GUIDE_ID_10_COMMIT_QUEST,
  GUIDE_ID_13_COMMIT_QUEST,
  GUIDE_ID_14_ACCEPT_QUEST,
  GUIDE_ID_16_AMI,
} = G2GuideMgr;
/**
 * These guides are moved on twice here: from step 1 when the dialog is displayed and from step 2
 * when a quest is clicked. GUIDE_ID_16_AMI is kept out because it takes part only in the first.
 */
const QUEST_GUIDES: number[] = [
  GUIDE_ID_1_ACCEPT_QUEST,
  GUIDE_ID_10_COMMIT_QUEST,
  GUIDE_ID_13_COMMIT_QUEST,
  GUIDE_ID_14_ACCEPT_QUEST,
];

/**
 * Derived from the table, so a name without an entry there does not compile. A new button needs an
 * entry in BTN_SCHEMES and a condition in refreshBtns.
 */
type ButtonName = keyof typeof NPCDialog.BTN_SCHEMES;

/** A person in a place: name, friendship, and everything that the player can do there. */
export class NPCDialog extends NPCDialogUI {
  /**
   * The table is static and shared by all dialogs, so a handler gets its dialog as an argument
   * instead of relying on this. Labels are text keys, translated only when a button is built.
   */
  static readonly BTN_SCHEMES = {
    BTN_CHAT: { label: '@C_CHAT', handler: (dialog: NPCDialog) => dialog.onTalkBtnClick() },
    BTN_FAVORITE: { label: '@C_GIVE', handler: (dialog: NPCDialog) => dialog.onFavoriteBtnClick() },
    BTN_SHOP: { label: '@C_DEAL', handler: (dialog: NPCDialog) => dialog.onShopBtnClick() },
    BTN_EQUIP_MODIFY: { label: '@C_EQUIPMODIFY', handler: (dialog: NPCDialog) => dialog.onEquipModifyBtnClick() },
    BTN_RANKLIST: { label: '@C_RANK', handler: (dialog: NPCDialog) => dialog.onRankListBtnClick() },
    BTN_CANCEL: { label: '@C_CONFIRM_CANCAL', handler: (dialog: NPCDialog) => dialog.onCancelBtnClick() },
  };

  private m_userData = 0;
  private readonly m_dlgPicView = new DlgPicView();
  /** Parts below the quests, with their places in the layout. */
  private readonly m_stretched = [this.ui_frame1, this.ui_frame2].map(part => ({ part, height: part.height }));
  /**
   * Heights and positions are recorded once, before a quest is listed, and refreshQuestView adds
   * to these records. Adding to the current values would make the dialog grow with every refresh.
   */
  private readonly m_below = [this.ui_relationship, this.m_viewBtns].map(part => ({ part, y: part.y }));

  constructor() {
    super();
    this.m_dlgPicView.anchorX = 1;
    this.addChild(this.m_dlgPicView.pos(280, -20));
    G2Theme.initHtmlDivElement(this.m_desLabel);
    this.m_desLabel.style.color = '#c3b7a7';
    this.m_desLabel.style.fontSize = 24;
    const hub = G2EventMgr.inst();
    this.on('display', this, this.onEnter);
    this.listen(hub, G2EventMgr.EVENT_ID_NPC_RS_UPDATE, this.onEventNPCRSUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_ACCPTED, this.refreshQuestView);
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_COMMITED, this.refreshQuestView);
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_RESET, this.refreshQuestView);
  }

  /**
   * On a dialog that is already displayed this changes only the buttons; the picture, friendship
   * and quests follow with their own refresh methods.
   */
  setUserData(npcCfgID: number): void {
    this.m_userData = npcCfgID;
    this.refreshBtns();
  }
  getUserData(): number {
    return this.m_userData;
  }
  onEnter(): void {
    this.refreshView();
    this.refreshRSView();
    this.refreshQuestView();
    // Opening the dialog is what step 1 of these guides waits for. If no guide is running, 0 takes
    // the place of its ID in the search.
    G2GuideMgr.inst().run((guides, _guide, running, step) => {
      if (step === 1 && [...QUEST_GUIDES, GUIDE_ID_16_AMI].includes(running ?? 0)) guides.nextStep();
    });
  }

  private onEventNPCRSUpdate(npcID: number): void {
    // The event is sent for other people too, so their IDs are passed over.
    if (npcID === this.m_userData) this.refreshRSView();
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('NPCDialog.refreshView():null this.m_userData.');
    const row = G2DataMgr.inst().lookupNPC(this.m_userData);
    if (!row) return Log.error(`NPCDialog.refreshView():can't find npc config with id:${this.m_userData}`);
    this.m_desLabel.innerHTML = TEXT(row.Des);
    this.m_dlgPicView.setUserData(InfoOutlook.ofConfig(row.Outlook));
    this.m_dlgPicView.setName(TEXT(row.Name));
  }
  refreshRSView(): void {
    if (!this.m_userData) return Log.error('NPCDialog.refreshRSView():null this.m_userData.');
    this.m_txtRS.text = G2NPCMgr.getNPCRSName(G2NPCMgr.inst().getNPCRSLevel(this.m_userData));
  }
  refreshQuestView(): void {
    if (!this.m_userData) return Log.error('NPCDialog.refreshQuestView():null this.m_userData.');
    // Both calls add to the same array, so their order is the order of the lines: quests to hand
    // in stand above those to accept.
    const quests: number[] = [];
    G2QuestMgr.inst().getNPCCompleteQuest(this.m_userData, quests);
    G2QuestMgr.inst().getNPCAvaliableQuest(this.m_userData, quests);
    fillList(this.m_questView, QUESTS, quests, quest => {
      const line = new QuestView();
      line.setUserData(quest);
      line.on('click', this, this.onQuestViewClick, [quest]);
      return line;
    });
    // Counted from the recorded layout: two quests add 140 to the frames and move the parts below
    // down by 140. If one quest goes, the next refresh adds 70, and an empty list restores the
    // layout.
    const more = quests.length * QUEST_HEIGHT;
    for (const { part, height } of this.m_stretched) part.height = height + more;
    for (const { part, y } of this.m_below) part.y = y + more;
  }
  onQuestViewClick(questCfgID: number): void {
    this.close();
    G2QuestMgr.inst().playQuestTalk(questCfgID);
    // Picking a quest completes step 2, which follows the step that onEnter completed.
    G2GuideMgr.inst().run((guides, _guide, running, step) => {
      if (step === 2 && QUEST_GUIDES.includes(running ?? 0)) guides.nextStep();
    });
  }

  // Quests, trade and gifts

  refreshBtns(): void {
    const row = G2DataMgr.inst().lookupNPC(this.m_userData);
    if (!row) return Log.error(`NPCDialog.refreshBtns():can't find npc config with id:${this.m_userData}`);
    // The extension row is optional. Without it the person still offers the chat, the way out and,
    // if the main row says so, the change of equipment.
    const ext = G2DataMgr.inst().lookupNPCExt(this.m_userData);
    const names: ButtonName[] = ['BTN_CHAT'];
    if (ext?.Favorites?.size()) names.push('BTN_FAVORITE');
    if (ext?.Shops?.size()) names.push('BTN_SHOP');
    if (row.EquipModify) names.push('BTN_EQUIP_MODIFY');
    if (ext?.RankList?.length) names.push('BTN_RANKLIST');
    // The cancel button comes last whatever else is offered.
    this.configButtons([...names, 'BTN_CANCEL']);
  }
  configButtons(names: ButtonName[]): void {
    // The old buttons go first, so the method can be called again for another person without
    // leaving doubles.
    this.m_viewBtns.destroyChildren();
    let right = 0;
    for (const name of names) {
      const { label, handler } = NPCDialog.BTN_SCHEMES[name];
      const button = new Button('ui/btn_005_small.png');
      // The first button has right at 0 and so starts at 0 without a gap. With buttons 100 wide
      // the next ones start at 110 and 220.
      Object.assign(button, {
        name,
        sizeGrid: grid.btn_005_small,
        label: TEXT(label),
        labelSize: 24,
        labelBold: true,
        labelColors: '#cabdad',
        labelStroke: 2,
        x: right && right + BUTTON_GAP,
      });
      button.on('click', this, () => handler(this));
      this.m_viewBtns.addChild(button);
      right = button.x + button.width;
      this.m_viewBtns.height = button.height;
    }
    // The width ends at the last button with no gap after it: three buttons of 100 give 320.
    this.m_viewBtns.width = right;
    this.m_viewBtns.x = this.width / 2;
  }
  onTalkBtnClick(): void {
    G2NPCMgr.inst().talk(this.m_userData);
  }
  onFavoriteBtnClick(): void {
    G2NPCMgr.inst().showNPCFavoriteDialog(this.m_userData);
  }
  onShopBtnClick(): void {
    G2NPCMgr.inst().showShopDialog(this.m_userData);
  }
  onEquipModifyBtnClick(): void {
    G2ItemMgr.inst().showEquipModifyDialog(this.m_userData);
  }
  onRankListBtnClick(): void {
    // The button depends on the extension row, but the title and the list come from a table of
    // their own, so the row is checked again here.
    const row = G2DataMgr.inst().lookupNPCRankList(this.m_userData);
    if (!row) return Log.error(`can't find npc ranklist config with id:${this.m_userData}`);
    G2RankingListMgr.inst().showRankListDialog({ title: TEXT(row.Title), rankList: row.RankList });
  }
  onCancelBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.npc.NPCDialog', NPCDialog);
