import { type Dictionary, type Image, type Sprite, stage, textures } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Set } from 'g/common/Set';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { useTables } from 'g2/testing/tables';
import { beforeEach, describe, expect, it } from 'vitest';
import { AvatarView } from './AvatarView';
import { OutlookView } from './OutlookView';
import { RoleFaceView1 } from './RoleFaceView1';

const { GENDER_UNKNOWN, GENDER_MALE, GENDER_FEMAIL, EQUIP_SLOT_COAT, EQUIP_SLOT_HELMET } = Const;
const { EQUIP_SLOT_MAIN_WEAPON, EQUIP_SLOT_SUB_WEAPON, OUTLOOK_TYPE_PIC, OUTLOOK_TYPE_AVATAR } = Const;

const wear = (ID: number, Slot: number) => ({ ID, Slot, MaleAvatar: ID * 10 + 1, FemaleAvatar: ID * 10 + 2 });
const part = (ID: number, ConflictAvatars: number[] = [], Tags: string[] = []) => ({
  ID,
  Pic: `avatar/${ID}.png`,
  Zorder: 1000 - ID,
  X: ID,
  Y: 0,
  Tags,
  ConflictAvatars,
});

beforeEach(() => {
  const dimentions = { AvatarDimentionBattle: [0.4, 0.8, 0.3], AvatarDimentionBust: [0.4, 0.2] };
  useTables(
    {
      Game: [{ AvatarMale: [1], AvatarFemale: [2], ...dimentions }],
      Nielian: [{ ID: 31, Avatar: 3 }],
      ItemEquip: [
        wear(101, EQUIP_SLOT_HELMET),
        wear(102, EQUIP_SLOT_HELMET),
        wear(105, EQUIP_SLOT_COAT),
        wear(110, EQUIP_SLOT_MAIN_WEAPON),
        wear(111, EQUIP_SLOT_SUB_WEAPON),
      ],
      Dress: [wear(501, EQUIP_SLOT_COAT)],
      SpecialWeapon: [{ ID: 900, MaleAvatar: 9001, FemaleAvatar: 9002 }],
      Avatar: [
        { ID: 1, AvatarParts: [11, 12, 13] },
        { ID: 2, AvatarParts: [14, 12, 99] },
        { ID: 3, AvatarParts: [15, 16] },
        { ID: 4, AvatarParts: [17] },
      ],
      AvatarPart: [
        part(11),
        part(12, [], ['FACE']),
        part(13, [15]),
        part(14, [], ['HAND']),
        part(15, [16]),
        part(16, [], ['FACE']),
        part(17, [12, 11], ['FACE']),
      ],
      Outlook: [
        { ID: 1, Type: OUTLOOK_TYPE_PIC, DimentionBust: [0.5, 0.2, 1.5] },
        { ID: 2, Type: OUTLOOK_TYPE_AVATAR, DimentionBust: [0.5, 0.3] },
        { ID: 3, Type: OUTLOOK_TYPE_AVATAR, DimentionBust: [0.5] },
      ],
    },
    G2DataMgr.inst(),
  );
});

interface Figure {
  avatars?: number[];
  gender?: number;
  face?: number[];
  equips?: number[];
  weaponSlot?: number;
  dress?: number[];
  specialWeapon?: number;
}
const pairs = (list: number[] = []): Dictionary<number, number> => Base.convertArray2Dictionary(list);
const doll = ({ avatars = [], gender = GENDER_UNKNOWN, ...figure }: Figure = {}) => {
  const outlook = new InfoOutlook();
  const { face, equips = [], weaponSlot = 0, dress, specialWeapon } = figure;
  outlook.initAsAvatarOutlook(avatars, gender, pairs(face), equips, weaponSlot, pairs(dress), specialWeapon);
  return outlook;
};
const config = (id: number) => InfoOutlook.ofConfig(id);

describe('what a figure has on', () => {
  const all = { equips: [110, 105, 101, 102, 111, 404], weaponSlot: EQUIP_SLOT_SUB_WEAPON, specialWeapon: 900 };
  it.each<[string, Figure, number[]]>([
    [
      'in its order',
      { ...all, avatars: [7, 1], gender: GENDER_MALE, face: [3, 31, 4, 404] },
      [7, 1, 3, 1021, 1051, 1111, 9001],
    ],
    ['as a woman', { ...all, gender: GENDER_FEMAIL }, [2, 1022, 1052, 1112, 9002]],
    ['without a body', { equips: [105] }, [1052]],
    ['hidden', { equips: [105, 101], dress: [EQUIP_SLOT_COAT, Const.SLOT_DISPLAY_HIDE] }, [1012]],
    ['dressed up', { equips: [105, 101], dress: [EQUIP_SLOT_COAT, 501] }, [1012, 5012]],
    ['dressed in nothing known', { equips: [105], dress: [EQUIP_SLOT_COAT, 404] }, []],
    ['unarmed', { equips: [110, 111] }, []],
  ])('%s', (_, figure, expected) => {
    expect(Common.getAvatarIdsFromOutlook(doll(figure)).array()).toEqual(expected);
  });
});

const shown = (view: Sprite) => view.children.map(child => Number((child as Image).skin.match(/\d+/)![0]));

describe('parts of a doll', () => {
  it.each<[string, string[][], number[], number[]]>([
    ['hides what any of them excludes, even the excluded ones', [], [1, 3], [11, 12, 13]],
    ['shows a part once, skips what is missing', [], [2, 1, 404], [14, 12, 11, 13]],
    ['counts what is not there as no conflict', [], [4], [17]],
    ['shows only heads, and nothing off a head hides one', [['FACE']], [1, 3], [12, 16]],
    ['adds tags to tags', [['FACE'], ['HAND']], [2, 3], [14, 12, 16]],
    ['shows nothing of nothing', [], [], []],
  ])('%s', (_, tags, avatars, expected) => {
    const view = new AvatarView();
    for (const some of tags) view.setTags(some);
    view.setAvatars(Set.valueOfArray([4]));
    view.setAvatars(Set.valueOfArray(avatars));
    expect(shown(view)).toEqual(expected);
  });

  it('stand where their rows say', () => {
    const view = new AvatarView();
    view.setAvatars(Set.valueOfArray([4]));
    expect(view.children[0]).toMatchObject({ x: 17, y: 0, zOrder: 983 });
  });
});

describe('the place of a figure', () => {
  const picture = new InfoOutlook();
  picture.initAsPicOutlook('a.png');
  it.each<[string, () => InfoOutlook, string | null, number[] | null]>([
    ['a row of its own', () => config(1), 'Bust', [0.5, 0.2, 1.5]],
    ['a row without scale', () => config(2), 'Bust', [0.5, 0.3, 1]],
    ['a picture without a cell', () => config(1), 'Battle', [0.5, 0.5, 1]],
    ['a doll with half a cell', () => config(3), 'Bust', [0.4, 0.2, 1]],
    ['a doll without usage', () => doll(), null, [0.4, 0.8, 0.3]],
    ['a doll of an unknown usage', () => doll(), 'Face', null],
    ['a picture', () => picture, 'Bust', [0.5, 0.5, 1]],
  ])('for %s', (_, make, usage, expected) => {
    const dimention = OutlookView.decideDimention(make(), usage);
    expect(dimention && Object.values(dimention)).toEqual(expected);
  });

  it('follows the size of a picture that comes late, and a doll never takes it', async () => {
    textures.addAtlas({ pictures: [{ path: 'a.png', width: 60, height: 40, bands: [''] }] });
    const view = new OutlookView(null, () => ({ ax: 0.5, ay: 1, scale: 2 }));
    view.setUserData(doll({ gender: GENDER_MALE }), Set.valueOfArray([1, 4]));
    expect([view.width, view.height, view.pivotX, view.pivotY, view.scaleX]).toEqual([520, 780, 260, 780, 2]);
    expect(shown(view.children[1])).toEqual([13, 17]);

    view.setUserData(picture);
    expect([view.width, view.height, view.pivotX, view.pivotY]).toEqual([60, 40, 30, 40]);
    expect([view.children[0].visible, view.children[1].visible, view.children[1].children]).toEqual([true, false, []]);

    view.setUserData(doll());
    view.children[0].event('loaded');
    expect([view.width, view.height]).toEqual([520, 780]);
    view.setUserData(null);
    expect(view.children.map(child => child.visible)).toEqual([false, false]);
  });

  it('keeps its old pictures until the new ones come for another face, but not for another person', () => {
    const view = new OutlookView();
    view.setUserData(doll({ gender: GENDER_MALE }));
    const before = view.children[1];
    view.restyle(doll({ gender: GENDER_MALE, face: [1, 31] }));
    expect(view.children[1]).toBe(before);
    view.setUserData(doll({ gender: GENDER_FEMAIL }));
    expect(before.destroyed).toBe(true);
  });

  it('puts the face into the middle of its frame', () => {
    const view = stage.addChild(new RoleFaceView1(['FACE']));
    view.setOutlook(doll({ gender: GENDER_MALE }));
    const face = view.m_avatarLayer.children[0];
    expect(view.toLocal(face.toStage({ x: 236, y: 96 }))).toEqual({ x: 59, y: 59 });
    expect(shown(face)).toEqual([12]);
    view.destroy();
  });
});
