// Effects of skills, by their level. Their conditions stand in the tables.
import { BATTLE_PROPERTY_MAX_HP } from 'g2/define/constants';
import type { Fight } from './Fight';
import type { Fighter } from './Fighter';
import { creaturesWithin, enemiesWithin, isWounded, type Needs } from './needs';

/** Rows of BattleBuff, and effects on the ground. */
export const [HARDER, TRAPPED, DAZED, WARM, SOFTER, NIMBLE, FIERCE] = [1, 2, 3, 4, 5, 6, 7];
export const [FIRE, , TRAP] = [1, 2, 3];

interface Skill {
  cooldown?: number;
  isWorthwhile?: (fight: Fight, me: Fighter) => boolean;
  run: (fight: Fight, me: Fighter, needs: Needs) => void;
}

const lowest = (fighters: Fighter[]) =>
  [...fighters].sort((a, b) => a.hp / a.property(BATTLE_PROPERTY_MAX_HP) - b.hp / b.property(BATTLE_PROPERTY_MAX_HP));
const everybody = (fight: Fight, me: Fighter) => fight.friendsOf(me);
const self = (_fight: Fight, me: Fighter) => [me];
const worst = (fight: Fight, me: Fighter) => lowest(fight.friendsOf(me)).slice(0, 1);
const selfAndWorst = (fight: Fight, me: Fighter) => [
  me,
  ...lowest(fight.friendsOf(me).filter(other => other !== me)).slice(0, 1),
];

/** A percentage of a fighter's full health. */
const part = (fighter: Fighter, percent: number) =>
  Math.round((fighter.property(BATTLE_PROPERTY_MAX_HP) * percent) / 100);
/** Automatic healing waits for a real wound: as large as what the skill heals, or half of the health. */
const forWounds =
  (whom: typeof self, amount: (one: Fighter) => number): Skill['isWorthwhile'] =>
  (fight, me) =>
    whom(fight, me).some(one => {
      const health = one.property(BATTLE_PROPERTY_MAX_HP);
      return health - one.hp >= Math.min(amount(one), health / 2);
    });
function heal(cooldown: number, whom: typeof self, amount: (one: Fighter) => number): Skill {
  return {
    cooldown,
    isWorthwhile: forWounds(whom, amount),
    run(fight, me) {
      for (const one of whom(fight, me).filter(isWounded)) fight.heal(me, [one], amount(one));
    },
  };
}

interface Blow {
  /** The number of enemies that it hits, from the nearest on. */
  targets?: number;
  with?: (fight: Fight, target: Fighter) => void;
}
function blow(percent: number, { targets = 1, with: also }: Blow = {}): Skill {
  return {
    run(fight, me, { farther, attacks }) {
      fight.shoot(me, attacks);
      const struck = enemiesWithin(fight, me, farther).slice(0, targets);
      fight.hit(me, struck, percent / 100);
      for (const target of struck) if (target.alive) also?.(fight, target);
    },
  };
}
const daze =
  (seconds: number, odds: number): Blow['with'] =>
  (fight, target) =>
    fight.affect([target], DAZED, seconds, odds);

export const SKILLS: Record<number, (lv: number) => Skill> = {
  101: lv => blow(155 + 15 * lv),
  102: lv => blow(150 + 10 * lv, { with: daze(1.5, 0.5) }),
  103: lv => heal(14, self, me => part(me, 17 + 3 * lv)),
  104: lv => ({
    cooldown: 12,
    run(fight, me) {
      const [enemy] = fight.inReach(me, 3);
      const steps = enemy ? Math.abs(enemy.pos - me.pos) - 1 : 3;
      const to = Math.max(-fight.radius, Math.min(fight.radius, me.pos + me.ahead * Math.max(0, steps)));
      if (to !== me.pos) fight.move(me, to);
      fight.affect([me], NIMBLE, 2 + lv);
    },
  }),
  105: lv => ({ cooldown: 10, ...blow(50 + 10 * lv, { targets: 3 }) }),
  111: lv => ({
    run(fight, me, { farther }) {
      const [target] = enemiesWithin(fight, me, farther);
      fight.lay(me, TRAP, [target.pos], 3, 22 + 8 * lv);
      fight.affect([target], TRAPPED, 3);
    },
  }),
  112: lv => heal(12, worst, () => 40 + 20 * lv),
  113: lv => ({ cooldown: 16, run: (fight, me) => fight.affect([me], HARDER, 6 + 2 * lv) }),
  114: lv => ({
    cooldown: 20,
    isWorthwhile: forWounds(everybody, () => 5 + 15 * lv),
    run(fight, me, { food }) {
      fight.eat(me, food);
      fight.heal(me, fight.friendsOf(me), 5 + 15 * lv);
      fight.affect(fight.friendsOf(me), WARM, 8);
    },
  }),
  121: lv => ({
    cooldown: 10 - 2 * lv,
    run: (fight, me, { range }) => fight.capture(me, creaturesWithin(fight, me, range)[0]),
  }),
  122: lv => ({
    cooldown: 25,
    run: (fight, me) => fight.revive(me.partner!, part(me.partner!, 35 + 15 * lv), me.pos),
  }),
  123: lv => blow(120 + 10 * lv, { with: daze(1, 0.4) }),
  124: lv => ({ cooldown: 16, run: (fight, me) => fight.affect(fight.friendsOf(me), HARDER, 4 + 2 * lv) }),
  125: lv => ({
    run(fight, me, { farther, item, count }) {
      fight.use(me, item, count);
      const [target] = enemiesWithin(fight, me, farther);
      fight.lay(me, TRAP, [target.pos], 2, 16 + 8 * lv);
    },
  }),

  // Skills of pets
  151: lv => ({
    cooldown: 9,
    ...blow(120 + 15 * lv, { with: (fight, target) => fight.affect([target], TRAPPED, 3, 0.5) }),
  }),
  152: lv => ({ cooldown: 16, run: (fight, me) => fight.affect([me.partner!], NIMBLE, 4 + lv) }),
  153: lv => ({ cooldown: 20, run: (fight, me) => fight.affect(fight.friendsOf(me), FIERCE, 4 + 2 * lv) }),
  154: lv => ({
    cooldown: 14,
    run: (fight, me, { farther }) => fight.affect(enemiesWithin(fight, me, farther).slice(0, 1), SOFTER, 4 + 2 * lv),
  }),
  155: lv => heal(15, self, me => part(me, 16 + 4 * lv)),

  // Specialisations
  201: lv => blow(200 + 20 * lv),
  202: lv => blow(140 + 15 * lv, { targets: 2 }),
  203: lv => blow(160 + 15 * lv),
  211: lv => blow(110 + 10 * lv, { targets: Number.POSITIVE_INFINITY }),
  212: lv => blow(150 + 10 * lv, { with: (fight, target) => fight.affect([target], SOFTER, 6) }),
  221: lv => heal(14, self, me => part(me, 32 + 4 * lv)),
  222: lv => heal(14, selfAndWorst, one => part(one, 22 + 3 * lv)),
};
