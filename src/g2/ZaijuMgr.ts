import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import type { InfoRoleZaijus } from './info/InfoRoleZaijus';
import { InfoZaiju } from './info/InfoZaiju';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';

/** Vehicles: the role uses one at a time, and each has its own tank. */
export class G2ZaijuMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_ZAIJU_UNLOCK, this.onUnlock);
    this.onPush(G2NetMgr.NET_PUSH_ZAIJU_VALUE_UPDATE, this.onValueUpdate);
  }
  private onUnlock({ zaijuInfo }: Messages['NetPack_Zaiju_Unlock_PUSH']): void {
    const zaijus = this.getRoleZaijusInfo();
    if (!zaijuInfo || !zaijus) return Log.error('ZaijuMgr:null zaijuOBJ or roleZaijusInfo.');
    const zaiju = new InfoZaiju();
    zaiju.initWithOBJ(zaijuInfo);
    zaijus.setUnlock(zaiju);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ZAIJU_UNLOCK, [zaiju.configID]);
  }
  private onValueUpdate({ configID, oldValue, newValue }: Messages['NetPack_Zaiju_ValueUpdate_PUSH']): void {
    const zaijus = this.getRoleZaijusInfo();
    if (!zaijus) return Log.error('ZaijuMgr:null zaijuRolesInfo.');
    zaijus.setValue(configID, newValue);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ZAIJU_VALUE_UPDATE, [configID, oldValue, newValue]);
  }

  getRoleZaijusInfo(): InfoRoleZaijus | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleZaijusInfo ?? null;
  }

  unlock(configID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_ZAIJU_UNLOCK, { configID }, () => call(complete));
  }
  /** 0 lets the role go on foot. */
  select(configID: number, complete: Callback = null): void {
    const onReply = () => {
      const zaijus = this.getRoleZaijusInfo();
      if (!zaijus) return Log.error('ZaijuMgr.select():null roleZaijusInfo.');
      zaijus.selected = configID;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ZAIJU_SELECT, [configID]);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_ZAIJU_SELECT, { configID }, onReply);
  }
  /** Fills the tank from one stack of the bag. */
  fillValue(configID: number, itemID: string, itemCount: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_ZAIJU_FILL_VALUE, { configID, itemID, itemCount }, () => call(complete));
  }
}
