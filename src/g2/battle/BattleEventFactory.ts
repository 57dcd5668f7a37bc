import { Log } from 'g/common/Log';
import type { InfoBattle } from 'g2/info/InfoBattle';
import type { BattleEvent } from './BattleEvent';
import { BattleEventType as Type } from './BattleEventType';
import * as Events from './battleEvents';
import { parseJson } from './parseJson';

/** Events that the servers send. */
const KINDS = new Map<string, new () => BattleEvent>([
  [Type.END, Events.__BattleEventEnd],
  [Type.ACTION_PENDING, Events.BattleEventActionPending],
  [Type.ACTION_DONE, Events.BattleEventActionDone],
  [Type.UNIT_MOVE, Events.__BattleEventUnitMove],
  [Type.ATTACK, Events.BattleEventAttack],
  [Type.HEAL, Events.BattleEventHeal],
  [Type.UNIT_DEAD, Events.BattleEventUnitDead],
  [Type.UNIT_REVIVE, Events.BattleEventUnitRevive],
  [Type.UNIT_WEAPON_SWITCH, Events.BattleEventUnitWeaponSwitch],
  [Type.UNIT_ITEM_CONSUME, Events.BattleEventUnitItemConsume],
  [Type.BUFF_ADD, Events.BattleEventBuffAdd],
  [Type.BUFF_REMOVE, Events.BattleEventBuffRemove],
  [Type.HUG_UPDATE, Events.BattleEventHugUpdate],
  [Type.ACTION_AUTO_UPDATE, Events.BattleEventActionAutoUpdate],
  [Type.UNIT_RESIST, Events.BattleEventUnitResist],
  [Type.NEW_UNIT, Events.BattleEventNewUnit],
  [Type.PET_CAPTURE, Events.BattleEventPetCapture],
  [Type.POS_EFFECT_CREATE, Events.BattleEventPosEffectCreate],
  [Type.POS_EFFECT_DELETE, Events.BattleEventPosEffectDelete],
  [Type.THROW_POS, Events.BattleEventThrowPos],
  [Type.SPECIAL_WEAPON_USED, Events.BattleEventSpecialWeaponUsed],
]);

export class BattleEventFactory {
  static createInitEvent(battleInfo: InfoBattle): Events.BattleEventInit {
    return new Events.BattleEventInit(battleInfo);
  }
  static createEventFromJson(text: string): BattleEvent | null {
    const obj = parseJson(text);
    if (obj === null) {
      Log.error('BattleEvent:parse json failed.');
      return null;
    }
    const Kind = KINDS.get(obj.EventType);
    if (!Kind) return null;
    const event = new Kind();
    event.initFromObj(obj);
    return event;
  }
}
