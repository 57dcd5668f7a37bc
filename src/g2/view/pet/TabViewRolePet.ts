import { createView, Image, type Sprite } from 'engine';
import { fillList } from 'g/ui/fillList';
import { Tab } from 'g/ui/Tab';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2SkillMgr } from 'g2/SkillMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { OutlookView } from 'g2/view/common/OutlookView';
import { TabViewRolePetUI } from 'ui/pet/TabViewRolePetUI';
import { growthChart, LAMP_LIGHT } from './growthChart';
import { PetPropertiesView } from './PetPropertiesView';
import { PetRoleSlotView } from './PetRoleSlotView';
import { PetSkillSlotView } from './PetSkillSlotView';
import { PetTalentSlotView } from './PetTalentSlotView';
import { showPetOutlook } from './petFigure';
import { fightStatus, petStatus } from './petStatus';

const SKILL_CELLS = { width: 100, height: 100, columns: 4, gapX: 13, top: 8 };

/**
 * The role's pets in a column of places, and all about the chosen one. A push may put the pets into other places: the
 * page stays with its pet. It builds the column anew only when something in it has changed, for a finger may be on it.
 */
export class TabViewRolePet extends TabViewRolePetUI {
  private m_slots: (InfoPet | null)[] = [];
  /** -1 for none. */
  private m_selectSlot = -1;
  private readonly m_petSlotTab = this.ui_tabBtnListPanel.addChild(new Tab());
  private m_slotViews: PetRoleSlotView[] = [];

  private readonly m_outlookView = this.ui_outlookPH.addChild(new OutlookView());
  private readonly m_mgraphView = this.ui_mgraphPH.addChild(growthChart(55, 14, LAMP_LIGHT));
  private readonly m_propertiesView = this.ui_propertiesPH.addChild(
    new PetPropertiesView(this.ui_propertiesPH.width, this.ui_propertiesPH.height, 0, 0, 0, 0, 1),
  );
  private readonly m_talentSlotView = this.ui_talentSlotPH.addChild(new PetTalentSlotView());
  private readonly m_petGooutTimeView = this.ui_petGooutTimePH.addChild(
    new TimeCountdownView('-:-', Common.getEstimateServerTime),
  );
  /** The reason why a pet that was sent out can't do anything else. */
  private m_petGooutOperationBtnClickTip = '';

  constructor() {
    super();
    const color = G2Theme.COLOR_FULLFILL;
    this.ui_timeTitle.color = color;
    this.m_petSlotTab.pos(8, 14);
    Object.assign(this.m_petGooutTimeView, { fontSize: 20, bold: true, color, height: 42, valign: 'middle' });
    this.m_outlookView.pos(this.ui_outlookPH.width / 2, this.ui_outlookPH.height / 2);
    this.m_petSlotTab.selectHandler = (slot: number) => this.petSlotTabSelectHandler(slot);
    this.on('display', this, this.onEnter);
    this.bindButtons();
    this.followPets();
  }
  private onEnter(): void {
    this.refreshRoleSlotViews();
    this.defaultSelect();
  }

  // The column

  private refreshRoleSlotViews(): void {
    const pets = G2PetMgr.inst().listMyPets() ?? [];
    const count = G2PropertyMgr.inst().getProperty(Const.PROPERTY_PET_CAP);
    this.m_slots = Array.from({ length: count }, (_, slot) => pets[slot] ?? null);
    this.m_slotViews = [];
    const buttons = this.m_slots.map(pet => ({ skin: 'ui/tab_110.png', userData: pet }));
    const colours = '#726c62,#726c62,#cabdad,#cabdad';
    this.m_petSlotTab.init(buttons, Tab.VERTICAL, 5, colours, 20, 2, null, pet => this.makePetSlotIcon(pet), null, -5);
  }
  private makePetSlotIcon(pet: InfoPet | null): Sprite {
    if (!pet) return new Image('ui/pet_free.png');
    const icon = new PetRoleSlotView();
    icon.setUserData(pet);
    this.m_slotViews.push(icon);
    return icon;
  }
  /** The same pet is selected afterwards. If it has left, none is: a thumb may still lie on what sets a pet free. */
  private rebuildSlots(): void {
    const pet = this.getSelectedPet();
    this.refreshRoleSlotViews();
    this.select(pet ? this.m_slots.findIndex(other => other?.id === pet.id) : this.m_selectSlot);
  }

  private defaultSelect(): void {
    this.select(G2PetMgr.inst().countMyPets() > 0 ? 0 : -1);
  }
  private petSlotTabSelectHandler(slot: number): void {
    if (slot !== this.m_selectSlot) this.select(slot);
  }
  private select(slot: number): void {
    this.m_selectSlot = slot;
    this.m_petSlotTab.select(slot, false);
    for (const [i, view] of this.m_slotViews.entries()) view.select(i === slot);
    this.refreshMainView();
  }
  getSelectedPet(): InfoPet | null {
    return this.m_slots[this.m_selectSlot] ?? null;
  }

  // The selected pet

  private refreshMainView(): void {
    const pet = this.getSelectedPet();
    this.ui_noneView.visible = !pet;
    this.ui_hasView.visible = !!pet;
    this.ui_choose.visible = this.m_selectSlot < 0 && this.m_slotViews.length > 0;
    this.ui_free.visible = !this.ui_choose.visible;
    if (!pet) return;
    this.ui_name.text = pet.getName();
    this.ui_quality.text = Const.getPetQualityName(pet.quality);
    this.ui_lv.text = `${pet.lv}`;
    this.refreshOutlookView(pet);
    this.m_mgraphView.setData(pet.getGrowthDicForDisplay());
    this.m_propertiesView.setUserData(pet);
    this.refreshFoodView(pet);
    this.refreshSkillSlotsView(pet);
    this.m_talentSlotView.setUserData(G2DataMgr.inst().petTalent(pet.configID, pet.evoLV));
    this.refreshAIView(pet);
    this.refreshRoleLvLimitView(pet);
    this.refreshLockView(pet);
    this.refreshStatusView();
  }
  private refreshOutlookView(pet: InfoPet): void {
    showPetOutlook(this.m_outlookView, G2PetMgr.inst().petOutlookWithInfo(pet));
  }
  private refreshFoodView({ food }: InfoPet): void {
    const max = G2DataMgr.inst().lookupGame('PetMaxFood') ?? 0;
    this.ui_food.text = `${food}`;
    this.ui_foodProgressBar.width = (this.ui_foodProgress.width - 4) * Math.min(food / max, 1);
  }
  private refreshSkillSlotsView(pet: InfoPet): void {
    const slots = Array.from({ length: G2DataMgr.inst().getPetSkillSlotCount(pet.configID) }, (_, i) => i + 1);
    fillList(this.ui_skillPH, SKILL_CELLS, slots, slot => {
      const view = new PetSkillSlotView();
      view.setUserData({ pet, slot });
      return view;
    });
  }
  private refreshAIView({ ai }: InfoPet): void {
    this.ui_ai.text = TEXT_F('@C_TABVIEWROLEPET_REFRESHAI1', TEXT(Const.getPetAIStatusName(ai)));
  }
  /** Shows that a pet ahead of its owner fights with the owner's level. */
  private refreshRoleLvLimitView({ lv }: InfoPet): void {
    const roleLv = G2KnowledgeMgr.inst().getMainKnowledgeLv();
    this.ui_roleLvLimit.visible = lv > roleLv;
    this.ui_roleLvLimit.text = TEXT_F('@C_TABVIEWROLEPET_REFRESHROLE1', roleLv);
  }
  private refreshLockView({ lock }: InfoPet): void {
    this.ui_lockBtn.skin = lock ? 'ui/pet_lock_btn.png' : 'ui/pet_unlock_btn.png';
  }

  private refreshStatusView(): void {
    const pet = this.getSelectedPet();
    if (!pet) return;
    const { isActive, isOut, isBack, endTime, nodeID } = petStatus(pet);
    const isHome = !isOut && !isBack;
    const fight = isActive ? fightStatus(pet) : null;
    this.ui_gooutBtn.visible = this.ui_activeStatus.visible = isHome;
    this.ui_cancelGooutBtn.visible = this.ui_petGooutTimePH.visible = this.ui_goOutPos.visible = isOut;
    this.ui_gooutRewardBtn.visible = isBack;
    this.ui_timeTitle.visible = !isHome;
    this.ui_switchActiveBtn.visible = isActive;
    this.ui_switchActiveBtn2.visible = !isActive;
    this.ui_petFight.visible = !!fight?.canFight;
    this.ui_petSleep.visible = isHome && !isActive;
    this.ui_activeStatus.text = fight?.text ?? TEXT('@C_TABVIEWROLEPET_REFRESH4');
    this.ui_activeStatus.color = fight?.color ?? G2Theme.COLOR_FULLFILL;
    if (isHome) return;

    this.ui_timeTitle.text = TEXT(isOut ? '@C_PETGOOUT_IN' : '@C_PETGOOUT_OFF');
    this.ui_timeTitle.x = isOut ? 88 : 163;
    const reason = isOut ? '@C_PETGOOUT_OPERATION_BTN_CLICK_TIP1' : '@C_PETGOOUT_OPERATION_BTN_CLICK_TIP2';
    this.m_petGooutOperationBtnClickTip = TEXT(reason);
    this.ui_goOutPos.text = G2DataMgr.inst().lookupNodeName(nodeID);
    // Last, for it may come back here at once.
    if (isOut) this.m_petGooutTimeView.setToTime(endTime, () => this.refreshStatusView());
  }

  private followPets(): void {
    const hub = G2EventMgr.inst();
    const rebuild = () => this.rebuildSlots();
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_PET_CREATE, rebuild);
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_PET_REMOVE, rebuild);
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_PET_NAME_CHANGE, rebuild);
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_PET_ACTIVE_UPDATE, this.onEventPetActiveSlotUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_PET_OUTLOOK_UNLOCK, this.onEventPetOutlookUnlock);
    this.listen(hub, G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, this.onEventKnowledgeLvExpUpdate);

    /** Redraws only for news about the selected pet. */
    const of = (redraw: (pet: InfoPet) => void) => (petID: string) => {
      const pet = this.getSelectedPet();
      if (pet?.id === petID) redraw(pet);
    };
    const all = of(() => this.refreshMainView());
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_PET_LVEXP_UPDATE, (id, oldLv, newLv) => oldLv !== newLv && all(id));
    this.listen(hub, G2EventMgr.EVENT_ID_PET_EVO_LV_UPDATE, all);
    this.listen(
      hub,
      G2EventMgr.EVENT_ID_PET_OUTLOOK_UPDATE,
      of(pet => this.refreshOutlookView(pet)),
    );
    this.listen(
      hub,
      G2EventMgr.EVENT_ID_ROLE_PET_SKILLSLOTS_UPDATE,
      of(pet => this.refreshSkillSlotsView(pet)),
    );
    this.listen(
      hub,
      G2EventMgr.EVENT_ID_ROLE_PET_LOCK_UPDATE,
      of(pet => this.refreshLockView(pet)),
    );
    this.listen(
      hub,
      G2EventMgr.EVENT_ID_ROLE_PET_AI_UPDATE,
      of(pet => this.refreshAIView(pet)),
    );
    this.listen(
      hub,
      G2EventMgr.EVENT_ID_ROLE_PET_HP_UPDATE,
      of(() => this.refreshStatusView()),
    );
    this.listen(
      hub,
      G2EventMgr.EVENT_ID_ROLE_PET_FOOD_UPDATE,
      of(pet => this.onEventPetFoodUpdate(pet)),
    );
  }
  private onEventPetActiveSlotUpdate(): void {
    const pets = G2PetMgr.inst().listMyPets() ?? [];
    if (this.m_slots.some((pet, slot) => pet !== (pets[slot] ?? null))) this.rebuildSlots();
    else this.refreshStatusView();
  }
  private onEventKnowledgeLvExpUpdate(): void {
    const pet = this.getSelectedPet();
    if (pet) this.refreshRoleLvLimitView(pet);
  }
  private onEventPetFoodUpdate(pet: InfoPet): void {
    this.refreshFoodView(pet);
    this.refreshStatusView();
  }
  /** This mostly comes while the pet evolves, and then lies over that dialog. */
  private onEventPetOutlookUnlock(petOutlookCfgID: number): void {
    const dialog = createView('g2.view.pet.PetUnlockOutlookTipDialog');
    dialog.userData = petOutlookCfgID;
    G2ViewMgr.inst().showDialog(dialog);
  }

  // Buttons

  private bindButtons(): void {
    const [pets, views] = [G2PetMgr.inst(), G2ViewMgr.inst()];
    const bind = (button: Sprite, action: (pet: InfoPet) => void) =>
      button.on('click', this, () => {
        const pet = this.getSelectedPet();
        if (pet) action(pet);
      });
    bind(this.ui_changeNameBtn, ({ id }) => pets.showChangeNameDialog(id));
    bind(this.ui_growthDetailBtn, pet => pets.showGrowthDialog(pet));
    bind(this.m_mgraphView, pet => pets.showGrowthDialog(pet));
    bind(this.ui_upgradeBtn, pet => pets.showUpgradeDialog(pet));
    bind(this.ui_feedBtn, pet => pets.showFeedDialog(pet));
    bind(this.ui_lockBtn, ({ id, lock }) => pets.petSetLock(id, !lock));
    bind(this.ui_outlookBtn, pet => this.showDialogOf('g2.view.pet.PetOutlookDialog', pet));
    bind(this.ui_evoBtn, pet => this.showDialogOf('g2.view.pet.PetEvoDialog', pet));
    bind(this.ui_setAIBtn, pet => views.showDialogAbout('g2.view.pet.PetSetAIDialog', pet));
    this.ui_allSkillBtn.on('click', this, () => G2SkillMgr.inst().showListDialog(Const.SKILL_TYPE_PET));

    const bindAtHome = (button: Sprite, action: (pet: InfoPet) => void) =>
      bind(button, pet => {
        if (pets.getPetGooutStatus(pet.id)) views.tip(this.m_petGooutOperationBtnClickTip);
        else action(pet);
      });
    bindAtHome(this.ui_releaseBtn, pet => pets.showReleaseConfirmDialog(pet));
    bindAtHome(this.ui_switchActiveBtn, () => pets.active(''));
    bindAtHome(this.ui_switchActiveBtn2, ({ id }) => pets.active(id));

    const refresh = () => this.refreshStatusView();
    bind(this.ui_gooutBtn, pet => pets.showGooutSelectNodeDialog(pet, refresh));
    bind(this.ui_cancelGooutBtn, pet => confirm('@C_PETGOOUT_CANCEL', () => this.cancelGoout(pet)));
    bind(this.ui_gooutRewardBtn, ({ id: petID }) =>
      pets.rpcGooutGetReward(petID, (reward: string) => {
        if (this.displayedInStage) pets.showGooutRewardDialog(TEXT('@C_PETGOOUT_REWARD'), { petID, reward }, refresh);
      }),
    );
  }
  /** It may have come home while the player was asked: then it keeps what it has found. */
  private cancelGoout(pet: InfoPet): void {
    if (petStatus(pet).isOut) G2PetMgr.inst().rpcGooutCancel(pet.id, () => this.refreshStatusView());
    else G2ViewMgr.inst().tip(TEXT('@C_PETGOOUT_OPERATION_BTN_CLICK_TIP2'));
  }
  private showDialogOf(name: 'g2.view.pet.PetOutlookDialog' | 'g2.view.pet.PetEvoDialog', pet: InfoPet): void {
    const dialog = createView(name);
    dialog.userData = pet;
    G2ViewMgr.inst().showDialog(dialog);
  }
}
