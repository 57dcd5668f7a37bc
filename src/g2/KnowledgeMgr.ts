import { Manager } from './Manager';

/** Knowledge and its levels; the main one is the role's level. */
export class G2KnowledgeMgr extends Manager {
  init(): void {}
}
