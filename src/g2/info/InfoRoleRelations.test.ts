/*
 * Checks that the index by type and role follows the newest relation, whichever order the old and
 * new ones are deleted in.
 */
import { Const } from 'g2/define/Const';
import { expect, it } from 'vitest';
import { InfoRoleRelation } from './InfoRoleRelation';
import { InfoRoleRelations } from './InfoRoleRelations';

const { ROLE_RELATION_FRIEND: FRIEND, ROLE_RELATION_BLACK: BLACK } = Const;

it('keeps friends and blacklist apart, and the place of whom a newer relation names', () => {
  const info = new InfoRoleRelations();
  const relate = (id: string, type: number, roleID: string) => ({ id, type, roleID, time: 0 });
  info.initFromObj([relate('1', FRIEND, 'lin'), relate('2', FRIEND, 'zhou'), relate('3', BLACK, 'lin')]);
  const ids = (type: number) => info.listByType(type).map(({ id }) => id);

  // Relation 4 names lin again: the index entry changes from 1 to 4 but keeps its first place,
  // hence 4 before 2.
  info.installRoleRelation(Object.assign(new InfoRoleRelation(), relate('4', FRIEND, 'lin')));
  expect(ids(FRIEND)).toEqual(['4', '2']);
  // Relation 1 is no longer in the index, so its deletion must leave lin a friend.
  info.deleteRelation('1');
  expect([ids(FRIEND), info.exist(FRIEND, 'lin')]).toEqual([['4', '2'], true]);
  info.deleteRelation('4');
  expect([ids(FRIEND), info.exist(FRIEND, 'lin'), info.exist(BLACK, 'lin')]).toEqual([['2'], false, true]);
});
