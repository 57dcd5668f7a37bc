import type { Dictionary } from 'engine';
import { Manager } from './Manager';

/** Pets. */
export class G2PetMgr extends Manager {
  init(): void {}

  /** Some properties of the role strengthen its pets. */
  onPropertyUpdate(_changes: Dictionary<number, { oldValue: number; newValue: number }>): void {}
  /** The role's level limits theirs. */
  onKnowledgeLvExpUpdate(_knowledgeID: number, _oldLv: number, _newLv: number): void {}
}
