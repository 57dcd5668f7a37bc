// The way into the game: login, roles, entry.
import { randomInt } from 'node:crypto';
import { GENDER_MALE, ROLE_BATTLE_STATUS_IDEL } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { brief, describe } from '../brief';
import type { Sent, Session } from '../gateway';
import { ownerOf, rolesOf } from '../owners';
import { makeRole, Role } from '../role';
import { need, stateOf, type World } from '../world';
import { checkLogin, isRemembered } from './account';
import { lead } from './guide';
import { joinLeague } from './leagues';
import { needTimeToPlay } from './playTime';
import { noteRuntime } from './recharge';

export function isNameTaken(world: World, name: string): boolean {
  return [...world.roles].some(role => role.name === name);
}

/** The login of a connection: only its roles may be used. */
const loginOf = stateOf((_session: Session) => ({ accountID: '', gameID: '' }));
function rolesOfLogin(session: Session): Role[] {
  const { accountID, gameID } = loginOf(session);
  return rolesOf(session.world, accountID).filter(role => ownerOf(role).gameID === gameID);
}

/** A player from before this server's start gets a role again, to go on playing. */
function restore(world: World): Role {
  const role = makeRole(world, `旅人${randomInt(1000, 10_000)}`, GENDER_MALE);
  joinLeague(role);
  return role;
}

export const session: Area = {
  requests: {
    NET_RPC_LOGIN(session, { accountInfo, loginToken, gameID }) {
      const accountID = accountInfo?.id ?? '';
      checkLogin(session.world, { accountID, loginToken });
      const owner = Object.assign(loginOf(session), { accountID, gameID });
      if (!rolesOfLogin(session).length && isRemembered(session.world, owner.accountID)) {
        Object.assign(ownerOf(restore(session.world)), owner);
      }
      const roles = rolesOfLogin(session);
      return { roles: roles.map(brief), roleLockReasons: roles.map(() => 0) };
    },

    CREATE_ROLE_REQ(session, { name, gender, nielian, backgroundId }) {
      need(!isNameTaken(session.world, name), 'ERR_ROLE_NAME_USED');
      const role = new Role(session.world, name, gender, nielian, backgroundId);
      if (session.world.leadsNewRoles) lead(role);
      Object.assign(ownerOf(role), loginOf(session));
      return { id: role.id };
    },

    NET_RPC_ENTER_GAME(session, { id, deviceInfo }) {
      const role = rolesOfLogin(session).find(each => each.id === id);
      need(role);
      needTimeToPlay(role);
      // Ends other sessions of the role: two at once would undo each other's changes.
      for (const other of session.world.players) {
        if (other !== session && other.role === role) other.end('您的账号已在别处登录。');
      }
      const { areas } = session.world;
      for (const area of areas) area.settle?.(role); // before the session has a player to tell
      session.role = role;
      role.latestLoginTime = session.world.nowSec();
      noteRuntime(role, deviceInfo?.runtime);
      const roleInfo = Object.assign({}, EMPTY_ROLE, ...areas.map(area => area.roleInfo?.(role)));
      return { gameData: Object.assign({ roleInfo }, ...areas.map(area => area.gameData?.(role))) };
    },

    NET_RPC_HEARTBEAT: () => undefined,
  },

  roleInfo: describe,

  gameData: ({ world }) => ({
    serverTimeS: world.nowSec(),
    serverTimeMS: world.now() % 1000,
  }),
};

/** Every part is always sent. Areas replace their own. */
const EMPTY_ROLE: Sent<Messages['Role']> = {
  nodeStatus: {},
  quest: {},
  battle: { battleStatus: ROLE_BATTLE_STATUS_IDEL },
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
  campNodeSkins: {},
  secondPwds: {},
  league: {},
  tbattle: {},
  mist: {},
  monthCard: {},
  neigua: {},
};
