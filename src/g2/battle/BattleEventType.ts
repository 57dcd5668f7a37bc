/** Types of events in a battle. */
export class BattleEventType {
  /** Fired before each event of the servers except the end. */
  static readonly ANY = 'any';
  static readonly INIT = 'init';
  static readonly END = 'end';
  static readonly ACTION_PENDING = 'action_pending';
  static readonly ACTION_DONE = 'action_done';
  static readonly UNIT_MOVE = 'unit_move';
  static readonly ATTACK = 'attack';
  static readonly HEAL = 'heal';
  static readonly UNIT_DEAD = 'unit_dead';
  static readonly UNIT_REVIVE = 'unit_revive';
  static readonly UNIT_WEAPON_SWITCH = 'unit_weapon_switch';
  static readonly UNIT_ITEM_CONSUME = 'unit_item_consume';
  static readonly BUFF_ADD = 'buff_add';
  static readonly BUFF_REMOVE = 'buff_remove';
  static readonly HUG_UPDATE = 'hug_update';
  static readonly ACTION_AUTO_UPDATE = 'action_auto_update';
  static readonly UNIT_RESIST = 'unit_resist';
  static readonly NEW_UNIT = 'new_unit';
  static readonly PET_CAPTURE = 'pet_capture';
  static readonly POS_EFFECT_CREATE = 'pos_effect_create';
  static readonly POS_EFFECT_DELETE = 'pos_effect_delete';
  static readonly THROW_COUNT_UPDATE = 'throw_count_update';
  static readonly THROW_POS = 'throw_pos';
  static readonly SPECIAL_WEAPON_USED = 'special_weapon_use';
  static readonly MY_SPECIAL_WEAPON_USED = 'my_special_weapon_used';
}
