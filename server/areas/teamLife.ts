// News within a team: places, health, and calls for help in a fight.
import { PROPERTY_HP, PROPERTY_MAX_HP } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { type Battle, battleOf, fighterOf, partOf, watch } from '../battle/battles';
import type { Sent } from '../gateway';
import { joinSide } from '../pets/fights';
import { addressOfNode, type Role } from '../role';
import { isOnline, isStranger } from '../strangers';
import { need, stateOf, type World } from '../world';
import { fightByItself, fightMonsters, tellJoined } from './battle';
import { setProperties } from './body';
import { comeBack, die, isDead } from './death';
import { nodeOf } from './node';
import { pushTo, type Team, teamOf } from './teams';

// Health and places

const hpOf = ({ properties }: Role) => Math.round(properties.get(PROPERTY_HP) ?? 0);
const lookAt = (role: Role) => ({ addr: role.addr, hp: hpOf(role), isDead: isDead(role) });
/** The last known state of each member. New ones have been introduced to the team. */
const knownTo = stateOf((_team: Team) => new Map<Role, ReturnType<typeof lookAt>>());

function tellNews(team: Team): void {
  const known = knownTo(team);
  const tell = pushTo(team.members);
  for (const member of team.members) {
    const roleID = member.id;
    const now = lookAt(member);
    const before = known.get(member) ?? now;
    known.set(member, now);
    if (now.addr !== before.addr) tell('NET_PUSH_TEAM_NOTIFY_MEMBER_POS_UPDATE', { roleID, addr: now.addr });
    if (now.hp !== before.hp) tell('NET_PUSH_TEAM_NOTIFY_MEMBER_HP_UPDATE', { roleID, HP: now.hp });
    if (now.isDead === before.isDead) continue;
    tell(now.isDead ? 'NET_PUSH_TEAM_NOTIFY_MEMBER_DEAD' : 'NET_PUSH_TEAM_NOTIFY_MEMBER_REBORN', { roleID });
  }
}
const teamsOfPlayers = ({ players }: World) => new Set(players.flatMap(({ role }) => teamOf(role) ?? []));

// Calls for help

const A_MOMENT = 1000;

const callOf = stateOf((_role: Role) => ({ battle: null as Battle | null }));
/** The fight to which a role calls its team, until it begins or is called off. */
function openCall(role: Role): Battle | null {
  const { battle } = callOf(role);
  return battle && partOf(role).battle === battle && !battle.started ? battle : null;
}
function tellCall(role: Role, battle: Battle): Sent<Messages['AssBattle']> {
  const { battleID, battleInstanceID } = battle.field;
  const remainPrepareSeconds = Math.max(0, Math.round((battle.startTime - role.world.now()) / 1000));
  const { group } = fighterOf(battle, role)!;
  return { roleID: role.id, group, battleID, battleInstanceID, remainPrepareSeconds, adr: role.addr };
}
const othersOf = (role: Role) => [...(teamOf(role)?.members ?? [])].filter(member => member !== role);

/** One call for each fight: a second tap comes before the player can see the answer. */
function callForHelp(role: Role): void {
  need(teamOf(role), 'ERR_TEAM_ASS_NOT_IN_TEAM');
  const battle = battleOf(role);
  need(fighterOf(battle, role) && !battle.started);
  if (openCall(role)) return;
  callOf(role).battle = battle;
  pushTo(othersOf(role))('NET_PUSH_TEAM_NOTIFY_REQUEST_ASS_BATTLE', { battleAssInfo: tellCall(role, battle) });
  const stop = role.world.every(A_MOMENT, () => {
    if (openCall(role)) return sendHelper(role, battle);
    stop();
    const { battleID } = battle.field;
    if (battle.started) pushTo(othersOf(role))('NET_PUSH_TEAM_NOTIFY_ASS_BATTLE_START', { battleID });
  });
}
/** Strangers of the team join a player's side one after the other, as long as there is room. */
function sendHelper(caller: Role, battle: Battle): void {
  if (isStranger(caller)) return;
  const { group } = fighterOf(battle, caller)!;
  const side = battle.fight.fighters.filter(fighter => fighter.role && fighter.group === group);
  const helper = othersOf(caller).find(role => isFree(role) && isOnline(role) && !isDead(role));
  if (!helper || side.length >= (battle.field.roleCount ?? 0)) return;
  helper.addr = caller.addr;
  watch(battle, helper);
  const company = joinSide(battle, helper, 0, group);
  fightByItself(company[0]);
  tellJoined(battle, company);
}

// Deeds of members, for the page of the servers

const isFree = (role: Role) => isStranger(role) && !partOf(role).battle;
const ELSEWHERE = addressOfNode(201);
const WALKERS = 2;

const DEEDS = {
  'come here'(member: Role, player: Role) {
    member.addr = player.addr;
  },
  'go away'(member: Role) {
    member.addr = ELSEWHERE;
  },
  'get hurt'(member: Role) {
    setProperties(member, [[PROPERTY_HP, Math.ceil(hpOf(member) / 2)]]);
  },
  die,
  recover(member: Role) {
    comeBack(member);
    setProperties(member, [[PROPERTY_HP, member.properties.get(PROPERTY_MAX_HP) ?? 1]]);
  },
  'call for help'(member: Role, player: Role) {
    if (isDead(member)) comeBack(member);
    member.addr = addressOfNode(nodeOf(player)); // who is in a camp has to come out
    const { fighters } = fightMonsters(member, WALKERS, { prepareSeconds: member.world.lobbySeconds * 3 });
    fightByItself(fighters[0]);
    callForHelp(member);
  },
};
export type MemberDeed = keyof typeof DEEDS;
export const MEMBER_DEEDS = Object.keys(DEEDS) as MemberDeed[];

/** Does nothing for a player without a team. */
export function playMember(player: Role, deed: MemberDeed): void {
  const team = teamOf(player);
  const member = othersOf(player).find(isFree);
  if (!team || !member) return;
  DEEDS[deed](member, player);
  tellNews(team);
}

export const teamLife: Area = {
  requests: {
    NET_RPC_TEAM_REQUEST_ASS_BATTLE: ({ role }) => callForHelp(role),
  },

  gameData: role => ({
    battleAssInfos: othersOf(role).flatMap(member => {
      const battle = openCall(member);
      return battle ? tellCall(member, battle) : [];
    }),
  }),

  settle(role) {
    const team = teamOf(role);
    if (team) tellNews(team);
  },
  passTime(world) {
    for (const team of teamsOfPlayers(world)) tellNews(team);
  },
};
