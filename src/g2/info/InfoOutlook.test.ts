/*
 * Checks how `InfoOutlook` turns table rows, pictures and avatar messages into what is drawn, and
 * what is left when the input is unknown or refused. The Outlook rows are set up anew before each
 * test, and most cases go through `from`, which loads one message into a new outlook.
 */
import { Dictionary } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { InfoOutlook, type OutlookObj } from './InfoOutlook';

const { OUTLOOK_TYPE_UNKNOWN, OUTLOOK_TYPE_CONFIG, OUTLOOK_TYPE_PIC, OUTLOOK_TYPE_AVATAR } = Const;

beforeEach(() => {
  // Row 3 has a type that is neither picture nor avatar, and there is no row 4: these are the two
  // ways in which a lookup can fail.
  const Outlook = [
    { ID: 1, Type: OUTLOOK_TYPE_PIC, Pic: 'monster/1.png' },
    { ID: 2, Type: OUTLOOK_TYPE_AVATAR, Avatars: [5], Gender: 1, Nielian: [1, 11, 2, 21, 1, 12], WeaponSlot: 10 },
    { ID: 3, Type: 9 },
  ];
  useTables({ Outlook }, G2DataMgr.inst());
});

const from = (obj: OutlookObj | null) => {
  const outlook = new InfoOutlook();
  outlook.initFromObj(obj);
  return outlook;
};

it('expands a row of the table, and draws nothing when it can not', () => {
  const picture = from({ T: OUTLOOK_TYPE_CONFIG, C: 1 });
  expect(picture).toMatchObject({ originType: OUTLOOK_TYPE_CONFIG, actualType: OUTLOOK_TYPE_PIC, configID: 1 });
  expect(picture.getPic()).toBe('monster/1.png');
  expect([picture.getAvatars(), picture.getEquips(), picture.getNielian().keys]).toEqual([[], [], []]);

  const doll = from({ T: OUTLOOK_TYPE_CONFIG, C: 2 });
  expect(doll).toMatchObject({ originType: OUTLOOK_TYPE_CONFIG, actualType: OUTLOOK_TYPE_AVATAR, configID: 2 });
  expect([doll.getAvatars(), doll.getGender(), doll.getWeaponSlot()]).toEqual([[5], 1, 10]);
  // The face list is read as pairs 1-11, 2-21, 1-12. Part 1 comes twice and the later piece wins,
  // which leaves 12 and 21.
  expect(doll.getNielian().values).toEqual([12, 21]);

  // The id is stored before the lookup, so it can still be read although nothing is drawn.
  for (const id of [3, 4]) {
    expect(from({ T: OUTLOOK_TYPE_CONFIG, C: id })).toMatchObject({ actualType: OUTLOOK_TYPE_UNKNOWN, configID: id });
  }
  expect([from(null).actualType, from({ T: 9 }).actualType]).toEqual([OUTLOOK_TYPE_UNKNOWN, OUTLOOK_TYPE_UNKNOWN]);
});

it('shows no pictures but those of the client', () => {
  const pictures = [
    'monster/1.png',
    'http://a.b/1.png',
    '//a.b/1.png',
    '/1.png',
    '../1.png',
    'a/%2e%2e/1.png',
    'data:,',
  ];
  // A refused path becomes an empty string. The colon, the percent sign, a leading slash or dot
  // and a double dot each rule a path out.
  expect(pictures.map(P => from({ T: OUTLOOK_TYPE_PIC, P }).getPic())).toEqual([pictures[0], '', '', '', '', '', '']);
});

it.each<[string, OutlookObj]>([
  ['lists', { N: [3, 31], DS: [5, -2] }],
  ['objects', { N: { 3: 31 }, DS: { 5: -2 } }],
  ['a list and an object', { N: [3, 31], DS: { 5: -2 } }],
  ['an object and a list', { N: { 3: 31 }, DS: [5, -2] }],
])('reads face and dress from %s', (_, face) => {
  const outlook = from({ T: OUTLOOK_TYPE_AVATAR, ...face });
  expect(outlook.getNielian().get(3)).toBe(31);
  // Slot 5 holds -2, which must come back as `SLOT_DISPLAY_HIDE`; slot 1 has no entry and falls
  // back to `SLOT_DISPLAY_EQUIP`.
  expect([outlook.getDressID(5), outlook.getDressID(1)]).toEqual([Const.SLOT_DISPLAY_HIDE, Const.SLOT_DISPLAY_EQUIP]);
});

it('lets a screen try things on without changing what the role wears', () => {
  const worn = new Dictionary<number, number>();
  worn.set(1, 10001);
  const outlook = new InfoOutlook();
  outlook.initAsAvatarOutlook(null, 1, null, null, null, worn);
  outlook.setDressID(1, 10002);
  outlook.setDressID(2, 20001);
  expect([outlook.getDressID(1), outlook.getDressID(2)]).toEqual([10002, 20001]);
  // Slot 1 was replaced and slot 2 added in the outlook, yet the dictionary passed in still has
  // its single pair, because the outlook works on a clone.
  expect([worn.keys, worn.values]).toEqual([[1], [10001]]);
});
