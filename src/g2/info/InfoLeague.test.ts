import { LEAGUE_ROLE_CHAIRMAN, LEAGUE_ROLE_NORMAL, LEAGUE_ROLE_VICE_CHAIRMAN } from 'g2/define/constants';
import { expect, it } from 'vitest';
import { InfoLeagueDetail } from './InfoLeagueDetail';
import { InfoLeagueMaterials } from './InfoLeagueMaterials';
import { InfoLeagueMember } from './InfoLeagueMember';
import { InfoLeaguePerks } from './InfoLeaguePerks';
import { InfoLeagueShopBuyCounts } from './InfoLeagueShopBuyCounts';
import { InfoRoleBrief } from './InfoRoleBrief';

function league(...ranks: number[]): InfoLeagueDetail {
  const detail = new InfoLeagueDetail();
  detail.members = ranks.map((leagueRole, i) =>
    Object.assign(new InfoLeagueMember(), {
      leagueRole,
      roleInfo: Object.assign(new InfoRoleBrief(), { id: `${i}` }),
    }),
  );
  return detail;
}

it('has one chairman, and leaves the ranks of others alone', () => {
  const detail = league(LEAGUE_ROLE_CHAIRMAN, LEAGUE_ROLE_VICE_CHAIRMAN, LEAGUE_ROLE_VICE_CHAIRMAN);
  const ranks = () => detail.members.map(({ leagueRole }) => leagueRole);
  detail.setChairman('1');
  expect(ranks()).toEqual([LEAGUE_ROLE_NORMAL, LEAGUE_ROLE_CHAIRMAN, LEAGUE_ROLE_VICE_CHAIRMAN]);
  detail.updateMemberLeagueRole('2', LEAGUE_ROLE_NORMAL);
  for (const id of ['0', 'nobody']) detail.removeMember(id);
  expect(ranks()).toEqual([LEAGUE_ROLE_CHAIRMAN, LEAGUE_ROLE_NORMAL]);
});

it('counts what both lists name, and keeps what it knew when one lacks', () => {
  const materials = new InfoLeagueMaterials();
  materials.initFromObj({ materialIds: [1, 2, 3], materialCounts: [5, 6] });
  materials.initFromObj({ materialIds: [3] } as any);
  expect([1, 2, 3].map(id => materials.getCount(id))).toEqual([5, 6, 0]);
  const bought = new InfoLeagueShopBuyCounts();
  bought.initFromObj({ idArray: [7, 8], countArray: [1] });
  expect([7, 8].map(id => bought.getBuyCount(id))).toEqual([1, 0]);
});

it('keeps the last word about each place, in the order of the first', () => {
  const perks = new InfoLeaguePerks();
  perks.initFromObj({ perks: [4, 5, 4].map((nodeID, i) => ({ nodeID, fetched: i === 2 })) });
  expect(perks.list().map(({ nodeID, fetched }) => [nodeID, fetched])).toEqual([
    [4, true],
    [5, false],
  ]);
});
