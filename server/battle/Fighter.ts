import {
  BATTLE_ACTION_STATUS_IDEL,
  BATTLE_ACTION_STATUS_PENDING,
  BATTLE_GROUP_1,
  BATTLE_PROPERTY_ATK_TAR,
  BATTLE_PROPERTY_CRIT,
  BATTLE_PROPERTY_HIT,
  BATTLE_PROPERTY_MAX_HP,
  BATTLE_UNIT_TYPE_ROLE,
  NUMBER_AS_PERCENT,
  PROPERTY_BH_ADD_ATK,
  PROPERTY_BH_ATK,
  PROPERTY_BOW_ADD_ATK,
  PROPERTY_BOW_ATK,
  PROPERTY_DISPLAY_MEL_EN,
  PROPERTY_DISPLAY_MEL_PRO,
  PROPERTY_DISPLAY_RAG_EN,
  PROPERTY_DISPLAY_THR_CRIT,
  PROPERTY_DISPLAY_THR_HIT,
  PROPERTY_DISPLAY_THR_PRO,
  PROPERTY_HEV_ATK,
  PROPERTY_MEL_ATK,
  PROPERTY_MELEE_ADD_ATK,
  PROPERTY_PISTOL_ADD_ATK,
  PROPERTY_PST_ATK,
  PROPERTY_RIF_ATK,
  PROPERTY_RIFLE_ADD_ATK,
  PROPERTY_SHIELD_ADD_ATK,
  WEAPON_TYPE_BH,
  WEAPON_TYPE_BOW,
  WEAPON_TYPE_HEAVY,
  WEAPON_TYPE_MELEE,
  WEAPON_TYPE_PISTOL,
  WEAPON_TYPE_RIFLE,
  WEAPON_TYPE_SHIELD,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Sent } from '../gateway';
import { fromPairs, toPairs } from '../pairs';
import type { Role } from '../role';
import { lookup } from '../tables';

export type Action = Messages['BattleAction'];
export type Static = Sent<Messages['BattleUnitStatic']> & { idx: number };

/** The first property of each weapon type. Types that aren't here fight like bare hands. */
const ATTACK_OF: Record<number, number> = {
  [WEAPON_TYPE_MELEE]: PROPERTY_MEL_ATK,
  [WEAPON_TYPE_BOW]: PROPERTY_BOW_ATK,
  [WEAPON_TYPE_PISTOL]: PROPERTY_PST_ATK,
  [WEAPON_TYPE_RIFLE]: PROPERTY_RIF_ATK,
  [WEAPON_TYPE_HEAVY]: PROPERTY_HEV_ATK,
};

/** Properties that strengthen one type of weapon; heavy ones have none. */
const SHOOTERS_STRENGTH: Record<number, number> = {
  [WEAPON_TYPE_BOW]: PROPERTY_BOW_ADD_ATK,
  [WEAPON_TYPE_PISTOL]: PROPERTY_PISTOL_ADD_ATK,
  [WEAPON_TYPE_RIFLE]: PROPERTY_RIFLE_ADD_ATK,
  [WEAPON_TYPE_HEAVY]: 0,
};
const MELEE_STRENGTH: Record<number, number> = {
  [WEAPON_TYPE_BH]: PROPERTY_BH_ADD_ATK,
  [WEAPON_TYPE_MELEE]: PROPERTY_MELEE_ADD_ATK,
  [WEAPON_TYPE_SHIELD]: PROPERTY_SHIELD_ADD_ATK,
};

/** Properties of throws: frequency of hits, frequency of hard ones, and practice. */
const THROWING = [PROPERTY_DISPLAY_THR_HIT, PROPERTY_DISPLAY_THR_CRIT, PROPERTY_DISPLAY_THR_PRO];

/** One fighter. Times are seconds of its fight. */
export class Fighter {
  hp: number;
  hug = 60;
  alive = true;
  selectWeapon: number;
  partner: Fighter | null = null;
  /** The distance that it may go ahead of its partner. */
  leash = Number.POSITIVE_INFINITY;
  pending: { action: Action; since: number; due: number } | null = null;
  /** The player's latest order that came while another action was under way. */
  wish: { action: Action; until: number } | null = null;
  restUntil = 0;
  throwCount = 0;
  /** The bonus to its strength by morale. */
  private zeal = 0;
  specialWeaponUsed = false;
  readonly petCaptures: number[] = [];
  readonly autoActions = new Set<string>();
  readonly cooldowns = new Map<string, number>();
  readonly items = new Map<number, number>();
  /** Item -> number that was used up or thrown. */
  readonly used = new Map<number, number>();
  readonly effects: { id: number; configID: number; until: number }[] = [];
  readonly done = { cause: 0, bear: 0, heal: 0 };
  /** Skill -> number of uses. */
  readonly skillUses = new Map<number, number>();

  constructor(
    readonly data: Static,
    readonly group: number,
    public pos: number,
    /** The player who gives the orders; null for a fighter who decides alone. */
    readonly role: Role | null = null,
    /** Slot -> its properties with that weapon in hand. Fighters that can't change weapons have `data.properties`. */
    private readonly armed = new Map<number, Map<number, number>>(),
  ) {
    this.selectWeapon = data.selectWeapon ?? 0;
    this.hp = this.property(BATTLE_PROPERTY_MAX_HP);
  }

  get idx(): number {
    return this.data.idx;
  }
  /** +1 for fighters that walk up the line. */
  get ahead(): number {
    return this.group === BATTLE_GROUP_1 ? 1 : -1;
  }
  get weapon() {
    const { weapons = [] } = this.data;
    const at = weapons.findIndex((slot, i) => i % 3 === 0 && slot === this.selectWeapon);
    return (at >= 0 && lookup('ItemEquip', weapons[at + 1])) || null;
  }
  get weaponType(): number {
    return this.weapon?.WeaponType ?? WEAPON_TYPE_BH;
  }
  /** The frequency of hits, and of hard ones, in parts of 10000: with the weapon in hand, or for throws. */
  aim(isThrown: boolean): { hit: number; crit: number } {
    // Practice with clubs and blades also counts for fists and shields.
    const practice = (ATTACK_OF[this.weaponType] ?? PROPERTY_MEL_ATK) + PROPERTY_DISPLAY_MEL_PRO - PROPERTY_MEL_ATK;
    const ids = isThrown ? THROWING : [BATTLE_PROPERTY_HIT, BATTLE_PROPERTY_CRIT, practice];
    const [hit, crit, points] = ids.map(id => this.property(id));
    return { hit: hit + points * 100, crit };
  }
  get isShooter(): boolean {
    return this.weaponType in SHOOTERS_STRENGTH;
  }
  /** The strength of its blows beyond that of the weapon, in parts of 10000. */
  get strength(): number {
    const ofType = SHOOTERS_STRENGTH[this.weaponType] ?? MELEE_STRENGTH[this.weaponType];
    const general = this.isShooter ? PROPERTY_DISPLAY_RAG_EN : PROPERTY_DISPLAY_MEL_EN;
    return this.property(general) + (ofType ? this.property(ofType) : 0) + this.zeal;
  }
  /** The bonus of a side with high morale: percentages of health and attack. */
  encourage(health: number, attack: number): void {
    const own = new Map(fromPairs(this.data.properties ?? []) as [number, number][]);
    for (const numbers of [own, ...this.armed.values()]) {
      numbers.set(BATTLE_PROPERTY_MAX_HP, Math.round((numbers.get(BATTLE_PROPERTY_MAX_HP) ?? 0) * (1 + health / 100)));
    }
    this.data.properties = toPairs(own);
    this.hp = Math.round(this.hp * (1 + health / 100));
    this.zeal = attack * 100;
  }

  /** Any property, for the weapon in hand and with all effects. */
  property(id: number): number {
    const isOfWeapon = id <= BATTLE_PROPERTY_ATK_TAR;
    const property = isOfWeapon ? (ATTACK_OF[this.weaponType] ?? PROPERTY_BH_ATK) + id - 1 : id;
    let [percent, plus] = [0, 0];
    for (const { configID } of this.effects) {
      const row = lookup('BattleBuff', configID)!;
      for (const [i, changed] of row.Properties.entries()) {
        if (changed !== property) continue;
        if (row.PropertyModes[i] === NUMBER_AS_PERCENT) percent += row.PropertyValues[i];
        else plus += row.PropertyValues[i];
      }
    }
    return this.ownProperty(property) * (1 + percent / 10000) + plus;
  }
  private ownProperty(id: number): number {
    const armed = this.armed.get(this.selectWeapon);
    if (armed) return armed.get(id) ?? 0;
    return new Map(fromPairs(this.data.properties ?? [])).get(id) ?? 0;
  }
  countItem(kind: number): number {
    return this.items.get(kind) ?? 0;
  }
  has(condition: number): boolean {
    return this.effects.some(({ configID }) => lookup('BattleBuff', configID)!.Conds.includes(condition));
  }

  /** The fighter's data for a player. Only its own player gets its items and cooldowns. */
  message(now: number, viewer: Role | null, endOf: (seconds: number) => number): Sent<Messages['BattleUnit']> {
    const cooldowns = [...this.cooldowns].filter(([, until]) => until > now);
    const ends = cooldowns.map(([, until]) => endOf(until));
    return {
      staticData: this.data,
      groupID: this.group,
      posID: this.pos,
      hp: this.hp,
      hug: this.hug,
      actionStatus: this.pending ? BATTLE_ACTION_STATUS_PENDING : BATTLE_ACTION_STATUS_IDEL,
      pendingAction: this.pending?.action,
      pendingActionPassTime: this.pending ? now - this.pending.since : 0,
      pendingActionMaxTime: this.pending ? this.pending.due - this.pending.since : 0,
      autoActions: [...this.autoActions],
      alive: this.alive,
      selectWeapon: this.selectWeapon,
      partnerIdx: this.partner?.idx ?? 0,
      myData:
        this.role && this.role === viewer && this.data.base?.type === BATTLE_UNIT_TYPE_ROLE
          ? {
              cdKeyList: cooldowns.map(([key]) => key),
              cdExpireSList: ends.map(end => Math.floor(end / 1000)),
              cdExpireMSList: ends.map(end => end % 1000),
              petCaptures: this.petCaptures,
              items: toPairs(this.items),
              throwCount: this.throwCount,
              specialWeaponUsed: this.specialWeaponUsed,
            }
          : null,
    };
  }
}
