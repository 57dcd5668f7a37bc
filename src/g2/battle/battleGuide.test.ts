import { pass } from 'engine/testing/time';
import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { Const } from 'g2/define/Const';
import { COMMANDS, PROTO_FILE } from 'g2/define/commands';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { InfoBattle } from 'g2/info/InfoBattle';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useShippedMessages, useShippedTables } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { AREAS } from '../../../server/areas';
import { wear } from '../../../server/areas/equips';
import { Fight } from '../../../server/battle/Fight';
import type { Action } from '../../../server/battle/Fighter';
import { giveSkills, monsterFighter, roleFighter } from '../../../server/battle/people';
import { carryOut } from '../../../server/programs';
import { Role } from '../../../server/role';
import { World } from '../../../server/world';
import { battleGuide } from './battleGuide';
import { BattleEventDispatcherFactory } from './InstanceBattleEventDispatcher';
import { BattlePlayer } from './view/BattlePlayer';
import 'g2/view/guide/GuideView';

const [RIFLE, BOW, CLUB] = [10001, 10005, 10003];
const [AIMED_SHOT, BANDAGE, HELP_OTHERS] = [101, 103, 124];
const AMMO = 'BAG_UPDATE:50001,50;BAG_UPDATE:50003,50';

const [GO, CLOSER, SKILL, BACK, HIT, HOLD] = [1, 2, 3, 4, 5, 6];
const move = (direction: number): Action => ({ type: Const.BATTLE_ACTION_MOVE, direction }) as Action;
/** The action that each step of the guide waits for. */
const DEEDS: Record<number, Action> = {
  [GO]: move(Const.BATTLE_DIRECTION_FORWARD),
  [CLOSER]: move(Const.BATTLE_DIRECTION_FORWARD),
  [SKILL]: { type: Const.BATTLE_ACTION_SKILL, slot: 1 } as Action,
  [BACK]: move(Const.BATTLE_DIRECTION_BACKWARD),
  [HIT]: { type: Const.BATTLE_ACTION_ATTACK } as Action,
  [HOLD]: { type: Const.BATTLE_ACTION_SET_AUTO, autoKey: 'attack', open: true } as Action,
};

/** Does only what the guide says, until it is over. */
function obey(weapon: number, skill: number, stepsBack = 1): number[] {
  const role = new Role(new World(AREAS), '阿梨', Const.GENDER_MALE, [], 1);
  carryOut(role, AMMO);
  wear(role, [weapon]);
  const me = roleFighter(role, 1, Const.BATTLE_GROUP_1, 0);
  giveSkills(me, [skill]);
  const [, , name] = COMMANDS.NET_PUSH_BATTLE_EVENT;
  const tell = (event: object) => {
    const body = GProtobuf.encode(PROTO_FILE, `game.${name}`, { battleID: fight.id, json: JSON.stringify(event) });
    const command = G2NetMgr.NET_PUSH_BATTLE_EVENT;
    G2EventMgr.inst().netDataEvent(G2NetMgr.SOCKETID_GATE, command, new Pack(command, body, 0));
  };
  const fight: Fight = new Fight([me, monsterFighter(1, 3, Const.BATTLE_GROUP_2, 0)], 600, tell, () => 0);
  fight.learner = me;

  const units = fight.fighters.map(fighter => fighter.message(0, role, fight.endOf));
  const field = { battleID: fight.id, radius: fight.radius, maxSeconds: 600, bgImg: 'node/1.png' };
  const battle = new InfoBattle();
  battle.initFromObj({
    battleFieldInfo: field,
    elapseSeconds: 0,
    units,
    ...fight.effects(),
  } as unknown as Messages['Battle']);
  const roleInfo = { id: role.id, addr: `${Const.POS_TYPE_NODE}:101`, guide: G2GuideMgr.GUIDE_ID_11_EXPLORE };
  G2RoleMgr.inst().installMyRolePb(roleInfo as Messages['Role']);
  const player = new BattlePlayer();
  player.play(BattleEventDispatcherFactory.createInstantDispatcher(battle));

  const steps: number[] = [];
  while (G2GuideMgr.inst().getGuideRunning() === G2GuideMgr.GUIDE_ID_12_BATTLE && steps.length < 20) {
    for (let i = 0; i < 50; i++) {
      fight.pass(0.1);
      pass(100);
    }
    const step = G2GuideMgr.inst().getGuideStep()!;
    steps.push(step);
    for (let i = 0; i < (step === BACK ? stepsBack : 1); i++) fight.act(me, DEEDS[step]);
  }
  player.removeSelf();
  G2GuideMgr.inst().deinit();
  return steps;
}

it.each([
  ['a rifle and a shot to aim', RIFLE, AIMED_SHOT, true],
  ['a rifle, and a skill for the wounded', RIFLE, BANDAGE, false],
  ['a bow, and a skill for companions', BOW, HELP_OTHERS, false],
  ['a club, and a skill for guns', CLUB, AIMED_SHOT, false],
])('leads who has %s through the first fight, straight on', (_, weapon, skill, isUsed) => {
  useShippedTables();
  useShippedMessages();
  const steps = obey(weapon, skill);
  expect(steps).toEqual([...steps].sort());
  expect([steps.includes(SKILL), ...steps.slice(-2)]).toEqual([isUsed, HIT, HOLD]);
});

it('teaches nothing twice to who has stepped back too far', () => {
  useShippedTables();
  useShippedMessages();
  expect(obey(RIFLE, AIMED_SHOT, 2)).toEqual([GO, CLOSER, SKILL, BACK, CLOSER, HIT, HOLD]);
});

it('leads who has fought too early back to what was due, and teaches that once', () => {
  useShippedTables();
  const guides = G2GuideMgr.inst();
  G2RoleMgr.inst().installMyRolePb({ id: '1', addr: `${Const.POS_TYPE_NODE}:101`, guide: 0 } as Messages['Role']);
  battleGuide.entered(() => {});
  while (!guides.nextStep()); // the last step counts all guides before it as finished
  battleGuide.left();
  expect([guides.getGuide(), guides.getGuideRunning()]).toEqual([0, G2GuideMgr.GUIDE_ID_1_ACCEPT_QUEST]);
  battleGuide.entered(() => {});
  expect(guides.getGuideRunning()).toBe(G2GuideMgr.GUIDE_ID_1_ACCEPT_QUEST);
  guides.deinit();
});
