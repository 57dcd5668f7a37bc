// For tests: short ways to write battles as the servers send them.
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoBattle } from 'g2/info/InfoBattle';

type Unit = Partial<Messages['BattleUnit']>;
type Static = Partial<Messages['BattleUnitStatic']>;

/** A player "r1" in group 1, unless the test says otherwise. */
export function fighter(idx: number, { staticData, ...unit }: Omit<Unit, 'staticData'> & { staticData?: Static } = {}) {
  return {
    groupID: Const.BATTLE_GROUP_1,
    posID: 0,
    hp: 100,
    hug: 50,
    alive: true,
    autoActions: [],
    ...unit,
    staticData: {
      idx,
      base: { type: Const.BATTLE_UNIT_TYPE_ROLE, bsonID: `r${idx}` },
      name: `@${idx}`,
      properties: [Const.PROPERTY_MAX_HP, 100],
      weapons: [],
      skillSlots: [],
      skills: [],
      outlook: { T: Const.OUTLOOK_TYPE_PIC, P: 'outlook/1.png' },
      ...staticData,
    },
  } as unknown as Messages['BattleUnit'];
}

export function battleOf(units: Messages['BattleUnit'][], more: object = {}): InfoBattle {
  const battle = new InfoBattle();
  battle.initFromObj({
    battleFieldInfo: { battleID: 'b1', battleType: 0, radius: 4, maxSeconds: 50 },
    elapseSeconds: 0,
    units,
    buffs: [],
    posEffects: [],
    ...more,
  } as unknown as Messages['Battle']);
  return battle;
}
