import { COMMAND_IDS } from './define/commands';

/** Gives `G2NetMgr` one static constant for each command of the table. */
const Commands = Object.assign(class {}, COMMAND_IDS);

/** The link to the game server that the player chose: the gateway. */
export class G2NetMgr extends Commands {
  static readonly SOCKETID_GATE = 'gate';

  private static s_inst: G2NetMgr | null = null;

  static inst(): G2NetMgr {
    G2NetMgr.s_inst ??= new G2NetMgr();
    return G2NetMgr.s_inst;
  }
}
