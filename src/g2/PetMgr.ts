/*
 * Keeps the client's picture of the role's pets in step with the server, and gives views their
 * questions, requests and dialogs. The manager holds no pets itself: everything lives in the pets'
 * record of the role's info, so most questions have an empty answer until the role is there. A
 * push changes that record first and then raises an event, so listeners read the new state. A
 * request goes out through `ask`; where its reply has to change a pet, the change comes first,
 * then the event, then the caller's callback. Both ways meet in `change`, which stops the chain if
 * the pet is gone.
 */
import { type Callback, call, createView, type Dictionary } from 'engine';
import { EMPTY_ANY_ARRAY } from 'g/common/convert';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import { GErrors } from 'g/define/GErrors';
import { Common } from './common/Common';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Command, Request } from './define/commands';
import { G2Errors } from './define/Errors';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { filterWord } from './game/filterWord';
import { InfoPet } from './info/InfoPet';
import { InfoPetGooutRecord } from './info/InfoPetGooutRecord';
import type { InfoRolePets } from './info/InfoRolePets';
import { InfoRoleProgram } from './info/InfoRoleProgram';
import { G2KnowledgeMgr } from './KnowledgeMgr';
import { TEXT } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Lists show the active pet before all others. */
const ACTIVE_FIRST = 10_000;

/**
 * The role's pets. The server decides about them and mostly tells it by pushes; only names, ways of fighting, looks,
 * evolution and expeditions change with the reply.
 */
export class G2PetMgr extends Manager {
  /**
   * Ties each push to its handler. Changes that arrive this way aren't made again by the requests
   * that cause them.
   */
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_PET_CREATE, this.onCreate);
    this.onPush(G2NetMgr.NET_PUSH_PET_REMOVE, this.onRemove);
    this.onPush(G2NetMgr.NET_PUSH_PET_LVEXP_UPDATE, this.onLvExpUpdate);
    this.onPush(G2NetMgr.NET_PUSH_PET_SKILL_SLOTS_UPDATE, this.onSkillSlotsUpdate);
    this.onPush(G2NetMgr.NET_PUSH_PET_FOOD_UPDATE, this.onFoodUpdate);
    this.onPush(G2NetMgr.NET_PUSH_PET_HP_UPDATE, this.onHPUpdate);
    this.onPush(G2NetMgr.NET_PUSH_PET_ACTIVE_SLOT_UPDATE, this.onActiveUpdate);
    // Unpacked here because `updatePetLock` is public and takes plain values rather than a
    // message.
    this.onPush(G2NetMgr.NET_PUSH_PET_LOCK_UPDATE, ({ petID, lock }) => this.updatePetLock(petID, lock));
    this.onPush(G2NetMgr.NET_PUSH_PET_OUTLOOK_UNLOCK, this.onOutlookUnlock);
  }

  private onCreate({ petInfo, reason }: Messages['NetPack_Pet_Create_PUSH']): void {
    const pets = this.getRolePetsInfo();
    if (!pets || !petInfo) return Log.error('PetMgr.onCreate():null petInfo or rolePetsInfo');
    // The message carries plain data; the pet object built from it adds the methods that lists and
    // views call, such as `getTotalGrowth`.
    const pet = new InfoPet();
    pet.initFromObj(petInfo);
    pets.addPet(pet);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_CREATE, [pet, reason]);
  }
  private onRemove({ petIDS }: Messages['NetPack_Pet_Remove_PUSH']): void {
    const pets = this.getRolePetsInfo();
    // An empty list is treated like a missing one: it is logged and no event goes out.
    if (!pets || !petIDS.length) return Log.error('PetMgr.onRemove():null petIDS or rolePetsInfo');
    const ids = Set.valueOfArray(petIDS);
    pets.removePets(ids);
    // The set goes out bare, where the other events here pass an array of values. The pets have
    // already left the record, so listeners can use the IDs but no longer look the pets up.
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_REMOVE, ids);
  }
  private onLvExpUpdate(push: Messages['NetPack_Pet_LvExpUpdate_PUSH']): void {
    const { petID, oldLv, newLv, oldExp, newExp } = push;
    // Level and experience are set together before the single event, so no listener sees the new
    // level with the old experience. The old values in the event come from the push, not from the
    // pet.
    if (!this.change('onLvExpUpdate', petID, pet => Object.assign(pet, { lv: newLv, exp: newExp }))) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_LVEXP_UPDATE, [petID, oldLv, newLv, oldExp, newExp]);
  }
  private onSkillSlotsUpdate({ petID, changes }: Messages['NetPack_Pet_SkillSlotsUpdate_PUSH']): void {
    // The push brings changes to slots, not the pet itself. The event names only the pet, and
    // listeners read the slots from it.
    if (!this.change('onSkillSlotsUpdate', petID, pet => pet.updateSkillSlotsWithArray(changes))) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_SKILLSLOTS_UPDATE, [petID]);
  }
  private onFoodUpdate({ petID, oldFood, newFood }: Messages['NetPack_Pet_FoodUpdate_PUSH']): void {
    if (!this.change('onFoodUpdate', petID, pet => (pet.food = newFood))) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_FOOD_UPDATE, [petID, oldFood, newFood]);
  }
  private onHPUpdate({ petID, oldHP, newHP }: Messages['NetPack_Pet_HPUpdate_PUSH']): void {
    if (!this.change('onHPUpdate', petID, pet => (pet.hp = newHP))) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_HP_UPDATE, [petID, oldHP, newHP]);
  }
  private onActiveUpdate({ activePet }: Messages['NetPack_Pet_ActiveUpdate_PUSH']): void {
    const pets = this.getRolePetsInfo();
    if (!pets) return;
    // Holds an ID, not a pet; `listMyPets` compares it with each pet's own.
    pets.activePet = activePet;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_ACTIVE_UPDATE, [activePet]);
  }
  private onOutlookUnlock({ petOutlookCfgID }: Messages['NetPack_Pet_OutlookUnlock_PUSH']): void {
    const pets = this.getRolePetsInfo();
    if (!pets) return;
    // From now on this entry outweighs the table's starting state in `petOutlookIsUnlock`.
    pets.unlockOutlooks.set(petOutlookCfgID, true);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PET_OUTLOOK_UNLOCK, [petOutlookCfgID]);
  }
  /**
   * `petSetLock` doesn't call this: the flag turns when the server's push arrives.
   */
  updatePetLock(petID: string, lock: boolean): void {
    if (!this.change('updatePetLock', petID, pet => (pet.lock = lock))) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_LOCK_UPDATE, [petID, lock]);
  }

  /** Returns false when the pet has left meanwhile. */
  private change(method: string, petID: string, apply: (pet: InfoPet) => void): boolean {
    // A push or reply can name a pet that was set free or laid in a nest while the message was
    // under way. It is logged, and the false result makes callers leave out their event and their
    // callback.
    const pet = this.getPetByID(petID);
    if (pet) apply(pet);
    else Log.error(`PetMgr.${method}():can't find pet with id:${petID}`);
    return !!pet;
  }

  // Changes of the owner that count for its pets. Pets take them in before they are drawn.

  /** Some properties of the role strengthen its pets. */
  onPropertyUpdate(changes: Dictionary<number, { oldValue: number; newValue: number }>): void {
    // What counts is that the property is among the changes. The entries are objects, so a
    // property that fell to 0 is noticed as well.
    if ([Const.PROPERTY_PET_HP_RATIO, Const.PROPERTY_PET_ATK_RATIO].some(id => changes.get(id))) this.dirtyAllPets();
  }
  /** The role's level limits theirs. */
  onKnowledgeLvExpUpdate(knowledgeID: number, oldLv: number, newLv: number): void {
    // Experience gained within a level changes nothing for the pets, nor does any knowledge but
    // the main one.
    if (oldLv !== newLv && knowledgeID === G2KnowledgeMgr.inst().getMainKnowledgeID()) this.dirtyAllPets();
  }
  dirtyAllPets(): void {
    this.getRolePetsInfo()?.dirtyAllPets();
  }

  // Questions

  getRolePetsInfo(): InfoRolePets | null {
    // Looked up at each call and never kept, so that the answer always belongs to the present role
    // info. Callers must expect null.
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('PetMgr.getRolePetsInfo():null myRoleInfo');
    return role?.rolePetsInfo ?? null;
  }
  getPetByID(petID: string): InfoPet | null {
    return this.getRolePetsInfo()?.getPet(petID) ?? null;
  }
  /** The pet that fights beside the role. */
  getActivePet(): InfoPet | null {
    return this.getRolePetsInfo()?.getActivePet() ?? null;
  }
  countMyPets(): number {
    // Also 0 while there is no role; `listMyPets` tells the two apart by returning null.
    return this.getRolePetsInfo()?.countPets() ?? 0;
  }
  /** The active pet first, then those with the most growth. */
  listMyPets(): InfoPet[] | null {
    const pets = this.getRolePetsInfo();
    if (!pets) return null;
    // The bonus puts the active pet first as long as growth totals lie less than 10,000 apart: an
    // active pet with 300 counts as 10,300 and stands before one with 900.
    const sortValue = (pet: InfoPet) => pet.getTotalGrowth() + (pet.id === pets.activePet ? ACTIVE_FIRST : 0);
    return pets.listPets().sort((a, b) => sortValue(b) - sortValue(a));
  }
  getMaxLv(_pet: InfoPet): number {
    return G2DataMgr.inst().getPetMaxLv();
  }

  /**
   * Keyed by pet, so a pet has at most one expedition. The mere presence of the record is what
   * `getPetGooutStatus` reports, so it must stay until the reward is fetched or the way is
   * cancelled.
   */
  setGooutRecord(petID: string, nodeID: number, startTime: number): void {
    this.getRolePetsInfo()?.gooutRecords.set(petID, Object.assign(new InfoPetGooutRecord(), { nodeID, startTime }));
  }
  /** Whether a pet is out, or back with a reward that hasn't been fetched. */
  getPetGooutStatus(petID: string): boolean {
    return !!this.getRolePetsInfo()?.gooutRecords.get(petID);
  }
  getNodeIdsEnablePetGooutWithRegionID(regionID: number): readonly number[] {
    const nodes = G2DataMgr.inst().getNodesInRegion(regionID);
    // A region without a list of nodes yields the shared empty array. The readonly result keeps
    // callers from filling it.
    return nodes?.filter(id => G2DataMgr.inst().isNodeEnablePetGoout(id)) ?? EMPTY_ANY_ARRAY;
  }

  /** The look chosen for a pet, or else that of its kind. */
  static petOutlook(petCfgID: number, petOutlookCfgID: number): number {
    // 0 means that no look was chosen. A look whose row names kind 1 counts for a pet of kind 1,
    // but a pet of kind 10 with the same look falls back to its own default, or to 0 if its kind
    // has no row.
    const isOfKind = petOutlookCfgID > 0 && G2DataMgr.inst().lookupPetOutlook(petOutlookCfgID)?.PetID === petCfgID;
    return isOfKind ? petOutlookCfgID : (G2DataMgr.inst().lookupPet(petCfgID)?.DefaultPetOutlook ?? 0);
  }
  petOutlookWithInfo(pet: InfoPet): number {
    return G2PetMgr.petOutlook(pet.configID, pet.petOutlook);
  }
  /** An unlocked look is open to all pets of its kind that the role has. */
  petOutlookIsUnlock(petOutlookCfgID: number): boolean {
    const pets = this.getRolePetsInfo();
    if (!pets) return false;
    // An entry in the record wins even if it is false; only a look without an entry takes its
    // state from the table. An unknown look counts as locked.
    return pets.unlockOutlooks.get(petOutlookCfgID) ?? !!G2DataMgr.inst().lookupPetOutlook(petOutlookCfgID)?.InitStatus;
  }

  static getPetPropertyName(propertyID: number): string {
    const row = G2DataMgr.inst().lookupProperty(propertyID);
    // The row must be marked as a pet property and also have a name for pets. Otherwise a
    // placeholder is returned, so that the view still has a text to draw.
    if (row?.IsPetProperty && row.PetName) return TEXT(row.PetName);
    Log.error(`PetMgr.getPetPropertyName():invalid pet property:${propertyID}`);
    return '???';
  }
  /** The gain of a property at each level, by growth. */
  static getGrowthIncVal(propertyID: number, growthVal: number): string {
    const row = G2DataMgr.inst().lookupProperty(propertyID);
    // Returns text with one decimal: growth 12 at a ratio of 0.25 gives "3.0".
    if (row) return (growthVal * row.PetRatio).toFixed(1);
    Log.error(`PetMgr.getGrowthIncVal():can't find property config with id:${propertyID}`);
    return '??';
  }
  /** Growth on the scale of the charts beside it. */
  static formatGrowth(value: number): string {
    // A base that is missing or 0 counts as 1, which avoids a division by zero. With a base of
    // 100, 250 becomes "2.5".
    return (value / (G2DataMgr.inst().lookupGame('PetGrowthBase') || 1)).toFixed(1);
  }

  // Requests

  /** Sets a pet free for good. */
  release(petID: string, secondPwd: Maybe<string>, complete: Callback = null): void {
    // The password is left out of the message if it is null or empty. The reply removes nothing
    // here; the pet leaves the record with the push that `onRemove` handles.
    this.request(G2NetMgr.NET_RPC_PET_RELEASE, secondPwd ? { petID, secondPwd } : { petID }, complete);
  }
  changeName(petID: string, name: string, complete: Callback = null): void {
    // Both checks run before anything is sent. A name that fails gets a tip, and neither a request
    // nor the callback follows.
    const error = Common.checkPetName(name);
    if (error !== GErrors.OK) return G2ViewMgr.inst().tipError(error);
    if (filterWord(name).hasDirty) return G2ViewMgr.inst().tipError(G2Errors.ERR_PET_NAME_DIRTY);
    // The field names follow each command's request type: `id` here, `petId` in `equipSkill`,
    // `petID` in the others. The old name stays until the server has agreed.
    this.ask(G2NetMgr.NET_RPC_PET_CHANGE_NAME, { id: petID, name }, () => {
      if (!this.change('changeName', petID, pet => (pet.name = name))) return;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_NAME_CHANGE, [petID, name]);
      call(complete);
    });
  }
  /** Lets a pet fight beside the role; "" sends the active one to rest. */
  active(petID: string, complete: Callback = null): void {
    // The record learns of the new active pet through `onActiveUpdate`, not from this reply.
    this.request(G2NetMgr.NET_RPC_PET_ACTIVE, { petID }, complete);
  }
  equipSkill(petId: string, slot: number, skillId: number, complete: Callback = null): void {
    // The slots themselves change with a push. Since that may touch more than the slot asked for,
    // nothing is written here.
    this.request(G2NetMgr.NET_RPC_PET_SKILL_EQUIP, { petId, slot, skillId }, complete);
  }
  unequipSkill(petID: string, slot: number, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_PET_SKILL_UNEQUIP, { petID, slot }, complete);
  }
  setAI(petID: string, ai: number, complete: Callback = null): void {
    // No push is bound for the way of fighting, so the reply has to write it and raise the event.
    this.ask(G2NetMgr.NET_RPC_PET_SET_AI, { petID, ai }, () => {
      if (!this.change('setAI', petID, pet => (pet.ai = ai))) return;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_PET_AI_UPDATE, [petID, ai]);
      call(complete);
    });
  }
  useExpItem(petID: string, itemID: string, count: number, complete: Callback = null): void {
    // Written as a negation so that NaN is refused too; `count <= 0` would let it through. The
    // callback isn't called for a refused count.
    if (!(count > 0)) return Log.error(`PetMgr.useExpItem():invalid _count:${count}`);
    this.request(G2NetMgr.NET_RPC_PET_USE_EXP_ITEM, { petID, itemID, count }, complete);
  }
  feed(petID: string, itemID: string, count: number, complete: Callback = null): void {
    // The same guard as in `useExpItem`. The new food value comes with its own push.
    if (!(count > 0)) return Log.error(`PetMgr.feed():invalid _count:${count}`);
    this.request(G2NetMgr.NET_RPC_PET_FEED, { petID, itemID, count }, complete);
  }
  petSetLock(petID: string, lock: boolean, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_PET_SET_LOCK, { petID, lock }, complete);
  }

  /** The way begins with the server's answer. */
  rpcGoout(petID: string, nodeID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_PET_GOOUT, { petID, nodeID }, ({ startTime }) => {
      // The start is the server's time from the reply, so a wrong clock on the device doesn't
      // shift the expedition.
      this.setGooutRecord(petID, nodeID, startTime);
      call(complete);
    });
  }
  rpcGooutCancel(petID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_PET_GOOUT_CANCEL, { petID }, () => this.endGoout(petID, complete));
  }
  /** The callback gets the pet's finds as a role program. They stay the same until they are fetched. */
  rpcGooutGetReward(petID: string, complete: Callback = null): void {
    // Nothing is stored or ended here: the record stays, and the pet counts as out until
    // `rpcGooutFetchReward`.
    this.ask(G2NetMgr.NET_RPC_PET_GOOUT_GET_REWARD, { petID }, ({ reward }) => call(complete, reward));
  }
  rpcGooutFetchReward(petID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_PET_GOOUT_FETCH_REWARD, { petID }, () => this.endGoout(petID, complete));
  }
  private endGoout(petID: string, complete: Callback): void {
    // The record must exist here, as `change` has just found the pet in it. For a pet that has
    // left, neither the removal nor the callback runs.
    if (this.change('endGoout', petID, () => this.getRolePetsInfo()!.gooutRecords.remove(petID))) call(complete);
  }

  /**
   * Only asks. Whoever calls this directly must update the pet and tell the listeners, as
   * `setOutlook` does.
   */
  rpcSetOutlook(petID: string, petOutlook: number, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_PET_SET_OUTLOOK, { petID, petOutlook }, complete);
  }
  setOutlook(petID: string, petOutlook: number, complete: Callback = null): void {
    this.rpcSetOutlook(petID, petOutlook, () => {
      // Written before the event, so that listeners who call `petOutlookWithInfo` get the new
      // look.
      if (!this.change('setOutlook', petID, pet => (pet.petOutlook = petOutlook))) return;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PET_OUTLOOK_UPDATE, [petID, petOutlook]);
      call(complete);
    });
  }
  /**
   * Like `rpcSetOutlook`, the bare request without any change to the pet.
   */
  rpcEvolve(petID: string, complete: Callback = null): void {
    this.request(G2NetMgr.NET_RPC_PET_EVOLVE, { petID }, complete);
  }
  evoLv(petID: string, complete: Callback = null): void {
    this.rpcEvolve(petID, () => {
      // The reply's content isn't passed on, so the client counts up by itself, one level for each
      // successful request. A pet at 0 becomes 1, and the event carries 0 and 1 as old and new
      // level.
      if (!this.change('evoLv', petID, pet => pet.evoLV++)) return;
      const { evoLV } = this.getPetByID(petID)!;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PET_EVO_LV_UPDATE, [petID, evoLV - 1, evoLV]);
      call(complete);
    });
  }

  /**
   * For commands whose reply matters only as a sign of success: its content is dropped and the
   * callback gets no arguments. The type parameter ties each command to the fields of its own
   * request.
   */
  private request<C extends Command>(command: C, request: Request<C>, complete: Callback): void {
    this.ask(command, request, () => call(complete));
  }

  // Dialogs

  showFeedDialog(pet: InfoPet): void {
    // Dialogs are named by path, so this module imports none of their classes.
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetFeedDialog', pet);
  }
  showUpgradeDialog(pet: InfoPet): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetUpgradeDialog', pet);
  }
  showGrowthDialog(pet: InfoPet): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetGrowthDialog', pet);
  }
  showChangeNameDialog(petID: string): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetChangeNameDialog', petID);
  }
  showReleaseConfirmDialog(pet: InfoPet): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetReleaseConfirmDialog', pet);
  }
  /**
   * Pet and slot travel in one object, because `showDialogAbout` is given a single subject.
   */
  showSkillSelectDialog(ref: { pet: InfoPet; slot: number }): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetSkillSelectDialog', ref);
  }
  showTalnetDialog(talentID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.pet.PetTalentDialog', talentID);
  }
  /** The callback follows when the pet has left. */
  showGooutSelectNodeDialog(pet: InfoPet, complete: Callback): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.pet.PetGooutSelectNodeDialog', pet, complete));
  }
  /** The callback follows when the reward has been taken. */
  showGooutRewardDialog(title: string, found: { petID: string; reward: string }, complete: Callback): void {
    const dialog = createView('g2.view.pet.PetGooutRewardDialog', title, complete);
    // Set before the dialog is shown, so that the finds are already there when it opens.
    dialog.setUserData(found);
    G2ViewMgr.inst().showDialog(dialog);
  }
  /** The handler gets the chosen pets, and returns whether the chooser may close. */
  showSelectDialog(handler: Callback): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.pet.PetSelectDialog', true, handler));
  }

  /** The goods that the server should give back for a pet that is set free. */
  caculateReleaseProgram(pet: Maybe<InfoPet>): InfoRoleProgram | null {
    // A missing pet is logged and gives null, so callers have to check the result before they read
    // goods from it.
    if (!pet) {
      Log.error('PetMgr.caculateReleaseProgram():null _petInfo');
      return null;
    }
    const tables = G2DataMgr.inst();
    const game = (
      key: 'PetExpItemHi' | 'PetExpItemLo' | 'PetExpItemHiInc' | 'PetExpItemLoInc' | 'PetReleaseExpRatio',
    ) => tables.lookupGame(key) ?? 0;
    // Starts with the goods that the table grants for the pet's quality; a missing or empty entry
    // is passed as null. Experience and evolution costs are added to this below.
    const program = new InfoRoleProgram(tables.getPetReleaseQualityUpdate(pet.quality) || null);
    // Only full levels count; the experience gained within the present level isn't included. Say
    // the levels are worth 9,300 and the ratio is 0.5: 4,650 remain to be paid back in items.
    const exp = Math.floor(tables.getPetTotalExpByLv(pet.lv) * game('PetReleaseExpRatio'));
    // The large item takes as much as it can and the small one the rest; what is left after that
    // is lost. If they are worth 1,000 and 100, 4,650 gives four large and six small ones, and 50
    // lapses.
    program.pushItemUpdate(game('PetExpItemHi'), Math.floor(exp / game('PetExpItemHiInc')));
    program.pushItemUpdate(game('PetExpItemLo'), Math.floor((exp % game('PetExpItemHiInc')) / game('PetExpItemLoInc')));
    // Runs through each level reached, the present one included: a pet at 2 gets back the costs of
    // 1 and 2, a pet at 0 nothing.
    for (let evoLV = 1; evoLV <= pet.evoLV; evoLV++) {
      const cost = tables.lookupPetEvoLv(pet.configID, evoLV)?.Cost;
      // The table states a cost as a program that takes goods; the factor -1 turns it into one
      // that gives them.
      if (cost) program.pushStringWithCount(cost, -1);
    }
    // Nothing is sent or put into the bag here; the goods themselves come from the server after
    // `release`.
    return program;
  }
}
