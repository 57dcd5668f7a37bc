import { EventDispatcher } from 'engine';
import type { BattleEvent } from './BattleEvent';
import type * as Events from './battleEvents';

/** Each event by its name in `BattleEventType`. */
export interface BattleEvents {
  any: [event: BattleEvent];
  init: [event: Events.BattleEventInit];
  end: [event: Events.__BattleEventEnd];
  action_pending: [event: Events.BattleEventActionPending];
  action_done: [event: Events.BattleEventActionDone];
  unit_move: [event: Events.__BattleEventUnitMove];
  attack: [event: Events.BattleEventAttack];
  heal: [event: Events.BattleEventHeal];
  unit_dead: [event: Events.BattleEventUnitDead];
  unit_revive: [event: Events.BattleEventUnitRevive];
  unit_weapon_switch: [event: Events.BattleEventUnitWeaponSwitch];
  unit_item_consume: [event: Events.BattleEventUnitItemConsume];
  buff_add: [event: Events.BattleEventBuffAdd];
  buff_remove: [event: Events.BattleEventBuffRemove];
  hug_update: [event: Events.BattleEventHugUpdate];
  action_auto_update: [event: Events.BattleEventActionAutoUpdate];
  unit_resist: [event: Events.BattleEventUnitResist];
  new_unit: [event: Events.BattleEventNewUnit];
  pet_capture: [event: Events.BattleEventPetCapture];
  pos_effect_create: [event: Events.BattleEventPosEffectCreate];
  pos_effect_delete: [event: Events.BattleEventPosEffectDelete];
  throw_count_update: [event: Events.BattleEventThrowCountUpdate];
  throw_pos: [event: Events.BattleEventThrowPos];
  special_weapon_use: [event: Events.BattleEventSpecialWeaponUsed];
  my_special_weapon_used: [event: Events.BattleEventMySpecialWeaponUsed];
}

/** The source of events about the battle on show. */
export class BattleEventDispatcher extends EventDispatcher<BattleEvents> {
  start(): void {}
  stop(): void {}
}
