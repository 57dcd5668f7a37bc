/*
 * Holds the table of rooms and turns it into pictures. Each entry pairs a draw function with a
 * furniture list, and rooms draws the empty room once, then hands that string to furnished for the
 * lived-in version. Skins of the house and the roof differ only in the arguments they pass, while
 * the tent takes none.
 */
import { house } from './house';
import { roof } from './roof';
import { garden, lanterns, snowed, stars } from './seasons';
import { tent } from './tent';
import { furnished, type Placed } from './thumb';

/**
 * draw is a function, so building the table paints nothing; the work happens when rooms is called.
 */
interface Room {
  /** The empty room, 750 x 728. */
  draw: () => string;
  /** Furniture in the room's small picture. */
  furniture: Placed[];
}

/**
 * Each entry puts a piece's pivot at its x and y, the first one at 430,500. furnished sorts by y,
 * so the piece at 530 is painted last although it stands second here. An id without an entry in
 * pieces would throw there.
 */
const HOUSE: Placed[] = [
  [40, 5, 430, 500],
  [10, 6, 200, 530],
  [70, 1, 620, 506],
];
const ROOF: Placed[] = [
  [80, 2, 270, 490],
  [50, 2, 440, 530],
  [20, 4, 590, 500],
];

/** Rooms by their rows in CampNodeSkin. */
const table: Record<number, Room> = {
  1: {
    furniture: HOUSE,
    draw: () =>
      house({
        wall: '#9b9274',
        worn: '#877f64',
        dado: '#62775a',
        floor: '#7d6040',
        rug: ['#a94e30', '#c79a55', '#8f4029', '#d9c38f'],
        curtain: '#7a3a29',
        mood: 'dusk',
      }),
  },
  2: { furniture: ROOF, draw: () => roof({ wall: '#8d866f', paint: '#7c4a3a', floor: '#585448', mood: 'dusk' }) },
  101: {
    furniture: [
      [10, 1, 250, 530],
      [30, 1, 500, 480],
    ],
    draw: tent,
  },
  10010: {
    furniture: HOUSE,
    draw: () =>
      house({
        wall: '#c9c6b4',
        worn: '#aeb0a2',
        dado: '#4f7a8a',
        floor: '#94764f',
        rug: ['#3f6a7a', '#d9cfae', '#4f8394', '#e6dcc0'],
        curtain: '#3f6472',
        mood: 'dawn',
      }),
  },
  10020: {
    furniture: HOUSE,
    // With boarded set, wall tints the planks and worn is left to the patches on the dado.
    draw: () =>
      house({
        wall: '#b07f4c',
        worn: '#946a3f',
        dado: '#6b4729',
        floor: '#8a6038',
        rug: ['#6f4a2c', '#d8c79c', '#8a5a34', '#efe4cb'],
        curtain: '#5d6f55',
        mood: 'snow',
        boarded: true,
      }),
  },
  10030: {
    furniture: HOUSE,
    draw: () =>
      house({
        wall: '#b98a78',
        worn: '#a07565',
        dado: '#7a3f42',
        floor: '#6d5040',
        rug: ['#5b3a4a', '#d9a24e', '#7a3f42', '#f0d9a0'],
        curtain: '#c2964a',
        mood: 'rose',
      }),
  },
  10040: {
    furniture: HOUSE,
    draw: () =>
      house({
        wall: '#6f7f84',
        worn: '#5f6d72',
        dado: '#33474f',
        floor: '#5d5548',
        rug: ['#2f4450', '#8fb0b4', '#3c5763', '#c9d6cf'],
        curtain: '#33474f',
        mood: 'night',
      }),
  },
  20010: {
    furniture: ROOF,
    // garden is passed uncalled; roof calls it when its turn in the painting order comes.
    draw: () => roof({ wall: '#9b9a74', paint: '#5f7a4c', floor: '#5d5a46', mood: 'green', more: garden }),
  },
  20020: {
    furniture: ROOF,
    draw: () => roof({ wall: '#8d7466', paint: '#8a3f38', floor: '#56494a', mood: 'rose', more: lanterns }),
  },
  20030: {
    furniture: ROOF,
    draw: () => roof({ wall: '#8f989a', paint: '#5f7a84', floor: '#98a3a3', mood: 'snow', more: snowed }),
  },
  20040: {
    furniture: ROOF,
    draw: () => roof({ wall: '#7d8488', paint: '#3f5a68', floor: '#454c50', mood: 'stars', more: stars }),
  },
};

/**
 * Ids come out as strings and in ascending order, 1, 2, 101, 10010 and so on, wherever they stand
 * in the table.
 */
export const rooms = () =>
  Object.entries(table).map(([id, { draw, furniture }]) => {
    const empty = draw();
    return { id, empty, lived: furnished(empty, furniture) };
  });
