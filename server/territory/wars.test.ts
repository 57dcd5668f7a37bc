import {
  GENDER_MALE,
  TBATTLE_STATUS_FIGHTING,
  TBATTLE_STATUS_NONE,
  TBATTLE_STATUS_PREPARE,
  TBATTLE_TEAM_STATUS_WD_IDEL,
} from 'g2/define/constants';
import { expect, it } from 'vitest';
import { AREAS } from '../areas';
import { joinLeague, leaguesIn, membersOf, STRANGERS_LEAGUE } from '../areas/leagues';
import { formTeam, teamOf } from '../areas/teams';
import { ownerOf } from '../owners';
import { addressOfNode, Role } from '../role';
import { World } from '../world';
import { found } from './squads';
import { isInField } from './stronghold';
import { passTimeAtWar, reportsSince, type War, warsIn } from './wars';

/** Returns the number of squads outside at each second of a phase. */
function goThrough(war: War, phase: number): number[] {
  const outside = [];
  while (war.phase === phase) {
    outside.push(war.squads.filter(isInField).length);
    war.world.clockOffset++;
    passTimeAtWar(war);
  }
  return outside;
}

it('is fought inside and outside the stronghold, and each war has a log of its own', () => {
  const [war] = warsIn(new World(AREAS));
  let read = 0;
  for (let count = 1; count <= 2; count++) {
    while (war.phase !== TBATTLE_STATUS_FIGHTING) goThrough(war, war.phase);
    war.world.clockOffset++;
    passTimeAtWar(war);
    expect(war.log).toEqual([]);
    while (war.log.length < 3) {
      war.world.clockOffset++;
      passTimeAtWar(war);
    }
    const news = reportsSince(war, read);
    expect(news.logs).toEqual(war.log.map(({ line }) => line));
    read = news.versionCode;
    const squads = war.squads.length;
    const outside = goThrough(war, TBATTLE_STATUS_FIGHTING).slice(60);
    expect(outside.filter(Boolean).length).toBeGreaterThan(outside.length / 4);
    expect(Math.min(...outside)).toBeLessThan(squads / 2);
    expect(war.phase).toBe(TBATTLE_STATUS_NONE);
  }
});

it('is fought by those leagues alone that send somebody', () => {
  const world = new World(AREAS);
  const [war] = warsIn(world);
  const home = leaguesIn(world).get(STRANGERS_LEAGUE)!;
  formTeam(membersOf(home, world)); // members of a team don't form squads by themselves
  const declared = [TBATTLE_STATUS_PREPARE, TBATTLE_STATUS_FIGHTING].map(phase => {
    while (war.phase !== phase) goThrough(war, war.phase);
    return war.enrolled.has(home);
  });
  expect(declared).toEqual([true, false]);
  expect(new Set(war.squads.map(({ league }) => league))).toEqual(war.enrolled);
});

it('lets a squad wait for its leader, whose player is away for a moment', () => {
  const world = new World(AREAS);
  const [war] = warsIn(world);
  while (war.phase !== TBATTLE_STATUS_PREPARE) goThrough(war, war.phase);
  const leader = new Role(world, '林远', GENDER_MALE, [], 1);
  ownerOf(leader).accountID = '1';
  leader.addr = addressOfNode(war.nodeID);
  joinLeague(leader);
  const squad = found(war, leader);
  goThrough(war, TBATTLE_STATUS_PREPARE);
  for (let second = 0; second < 60; second++) {
    world.clockOffset++;
    passTimeAtWar(war);
  }
  expect([squad.status, teamOf(leader)?.leader]).toEqual([TBATTLE_TEAM_STATUS_WD_IDEL, leader]);
});
