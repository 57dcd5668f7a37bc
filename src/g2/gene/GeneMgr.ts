import { Manager } from 'g2/Manager';

/** Genes. */
export class G2GeneMgr extends Manager {
  init(): void {}
}
