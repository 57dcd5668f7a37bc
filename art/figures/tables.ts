// The tables of figures: what the pictures of `art/figures` are, where they go and what faces are made of.

import type { Cells } from '../../src/g2/data/rows';
import { GENDER_FEMAIL, GENDER_MALE } from '../../src/g2/define/constants';
import { avatars, parts } from './avatars';
import { choices, choiceTypes, firstChoice, iconPath } from './choices';

/**
 * The result type of `avatarTables` maps over these names, so a table left out there does not
 * compile.
 */
type Tables = Pick<Cells, 'AvatarPart' | 'Avatar' | 'NielianType' | 'Nielian'>;

/**
 * Rows refer to each other by id: a choice to its avatar, an avatar to its parts. Types have no id
 * of their own and get their position in `choiceTypes` plus 1, in both tables that use it; a new
 * order there renumbers them. Of a part's box only the corner is stored, as the picture itself has
 * the size.
 */
export function avatarTables(): { [T in keyof Tables]: Tables[T][] } {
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
    NielianType: choiceTypes.map((name, i) => ({
      ID: i + 1,
      Name: `@D_NIELIANTYPE_NAME_${i + 1}`,
      MaleDefault: firstChoice(name, 'male').id,
      FemaleDefault: firstChoice(name, 'female').id,
    })),
    Nielian: choices.map(choice => ({
      ID: choice.id,
      Type: choiceTypes.indexOf(choice.type) + 1,
      Gender: choice.gender === 'male' ? GENDER_MALE : GENDER_FEMAIL,
      Icon: iconPath(choice),
      Avatar: choice.avatar.id,
    })),
  };
}
