// The way into the game: login, roles, entry.
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import type { Sent, Session } from '../gateway';
import { pairs, Role } from '../role';
import { rows } from '../tables';
import { Refusal, stateOf, type World } from '../world';

/** Roles by the account and the game server that they belong to. */
const rolesOf = stateOf((_world: World) => new Map<string, Role[]>());

const loginOf = stateOf((_session: Session) => ({ owner: '' }));

function ownRoles(session: Session): Role[] {
  const { owner } = loginOf(session);
  if (!owner) throw new Refusal('ERR_INVALID_PARAMS');
  const roles = rolesOf(session.world);
  if (!roles.has(owner)) roles.set(owner, []);
  return roles.get(owner)!;
}

export const session: Area = {
  requests: {
    NET_RPC_LOGIN(session, { accountInfo, gameID }) {
      loginOf(session).owner = `${accountInfo?.id}@${gameID}`;
      const roles = ownRoles(session);
      return { roles: roles.map(brief), roleLockReasons: roles.map(() => 0) };
    },

    CREATE_ROLE_REQ(session, { name, gender, nielian, backgroundId }) {
      const taken = [...rolesOf(session.world).values()].flat().some(role => role.name === name);
      if (taken) throw new Refusal('ERR_ROLE_NAME_USED');
      const role = new Role(session.world, name, gender, nielian, backgroundId);
      ownRoles(session).push(role);
      return { id: role.id };
    },

    NET_RPC_ENTER_GAME(session, { id }) {
      const role = ownRoles(session).find(each => each.id === id);
      if (!role) throw new Refusal('ERR_INVALID_PARAMS');
      session.role = role;
      role.latestLoginTime = session.world.nowSec();
      const { areas } = session.world;
      const roleInfo = Object.assign({}, EMPTY_ROLE, ...areas.map(area => area.roleInfo?.(role)));
      return { gameData: Object.assign({ roleInfo }, ...areas.map(area => area.gameData?.(role))) };
    },

    NET_RPC_HEARTBEAT: () => undefined,
  },

  roleInfo: role => ({
    id: role.id,
    name: role.name,
    gender: role.gender,
    backgroundId: role.backgroundId,
    nielian: role.nielian,
    selectWeapon: role.selectWeapon,
    addr: role.addr,
    properties: pairs(role.properties),
    knowledges: startKnowledge(role),
  }),

  gameData: ({ world }) => ({
    serverTimeS: world.nowSec(),
    serverTimeMS: world.now() % 1000,
    openActivityIDS: [],
    fcmEnable: false,
  }),
};

/** Every part is always sent; an area that has something to say replaces its own. */
const EMPTY_ROLE: Sent<Messages['Role']> = {
  nodeStatus: {},
  quest: {},
  battle: {},
  enterFurn: {},
  wallet: {},
  buffs: {},
  equips: {},
  dress: {},
  zaijus: {},
  gene: {},
  skills: {},
  pets: {},
  qc: {},
  recharge: {},
  activity: {},
  furnSkins: {},
  campNodeSkins: { unlocks: [1, 2, 101] },
  secondPwds: {},
  league: {},
  tbattle: {},
  mist: {},
  monthCard: {},
  neigua: {},
};

/** A role's level is that of the knowledge that its background stands on. */
function startKnowledge({ backgroundId }: Role) {
  const background = rows('Background').find(({ ID }) => ID === backgroundId);
  return background ? { knowledgeIds: [background.MainKnowledgeID], knowledgeLvs: [1], knowledgeExps: [0] } : {};
}

function brief(role: Role): Sent<Messages['RoleBrief']> {
  return {
    id: role.id,
    name: role.name,
    gender: role.gender,
    nielian: role.nielian,
    backgroundId: role.backgroundId,
    properties: pairs(role.properties),
    addr: role.addr,
    createTime: role.createTime,
    latestLoginTime: role.latestLoginTime,
    selectWeapon: role.selectWeapon,
  };
}
