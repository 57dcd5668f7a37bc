// The place of furniture that comes into a room, until its owner moves it.
import { CAMP_FURN_POS_TYPE_WALL } from 'g2/define/constants';
import { lookup } from '../tables';
import type { Furniture, Room } from './camps';
import { kindRow, levelRow } from './kinds';

type Piece = Pick<Furniture, 'kind' | 'lv'>;
type Point = { x: number; y: number };

const [MARGIN, STEP] = [14, 20];
/** Rows as parts of the floor's depth, the back one first, and the height on the wall. */
const [ROWS, HOOK] = [[0.2, 0.62], 0.3];

/** The place where the piece hides the others as little as possible, and they hide it as little. */
export function freePlace(room: Room, piece: Piece): Point {
  const hidden = (place: Point) =>
    room.furns.reduce((sum, other) => sum + overlap(outline(piece, place), outline(other, other)), 0);
  return placesFor(room, piece).reduce((best, place) => (hidden(place) < hidden(best) ? place : best));
}

function placesFor(room: Room, piece: Piece): Point[] {
  const row = lookup('CampNode', room.kind)!;
  const [left, top, width, height] = isOnWall(piece) ? row.WallRect : row.FloorRect;
  const [toSide, toTop] = anchorOf(piece);
  const heights = isOnWall(piece) ? [Math.max(toTop, height * HOOK)] : ROWS.map(part => height * part);
  const first = left + toSide + MARGIN;
  const count = Math.max(1, Math.ceil((left + width - toSide - MARGIN - first) / STEP));
  return heights.flatMap(y =>
    Array.from({ length: count }, (_, i) => ({ x: first + i * STEP, y: Math.round(top + y) })),
  );
}

const isOnWall = ({ kind }: Piece) => kindRow(kind)?.PosType === CAMP_FURN_POS_TYPE_WALL;
/** The point of its picture that stands on its place: the middle of its foot, from the left and from the top. */
const anchorOf = (piece: Piece) => levelRow(piece)?.Anchor ?? [0, 0];

type Outline = [left: number, top: number, right: number, bottom: number];
function outline(piece: Piece, { x, y }: Point): Outline {
  const [toSide, toTop] = anchorOf(piece);
  return [x - toSide, y - toTop, x + toSide, isOnWall(piece) ? y + toTop : y];
}
function overlap(a: Outline, b: Outline): number {
  const [width, height] = [0, 1].map(i => Math.min(a[i + 2], b[i + 2]) - Math.max(a[i], b[i]));
  return Math.max(0, width) * Math.max(0, height);
}
