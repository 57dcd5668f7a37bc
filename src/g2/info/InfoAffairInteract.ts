import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleProgram } from './InfoRoleProgram';

/** One of the actions that the role can choose in an affair. */
export class InfoAffairInteract {
  /** Place in the list of its affair; requests name it by this. */
  index = 0;
  name = '';
  /** Costs for the role: shown, never applied here. */
  cost: InfoRoleProgram | null = null;
  /** Energy that it costs; absent for none. */
  engCost: number | undefined;
  des = '';
  /** 0 when the action takes no time. */
  waitSeconds = 0;

  initFromObj(message: Maybe<Messages['AffairInteract']>): void {
    if (!message) return Log.error('InfoAffairInteract.initFromObj():null _obj');
    this.name = message.name;
    this.engCost = message.engCost;
    this.des = message.des;
    this.waitSeconds = message.waitSeconds;
    if (message.cost != null) this.cost = new InfoRoleProgram(message.cost);
  }
}
