import type { Dictionary } from 'engine';
import { G2DataMgr } from './DataMgr';
import { Manager } from './Manager';

/** Pets. */
export class G2PetMgr extends Manager {
  init(): void {}

  /** The looks to draw a pet with: those chosen for it, or else those of its kind. */
  static petOutlook(petCfgID: number, petOutlookCfgID: number): number {
    return petOutlookCfgID > 0 ? petOutlookCfgID : (G2DataMgr.inst().lookupPet(petCfgID)?.DefaultPetOutlook ?? 0);
  }

  /** Some properties of the role strengthen its pets. */
  onPropertyUpdate(_changes: Dictionary<number, { oldValue: number; newValue: number }>): void {}
  /** The role's level limits theirs. */
  onKnowledgeLvExpUpdate(_knowledgeID: number, _oldLv: number, _newLv: number): void {}
}
