// The tables of figures: what the pictures of `art/figures` are, where they go and what faces are made of.

import type { Cells } from '../../src/g2/data/rows';
import { GENDER_FEMAIL, GENDER_MALE } from '../../src/g2/define/constants';
import { avatars, parts } from './avatars';
import { choices, choiceTypes } from './choices';

type Tables = Pick<Cells, 'AvatarPart' | 'Avatar' | 'NielianType' | 'Nielian'>;

/** The face that a new role starts with: the place of its choice among those of a type, for men and women. */
const FIRST_FACE: Record<keyof typeof choiceTypes, [male: number, female: number]> = {
  skin: [0, 2],
  hair: [0, 1],
  eyes: [0, 0],
  nose: [0, 2],
  mouth: [0, 0],
  beard: [0, 0],
  mark: [0, 0],
};

const EMPTY = 'kong';

export function avatarTables(): { [T in keyof Tables]: Tables[T][] } {
  const choice = (type: number, gender: string, place: number) =>
    choices.filter(other => other.type === type && other.gender === gender)[place]?.id ?? 0;
  return {
    AvatarPart: parts.map(({ id, name, layer, box: [X, Y], face, hides }) => ({
      ID: id,
      Name: name,
      Pic: `avatar/${name}.png`,
      Zorder: layer,
      X,
      Y,
      Tags: face ? ['FACE'] : [],
      ConflictAvatars: hides,
    })),
    Avatar: avatars.map(({ id, parts }) => ({ ID: id, AvatarParts: parts.map(part => part.id) })),
    NielianType: Object.entries(choiceTypes).map(([name, type]) => {
      const [male, female] = FIRST_FACE[name as keyof typeof choiceTypes];
      return {
        ID: type,
        Name: `@D_NIELIANTYPE_NAME_${type}`,
        MaleDefault: choice(type, 'male', male),
        FemaleDefault: choice(type, 'female', female),
      };
    }),
    Nielian: choices.map(({ id, type, gender, avatar, icon }) => ({
      ID: id,
      Type: type,
      Gender: gender === 'male' ? GENDER_MALE : GENDER_FEMAIL,
      Icon: `nielian_icon/${icon ? id : EMPTY}.png`,
      Avatar: avatar.id,
    })),
  };
}
