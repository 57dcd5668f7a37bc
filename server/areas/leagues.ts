// Leagues are still to come. Players of old are in one already, so that they can share their rooms with it.
import { LEAGUE_ROLE_NORMAL } from 'g2/define/constants';
import type { Area } from '../area';
import type { Role } from '../role';
import { stateOf } from '../world';

export const membershipOf = stateOf((_role: Role) => ({ leagueID: '', leagueName: '', leagueRole: 0 }));

export function joinLeague(role: Role): void {
  Object.assign(membershipOf(role), { leagueID: 'yexing', leagueName: '夜行人', leagueRole: LEAGUE_ROLE_NORMAL });
}

export const leagues: Area = {
  roleInfo: role => ({ league: membershipOf(role) }),
};
