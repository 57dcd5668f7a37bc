/*
 * Builds, once at import, the looks that players can pick for a face, male ones first, and draws
 * their icons. Each choice pairs a number with an avatar, a set of drawn parts that is laid over
 * the undressed figure. The undressed figures are made first because one skin choice of each
 * gender reuses them, and within a gender the brows and beards come before the hair, which needs
 * their ids.
 */
import { group } from '../draw/svg';
import { beards, stubble } from './beards';
import * as bodies from './body';
import { rags, rope } from './clothes';
import * as faces from './face';
import { behindHead, hair, hairColours, hairStyles, underHat } from './hair';
import type { Box } from './limb';
import { makeUps, marks } from './marks';
import { type Avatar, drawn, type Gender, type Part, type PlaceName, part, partsOf } from './parts';

/** The parts of a face that players choose. Women have make-up in place of beards. */
export const choiceTypes = ['skin', 'hair', 'eyes', 'nose', 'mouth', 'beard', 'mark'] as const;
/**
 * The order of the list counts: a type's index goes into its ids, so a type inserted in the middle
 * renumbers all later ones.
 */
export type ChoiceType = (typeof choiceTypes)[number];

/** One entry in the editor of faces. */
export interface Choice {
  id: number;
  type: ChoiceType;
  gender: Gender;
  /** The first choice of its type has place 1; 0 stands for none. */
  place: number;
  /**
   * Carries the choice's own id, except where avatars are shared: 1 and 2 for the undressed
   * figures, 9 for nothing.
   */
  avatar: Avatar;
}

/**
 * These boxes serve every skin tone of a gender; the arms are given none.
 */
const HEAD: Record<Gender, Box> = { male: [201, 49, 70, 98], female: [201, 51, 70, 98] };
const BODY: Record<Gender, Box> = { male: [147, 113, 206, 550], female: [112, 117, 242, 546] };

/** The parts of the undressed figures, with the number of their skin. Other skins replace them. */
const PLAIN = {
  male: { head: 1, body: 2, leftArm: 8, rightArm: 9, skin: 2 },
  female: { head: 4, body: 5, leftArm: 10, rightArm: 11, skin: 1 },
};
type Piece = 'head' | 'body' | 'leftArm' | 'rightArm';

/**
 * Makes the four pieces of one skin. A piece whose id is the plain one hides nothing; any other
 * hides its plain counterpart, so male body 11010 hides body 2. `tone` counts from 0, names from
 * 1.
 */
function skin(gender: Gender, tone: number, ids: Record<Piece, number>): Part[] {
  const colour = faces.skins[tone];
  const pieces: [Piece, drawing: string, Partial<Part>][] = [
    ['body', bodies.body(gender, colour), { box: BODY[gender] }],
    ['head', faces.onHead(gender, faces.head(gender, colour)), { box: HEAD[gender] }],
    ['leftArm', bodies.onBody(gender, bodies.leftArm(colour)), {}],
    ['rightArm', bodies.onBody(gender, bodies.rightArm(colour)), {}],
  ];
  return pieces.map(([piece, drawing, more]) => {
    const [id, plain] = [ids[piece], PLAIN[gender][piece]];
    const name = `${gender}_${piece}_${tone + 1}`;
    return part(piece, { id, name, drawing, hides: id === plain ? [] : [plain], ...more });
  });
}

/**
 * One object for both genders: the list of all parts drops duplicates by identity, so a second
 * copy would stay in it as another part 7.
 */
const SHADOW = part('shadow', { id: 7, name: 'yinying', drawing: bodies.shadow() });
/** Clothes for the trunk hide the rags, trousers hide the rope. */
export const RAGS: Record<Gender, Part[]> = {
  male: partsOf(12, 'male_rags', rags('male')),
  female: partsOf(14, 'female_rags', rags('female')),
};
export const ROPE: Record<Gender, Part[]> = {
  male: partsOf(13, 'male_rope', rope('male')),
  female: partsOf(15, 'female_rope', rope('female')),
};
/**
 * With PLAIN itself as the ids, each piece is its own plain one and hides nothing.
 */
const undressed = (id: number, gender: Gender): Avatar => ({
  id,
  parts: [SHADOW, ...skin(gender, PLAIN[gender].skin, PLAIN[gender]), ...RAGS[gender], ...ROPE[gender]],
});
export const UNDRESSED: Record<Gender, Avatar> = { male: undressed(1, 'male'), female: undressed(2, 'female') };

/**
 * Shared by the empty beard and mark choices of both genders.
 */
const NOTHING: Avatar = { id: 9, parts: [part('beard', { id: 81, name: 'kong', box: [0, 0, 2, 2], drawing: '' })] };

function choicesFor(gender: Gender): Choice[] {
  const on = (drawing: string) => faces.onHead(gender, drawing);
  // Leaves `map` only the drawing to pass; `faces.onSkin` used directly would receive the index as
  // its gender.
  const onSkin = (drawing: string) => faces.onSkin(drawing, gender);

  const choice = (type: ChoiceType, place: number, make: (id: number, name: string) => Avatar): Choice => {
    // Female nose 3 becomes 4 * 1000 + 200 + 3 = 4203. Places must stay below 100, or male ids run
    // into the female ones.
    const id = (choiceTypes.indexOf(type) + 1) * 1000 + (gender === 'male' ? 100 : 200) + place;
    return { id, type, gender, place, avatar: make(id, `${gender}_${type}_${place}`) };
  };
  const nothing = (type: 'beard' | 'mark') => choice(type, 0, () => NOTHING);
  // Places start at 1 because 0 means none. Part ids are ten times the choice's id, which leaves
  // each choice ten numbers.
  const simple = (type: 'nose' | 'mouth' | 'beard' | 'mark', drawings: string[], place: PlaceName = type) =>
    drawings.map((drawing, i) =>
      choice(type, i + 1, (id, name) => ({ id, parts: [part(place, { id: id * 10, name, drawing: on(drawing) })] })),
    );

  const skins = faces.skins.map((_, tone) =>
    choice('skin', tone + 1, id => {
      // This tone is the undressed figure already, so male skin 3 has avatar 1, not 1103.
      if (tone === PLAIN[gender].skin) return UNDRESSED[gender];
      const ids = { body: id * 10, head: id * 10 + 1, leftArm: id * 10 + 2, rightArm: id * 10 + 3 };
      return { id, parts: skin(gender, tone, ids) };
    }),
  );

  /** Hair, brows and beards have a picture in each colour of hair. */
  const grown = (place: PlaceName, id: number, name: string, draw: (colour: string) => string) =>
    hairColours.map((colour, i) =>
      part(place, { id: id + i, name: `${name}_${i + 1}`, drawing: on(draw(colour)), hairColour: i }),
    );
  // One drawing of the eyes goes with a set of brows, one for each hair colour. Brows count from
  // `id * 10 + 1`, so a tenth colour would take the first number of the next choice.
  const eyes = faces.looks[gender].map((look, i) =>
    choice('eyes', i + 1, (id, name) => ({
      id,
      parts: [
        ...partsOf(id * 10, name, { eyes: on(faces.eyes(gender, look)) }),
        ...grown('brows', id * 10 + 1, `${name}_brows`, colour => faces.brows(look, colour)),
      ],
    })),
  );
  // Stubble has a fixed colour and therefore no `hairColour`. It takes place 1, so the grown
  // beards start at 2.
  const shaved = choice('beard', 1, (id, name) => ({ id, parts: partsOf(id * 10, name, { beard: on(stubble()) }) }));
  const bearded = beards.map((draw, i) =>
    choice('beard', i + 2, (id, name) => ({ id, parts: grown('beard', id * 10, name, draw) })),
  );
  // Make-up keeps the type `beard`, and with it the ids of that type, but its parts go to the
  // place `makeUp`.
  const cheeks = gender === 'male' ? [shaved, ...bearded] : simple('beard', makeUps.map(onSkin), 'makeUp');

  const growing = [...eyes, ...cheeks].flatMap(({ avatar }) => avatar.parts);
  const hairs = hairStyles[gender].flatMap((style, s) =>
    hairColours.map((colour, c) => {
      // Ids of the brows and beards in every other hair colour. A part without a colour, such as
      // stubble, falls back to `c` and so never gets on the list.
      const others = growing.filter(({ hairColour = c }) => hairColour !== c).map(({ id }) => id);
      const drawings = {
        hair: on(hair(style, colour)),
        underHat: on(underHat(style, colour)),
        behindHead: on(behindHead(style, colour)),
      };
      // Colours run fastest: place 2 is the first style in the second colour. Adding a hair colour
      // therefore shifts the places and ids of all later styles.
      return choice('hair', s * hairColours.length + c + 1, (id, name) => ({
        id,
        parts: partsOf(id * 10, name, drawings, others),
      }));
    }),
  );

  return [
    ...skins,
    ...hairs,
    ...eyes,
    ...simple('nose', faces.noses),
    ...simple('mouth', faces.mouths[gender]),
    nothing('beard'),
    ...cheeks,
    nothing('mark'),
    ...simple('mark', marks.map(onSkin)),
  ];
}

export const choices: Choice[] = [...choicesFor('male'), ...choicesFor('female')];

/** The face that a new role starts with: places of its choices. */
const FIRST_FACE: Record<ChoiceType, Record<Gender, number>> = {
  skin: { male: 3, female: 2 },
  hair: { male: 2, female: 3 },
  eyes: { male: 1, female: 1 },
  nose: { male: 1, female: 3 },
  mouth: { male: 2, female: 1 },
  beard: { male: 0, female: 0 },
  mark: { male: 0, female: 0 },
};
/**
 * The places above must exist, since a missing one gives undefined despite the `!`. Place 0 is
 * found because the empty choices are in the list too.
 */
export const firstChoice = (type: ChoiceType, gender: Gender): Choice =>
  choices.find(other => other.type === type && other.gender === gender && other.place === FIRST_FACE[type][gender])!;

/** The part of the head that an icon shows: left, top, width. */
const CLOSE_UP: Record<ChoiceType | 'makeUp', [x: number, y: number, width: number]> = {
  skin: [190, 34, 96],
  hair: [174, 26, 118],
  eyes: [213, 72, 56],
  nose: [226, 82, 46],
  mouth: [224, 98, 46],
  beard: [196, 82, 86],
  makeUp: [211, 70, 60],
  mark: [209, 74, 62],
};

/** A drawing of the first face with this choice in place of its own, so that players see how it will look. */
export function choiceDrawing({ type, gender, avatar }: Choice, size: number): string {
  // Leaving out the first face's choice of this type keeps two noses, for example, from being
  // drawn together.
  const others = choiceTypes.filter(other => other !== type).map(other => firstChoice(other, gender).avatar);
  const [x, y, width] = CLOSE_UP[type === 'beard' && gender === 'female' ? 'makeUp' : type];
  const face = drawn([UNDRESSED[gender], ...others, avatar], ({ face }) => !!face);
  // The translation applies first, then the scale. For eyes at size 112 the scale is 112 / 56 = 2,
  // so x 213 lands on 0 and 269 on 112.
  return group(`scale(${size / width}) translate(${-x},${-y})`, face);
}
/**
 * All choices with place 0 share one icon file, whatever their type or gender.
 */
export const iconPath = ({ id, place }: Choice): string => `nielian_icon/${place ? id : 'kong'}.png`;
