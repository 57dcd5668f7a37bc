/*
 * Holds the role's pets by id, with the active pet, the outings and the unlocked looks beside
 * them. One server message refills all of these, and later calls add or remove single pets. The
 * active pet is stored as an id and looked up on each call, so it can be null.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';
import { InfoPet } from './InfoPet';
import { InfoPetGooutRecord } from './InfoPetGooutRecord';

/** The role's pets. */
export class InfoRolePets {
  private readonly m_pets = new Dictionary<string, InfoPet>();
  /** The pet that fights beside the role; "" for none. */
  activePet = '';
  /** Pet -> its way out. Kept until the pet was called back or its reward was fetched. */
  readonly gooutRecords = new Dictionary<string, InfoPetGooutRecord>();
  /** Looks beyond those that pets have from the start. */
  readonly unlockOutlooks = new Dictionary<number, true>();

  initFromObj(message: Maybe<Messages['RolePets']>): void {
    if (!message) return Log.error('InfoRolePets.initFromObj():null _obj');
    // The tables are emptied and refilled in place, so whoever holds `gooutRecords` or
    // `unlockOutlooks` sees the new entries.
    this.m_pets.clear();
    for (const petMessage of message.pets) {
      const pet = new InfoPet();
      pet.initFromObj(petMessage);
      // Only after `initFromObj`, since `addPet` files the pet under the id that it has by then.
      this.addPet(pet);
    }
    this.activePet = message.activePet;
    this.gooutRecords.clear();
    for (const gooutMessage of message.gooutRecords) {
      const goout = new InfoPetGooutRecord();
      goout.initFromObj(gooutMessage);
      this.gooutRecords.set(gooutMessage.petID, goout);
    }
    this.unlockOutlooks.clear();
    for (const outlookID of message.unlockOutlooks) this.unlockOutlooks.set(outlookID, true);
  }

  getPet(petID: string): InfoPet | null {
    return this.m_pets.get(petID) ?? null;
  }
  getActivePet(): InfoPet | null {
    return this.getPet(this.activePet);
  }
  addPet(pet: Maybe<InfoPet>): void {
    if (!pet) return Log.error('InfoRolePets.addPet():null _petInfo');
    this.m_pets.set(pet.id, pet);
  }
  /**
   * Touches the pet table alone: `activePet` keeps its id, and `getActivePet` gives null once that
   * pet is removed.
   */
  removePets(petIDs: Maybe<Set<string>>): void {
    if (!petIDs) return Log.error('InfoRolePets.removePets():null _petIDSet');
    for (const petID of petIDs.array()) this.m_pets.remove(petID);
  }
  /**
   * Appends to the given list without emptying it; without one the caller gets a fresh array that
   * it may sort.
   */
  listPets(list: InfoPet[] = []): InfoPet[] {
    list.push(...this.m_pets.values);
    return list;
  }
  countPets(): number {
    return this.m_pets.values.length;
  }
  dirtyAllPets(): void {
    for (const pet of this.m_pets.values) pet.setPropertiesDirty();
  }
}
