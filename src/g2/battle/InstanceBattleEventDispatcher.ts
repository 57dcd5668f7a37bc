import { Log } from 'g/common/Log';
import { GProtobuf } from 'g/net/GProtobuf';
import type { Pack } from 'g/net/Pack';
import { PROTO_FILE } from 'g2/define/commands';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattle } from 'g2/info/InfoBattle';
import { G2NetMgr } from 'g2/NetMgr';
import { BattleEventDispatcher, type BattleEvents } from './BattleEventDispatcher';
import { BattleEventFactory } from './BattleEventFactory';
import { BattleEventType } from './BattleEventType';

/**
 * The source of events about one battle while it goes on. Listeners come before `start`, which announces the battle at
 * once.
 */
export class InstanceBattleEventDispatcher extends BattleEventDispatcher {
  constructor(private readonly m_battleInfo: InfoBattle) {
    super();
  }

  override start(): void {
    G2EventMgr.inst().onNetDataEvent(G2NetMgr.SOCKETID_GATE, G2NetMgr.NET_PUSH_BATTLE_EVENT, this, this.onPush);
    this.event(BattleEventType.INIT, BattleEventFactory.createInitEvent(this.m_battleInfo));
  }
  override stop(): void {
    G2EventMgr.inst().offNetDataEvent(G2NetMgr.SOCKETID_GATE, G2NetMgr.NET_PUSH_BATTLE_EVENT, this, this.onPush);
  }

  private onPush(pack: Pack): void {
    const message = GProtobuf.decode(PROTO_FILE, 'game.NetPack_Battle_Event_PUSH', pack.getBody());
    if (message?.battleID !== this.m_battleInfo.getBattleFieldInfo().battleID) return;
    const event = BattleEventFactory.createEventFromJson(message.json);
    if (!event) return Log.error('InstantBattleEventDispatcher:create event from json failed');
    const type = event.getEventType() as keyof BattleEvents;
    if (type !== BattleEventType.END) this.event(BattleEventType.ANY, event);
    this.event(type, event as never);
  }
}

export class BattleEventDispatcherFactory {
  static createInstantDispatcher(battleInfo: InfoBattle): InstanceBattleEventDispatcher {
    return new InstanceBattleEventDispatcher(battleInfo);
  }
}
