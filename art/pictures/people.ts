/*
 * Makes portraits out of table rows. `photos` follows a node object to its NPC and on to the
 * outlook; `bust` has `dressed` turn the numbers of the outlook into layers of avatars, and
 * `photo` sets the figure before a wall on paper. An object whose chain breaks on the way gets no
 * picture and raises no error.
 */
import { OUTLOOK_TYPE_AVATAR } from '../../src/g2/define/constants';
import { type Picture, picture } from '../draw/picture';
import { circle, group, path, rect, use } from '../draw/svg';
import { avatars } from '../figures/avatars';
import { trunk } from '../figures/body';
import { type Choice, choices, firstChoice, UNDRESSED } from '../figures/choices';
import { skins } from '../figures/face';
import { within } from '../figures/limb';
import { type Avatar, drawn, type Gender, places } from '../figures/parts';
import { seenTables } from '../tables';

/** People met in a place are instant photos stuck on its picture: what they look like stands in their tables. */

export interface Looks {
  Gender?: number;
  Avatars?: number[];
  /** Pairs: what of the face, and the choice made. */
  Nielian?: number[];
  Equips?: number[];
}
interface Tables {
  NodeObj: { ObjId: number; Icon: string }[];
  NPC: { ID: number; Outlook: number }[];
  Outlook: (Looks & { ID: number; Type: number })[];
}

const avatar = (id: number): Avatar | undefined => avatars.find(other => other.id === id);

/** A figure as the tables describe it, from the skin outwards. */
function dressed({ Gender, Avatars = [], Nielian = [], Equips = [] }: Looks): {
  gender: Gender;
  face: Choice[];
  avatars: Avatar[];
} {
  const gender = Gender === 1 ? 'male' : 'female';
  // Only odd positions hold the id of a choice: [3, 12, 5, 40] looks for 12 and 40. The result
  // keeps the order of `choices`, not that of the table.
  const face = choices.filter(({ id }) => Nielian.some((value, i) => i % 2 && value === id));
  // A woman's item 35 is looked up as 200035 and, if there is none, as 100035. Items found under
  // neither number are dropped in the next step.
  const clothes = Equips.map(item => avatar((gender === 'male' ? 100000 : 200000) + item) ?? avatar(100000 + item));
  const worn = [...Avatars.map(avatar), ...clothes].filter(entry => !!entry);
  return { gender, face, avatars: [UNDRESSED[gender], ...face.map(({ avatar }) => avatar), ...worn] };
}
export const wholeFigure = (looks: Looks): string => drawn(dressed(looks).avatars);

/** Only what begins above the belt, or higher: the renderer fails at what lies far outside of a picture. */
export function bust(looks: Looks, end = places.belt.box[1]): string {
  const { gender, face, avatars } = dressed(looks);
  const tone = face.find(({ type }) => type === 'skin') ?? firstChoice('skin', gender);
  // The body is drawn anew as a trunk in the tone of the skin, since the whole one reaches too far
  // down. `place` counts from 1, hence the minus one.
  const shown = avatars.map(({ id, parts }) => ({
    id,
    parts: parts.map(part =>
      part.layer === places.body.layer ? { ...part, drawing: trunk(gender, skins[tone.place - 1]) } : part,
    ),
  }));
  return drawn(shown, ({ box: [, top] }) => top < end);
}

const WALLS = ['#4f6468', '#7a6a48', '#6e4f42', '#5c6a4c', '#55586a', '#7d5f3c'];
const [W, H] = [111, 136];

function photo(person: string, wall: string): string {
  const view = 'M8,10H103V106H8Z';
  const light = circle(78, 34, 46, '#ffe0a0', 'opacity=".28"');
  return (
    rect(4, 6, W - 5, H - 7, '#000000', 'opacity=".4"') +
    rect(1, 2, W - 4, H - 6, use('paper')) +
    rect(1.5, 2.5, W - 5, H - 7, 'none', 'stroke="#f4ead0" stroke-opacity=".8"') +
    within(
      view,
      rect(8, 10, 95, 96, wall) + light + group('translate(55,62) scale(.58) translate(-240,-118)', person),
    ) +
    path(view, 'none', 'stroke="#000000" stroke-opacity=".35" stroke-width="2"') +
    path('M36,0L76,0L77,11L38,13Z', '#d9bd7a', 'opacity=".85"')
  );
}

export function photos(root: string): Picture[] {
  const tables = seenTables<Tables>(root);
  // The wall depends on the place in the whole table, so objects without a photo use up a colour
  // too: the seventh object gets the first wall again.
  return tables.NodeObj.flatMap(({ ObjId, Icon }, i) => {
    const npc = tables.NPC.find(({ ID }) => ID === ObjId);
    const outlook = tables.Outlook.find(({ ID, Type }) => ID === npc?.Outlook && Type === OUTLOOK_TYPE_AVATAR);
    return outlook ? [picture(Icon, W, H, photo(bust(outlook), WALLS[i % WALLS.length]))] : [];
  });
}
