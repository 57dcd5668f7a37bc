import { group } from '../draw/svg';
import type { Gender } from './body';
import * as bodies from './body';
import * as faces from './face';
import { behindHead, type HairStyle, hair, hairColours, hairStyles, underHat } from './hair';
import type { Box } from './limb';
import { ARMS, type Avatar, layer, type Part, part } from './parts';

/** A choice in the editor of faces; its picture is "nielian_icon/<id>.png", or "kong.png" for nothing. */
export interface Choice {
  id: number;
  type: number;
  gender: Gender;
  avatar: Avatar;
  /** Drawn on the head; empty for nothing. */
  icon: string;
}

/** Women have make-up in place of beards. */
export const choiceTypes = { skin: 1, hair: 2, eyes: 3, nose: 4, mouth: 5, beard: 6, mark: 7 };

const HEAD: Record<Gender, Box> = { male: [201, 49, 70, 97], female: [201, 51, 70, 97] };
const BODY: Record<Gender, Box> = { male: [147, 113, 200, 548], female: [112, 117, 235, 544] };
const FACE: Box = [196, 44, 82, 140];
const HAIR: Box = [164, 6, 134, 214];

/** The parts of the undressed figures, with the number of their skin. Other skins replace them. */
const PLAIN = {
  male: { head: 1, body: 2, left: 8, right: 9, skin: 0 },
  female: { head: 4, body: 5, left: 10, right: 11, skin: 2 },
};
type Piece = 'head' | 'body' | 'left' | 'right';

function skin(gender: Gender, tone: number, ids: Record<Piece, number>): Part[] {
  const colour = bodies.skins[tone];
  const pieces: [Piece, layer: number, Box, drawing: string][] = [
    ['body', layer.body, BODY[gender], bodies.body(gender, colour)],
    ['head', layer.head, HEAD[gender], faces.onHead(gender, faces.head(gender, colour))],
    ['left', layer.leftArm, ARMS.left, bodies.onBody(gender, bodies.leftArm(colour))],
    ['right', layer.rightArm, ARMS.right, bodies.onBody(gender, bodies.rightArm(colour))],
  ];
  return pieces.map(([piece, layer, box, drawing]) => {
    const [id, plain] = [ids[piece], PLAIN[gender][piece]];
    const name = `${gender}_${piece}_${tone + 1}`;
    return part({ id, name, layer, box, drawing, face: piece === 'head', hides: id === plain ? [] : [plain] });
  });
}

const SHADOW = part({ id: 7, name: 'yinying', layer: layer.shadow, box: [39, 616, 400, 72], drawing: bodies.shadow() });
const undressed = (id: number, gender: Gender): Avatar => ({
  id,
  parts: [SHADOW, ...skin(gender, PLAIN[gender].skin, PLAIN[gender])],
});
const UNDRESSED: Record<Gender, Avatar> = { male: undressed(1, 'male'), female: undressed(2, 'female') };

const NOTHING: Avatar = {
  id: 9,
  parts: [part({ id: 81, name: 'kong', layer: layer.beard, box: [0, 0, 1, 1], drawing: '', face: true })],
};

function choicesFor(gender: Gender): Choice[] {
  const { skin: plainSkin } = PLAIN[gender];
  const on = (drawing: string) => faces.onHead(gender, drawing);
  const plainHead = faces.head(gender, bodies.skins[plainSkin]);
  const features = { eyes: faces.eyes[gender][0], nose: faces.noses[0], mouth: faces.mouths[gender][0] };
  /** A whole face, so that a choice is seen as it will look. */
  const faceWith = (feature: object, head = plainHead) => head + Object.values({ ...features, ...feature }).join('');

  /** The first one of a type has place 1; 0 is nothing. */
  const choice = (type: keyof typeof choiceTypes, place: number, icon: string, avatar: (id: number) => Avatar) => {
    const id = choiceTypes[type] * 1000 + (gender === 'male' ? 100 : 200) + place;
    return { id, type: choiceTypes[type], gender, avatar: avatar(id), icon };
  };

  const skins = bodies.skins.map((colour, tone) =>
    choice('skin', tone + 1, faceWith({}, faces.head(gender, colour)), id => {
      if (tone === plainSkin) return UNDRESSED[gender];
      const ids = { body: id * 10, head: id * 10 + 1, left: id * 10 + 2, right: id * 10 + 3 };
      return { id, parts: skin(gender, tone, ids) };
    }),
  );

  const hairParts = (id: number, name: string, style: HairStyle, colour: string) => {
    const pieces = [
      { id: id * 10 + 1, name: `${name}_hat`, layer: layer.underHat, drawing: underHat(style, colour) },
      { id: id * 10, name, layer: layer.hair, drawing: hair(style, colour) },
      { id: id * 10 + 2, name: `${name}_back`, layer: layer.behindHead, drawing: behindHead(style, colour) },
    ];
    return pieces
      .filter(({ drawing }) => drawing)
      .map(piece => part({ ...piece, box: HAIR, drawing: on(piece.drawing), face: true }));
  };
  const hairs = hairStyles[gender].flatMap((style, s) =>
    hairColours.map((colour, c) => {
      const icon = behindHead(style, colour) + faceWith({ hair: hair(style, colour) });
      return choice('hair', s * hairColours.length + c + 1, icon, id => ({
        id,
        parts: hairParts(id, `${gender}_hair_${s + 1}_${c + 1}`, style, colour),
      }));
    }),
  );

  const nothing = (type: 'beard' | 'mark') => choice(type, 0, '', () => NOTHING);
  const feature = (type: 'eyes' | 'nose' | 'mouth' | 'beard' | 'mark', drawings: string[]) =>
    drawings.map((drawing, i) =>
      choice(type, i + 1, faceWith({ [type]: drawing }), id => {
        const name = `${gender}_${type}_${i + 1}`;
        return {
          id,
          parts: [part({ id: id * 10, name, layer: layer[type], box: FACE, drawing: on(drawing), face: true })],
        };
      }),
    );

  return [
    ...skins,
    ...hairs,
    ...feature('eyes', faces.eyes[gender]),
    ...feature('nose', faces.noses),
    ...feature('mouth', faces.mouths[gender]),
    nothing('beard'),
    ...feature('beard', gender === 'male' ? faces.beards : faces.makeUps),
    nothing('mark'),
    ...feature('mark', faces.marks),
  ];
}

export const choices: Choice[] = [...choicesFor('male'), ...choicesFor('female')];

/** What an icon shows of the head, by the type of its choice: left, top, width. */
const CLOSE_UP: Record<number, number[]> = {
  [choiceTypes.skin]: [172, 16, 136],
  [choiceTypes.hair]: [172, 16, 136],
  [choiceTypes.nose]: [217, 76, 54],
  [choiceTypes.mouth]: [216, 92, 58],
};

export function choiceDrawing({ type, icon }: Choice, size: number): string {
  const [x, y, width] = CLOSE_UP[type] ?? [200, 68, 78];
  return group(`scale(${size / width}) translate(${-x},${-y})`, icon);
}
