import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { InfoRoleBrief } from './info/InfoRoleBrief';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Reports against other players. */
export class G2JubaoMgr extends Manager {
  init(): void {}

  showJubaoDialog(role: Maybe<InfoRoleBrief>): void {
    if (!role) return Log.error('null _roleBrief');
    G2ViewMgr.inst().showDialogAbout('g2.view.jubao.JubaoDialog', role, true);
  }
  /** The id of the line is enough: the server finds its author. */
  jubao(msgID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_JUBAO, { msgID }, () => call(complete));
  }
}
