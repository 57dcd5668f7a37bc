import { createView, type Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import type { InfoRoleBuff } from './info/InfoRoleBuff';
import type { InfoRoleBuffs } from './info/InfoRoleBuffs';
import { InfoRoleRadEffect } from './info/InfoRoleRadEffect';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';
import { G2WorldMgr } from './WorldMgr';

type Effect = InfoRoleBuff | InfoRoleRadEffect;

/** Effects on the role: those that the server gives and takes, and radiation, which the client computes. */
export class G2RoleBuffMgr extends Manager {
  /** One record for as long as the place radiates too much. */
  private radEffect: InfoRoleRadEffect | null = null;

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_ROLEBUFF_UPDATE, this.onNetPushRoleBuffUpdate);
    this.listen(G2EventMgr.EVENT_ID_ROLE_ADDR_UPDATE, this.onEventRoleAddrUpdate);
    this.listen(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this.onEventRolePropertyUpdate);
  }
  override deinit(): void {
    super.deinit();
    this.radEffect = null;
  }

  /** Effects from the server. Null before the first entry and after logout. */
  getInfo(): InfoRoleBuffs | null {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) Log.error('RoleBuffMgr.getInfo():null myRoleInfo');
    return role?.getRoleBuffsInfo() ?? null;
  }
  /** All effects, radiation first. */
  listEffects(): Effect[] {
    const buffs = this.getInfo()?.getBuffList() ?? [];
    return this.radEffect ? [this.radEffect, ...buffs] : [...buffs];
  }
  /** Whether an effect should keep the role out of fights. */
  hasCriticalBuff(): boolean {
    return !!this.getInfo()
      ?.getBuffList()
      .some(buff => buff.getConfig()?.IsCritical);
  }
  /** A text for reports of faults. */
  report(): string {
    const buffs = this.getInfo()?.getBuffList();
    if (!buffs) return 'null roleBuffsInfo?';
    const lines = buffs.map((buff, i) => {
      const name = G2DataMgr.inst().lookupRoleBuffName(buff.configID);
      const times = ` 创建时间:${buff.createTime} 持续时间:${buff.lastTime} 剩余时间:${buff.getRemainTime()}`;
      return `[${i}] ${name}(${buff.configID})${times}`;
    });
    return lines.join('\n');
  }

  showBuffDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.buff.BuffDialog'), true);
  }

  /** Applies all changes before the first event. */
  private onNetPushRoleBuffUpdate(message: Messages['NetPack_RoleBuff_Update_PUSH']): void {
    const info = this.getInfo();
    if (!info) return;
    const added = message.addList.map(buff => info.addBuffPb(buff));
    const updated = message.updateList.map(buff => info.updateBuffPb(buff));
    const deleted = message.deleteList.map(configID => info.removeBuff(configID));
    for (const buff of added) if (buff) this.eventEffectAdd(buff);
    for (const buff of updated) if (buff) this.eventEffectUpdate(buff);
    for (const buff of deleted) if (buff) this.eventEffectDelete(buff);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_BUFF_CHANGED);
  }
  eventEffectAdd(effect: Effect): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_EFFECT_ADD, [effect]);
  }
  eventEffectUpdate(effect: Effect): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_EFFECT_UPDATE, [effect]);
  }
  eventEffectDelete(effect: Effect): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_EFFECT_DELETE, [effect]);
  }

  // Radiation

  private onEventRoleAddrUpdate(): void {
    this.caculateRadEffect();
  }
  private onEventRolePropertyUpdate(changes: Dictionary<number, unknown> | null): void {
    if (!changes) return Log.error('RoleBuffMgr.onEventRolePropertyUpdate():null _changes');
    if (changes.get(Const.PROPERTY_RAD_RES)) this.caculateRadEffect();
  }

  /** The radiation of the place beyond what the role can bear. */
  getRadDiff(): number {
    return Math.max(0, G2WorldMgr.inst().getRad() - G2PropertyMgr.inst().getProperty(Const.PROPERTY_RAD_RES));
  }
  caculateRadEffect(): void {
    const diff = this.getRadDiff();
    const effect = this.radEffect;
    if (!effect) {
      if (!diff) return;
      this.radEffect = new InfoRoleRadEffect(diff);
      this.eventEffectAdd(this.radEffect);
    } else if (!diff) {
      this.radEffect = null;
      this.eventEffectDelete(effect);
    } else if (diff !== effect.diff) {
      effect.diff = diff;
      this.eventEffectUpdate(effect);
    }
  }
}
