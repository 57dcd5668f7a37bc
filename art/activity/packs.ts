import { at, circle, ellipse, group, mix, path, rect, use } from '../draw/svg';
import { CONTOUR, limb, seam } from '../figures/limb';
import { barrel, bottle, bread, EDGE, firstAid, LID, shade, torch } from './goods';

/** Packs for sale, 160 x 150 with the ground at 140: what peeks out of them tells what they are for. */

const tin = () =>
  limb('M-17,0V-38H17V0Z', '#b9c1bd', { ...EDGE, inside: rect(-18, -31, 36, 23, '#c8702c') + shade(8, 40) }) +
  ellipse(0, -38, 17, 4.5, '#d9deda', `stroke="${CONTOUR}" stroke-width="3"`);
const bandage = () =>
  limb('M-16,0V-26H16V0Z', '#e8dfc6', EDGE) +
  ellipse(0, -26, 16, 6, '#f4eedb', `stroke="${CONTOUR}" stroke-width="3"`) +
  seam('M-7,-26a7,2.6 0 1 1 4,2', 0.5, 2);
const shells = () =>
  [-14, 0, 14]
    .map(x =>
      limb(`M${x - 6},0V-34Q${x - 6},-38 ${x},-38T${x + 6},-34V0Z`, x ? '#b5452c' : '#c24a2e', {
        ...LID,
        inside: rect(x - 8, -9, 16, 11, '#dba039'),
      }),
    )
    .join('');

const put = (thing: string, x: number, y: number, turn: number, scale: number) =>
  group(`translate(${x},${y}) rotate(${turn}) scale(${scale})`, thing);
const ground = (rx: number) => ellipse(80, 139, rx, rx * 0.16, use('soft'));

/** Goods in a knotted cloth. */
const bundle = (cloth: string, ...goods: string[]) =>
  ground(74) +
  goods.join('') +
  limb(
    'M22,90Q16,70 38,72Q58,82 80,74Q102,82 122,72Q144,70 138,90Q148,116 134,132Q124,141 80,141T26,132Q12,116 22,90Z',
    cloth,
    {
      contour: 4,
      top: 3,
      inside:
        path('M106,70Q140,96 112,146H150V60H106Z', '#000000', 'opacity=".22"') +
        seam('M44,86Q40,104 48,120M72,84Q66,96 68,106M98,84Q106,98 104,112', 0.32, 2.6),
    },
  ) +
  seam('M18,104Q80,126 142,104', 1, 9, CONTOUR) +
  seam('M18,104Q80,126 142,104', 1, 4, '#dcc48c') +
  limb('M72,108Q56,94 52,106Q52,116 74,116ZM86,108Q104,94 108,106Q108,116 86,116Z', '#dcc48c', LID) +
  limb('M71,105H89V121H71Z', '#c9a86a', LID);

/** A crate in three sizes, each stronger than the last. */
function crate(size: 1 | 2 | 3): string {
  const [w, top] = [108 + size * 12, 80 - size * 16];
  const [left, right] = [80 - w / 2, 80 + w / 2];
  const wood = ['#a8703c', '#8a6a48', '#6b4a3a'][size - 1];
  const iron = ['#8f6034', '#a9b4b4', '#e0b040'][size - 1];
  const boards = Array.from({ length: size + 1 }, (_, i) => top + 14 + ((126 - top) * (i + 1)) / (size + 2));
  const corner = (x: number, y: number) =>
    limb(`M${x},${y}h20v20h-20z`, iron, { ...LID, inside: circle(x + 10, y + 11, 2.2, CONTOUR) });
  return (
    ground(w * 0.62) +
    limb(
      `M${left},${top + 14}L${left + 14},${top - 8}H${right - 14}L${right},${top + 14}Z`,
      mix(wood, '#ffe2ae', 0.22),
      { contour: 4 },
    ) +
    limb(`M${left},${top + 14}H${right}V140H${left}Z`, wood, {
      contour: 4,
      top: 2,
      inside: seam(boards.map(y => `M${left},${y}H${right}`).join(''), 0.55, 2.6) + shade(right - 26, -top),
    }) +
    corner(left, top + 14) +
    corner(right - 20, top + 14) +
    corner(left, 120) +
    corner(right - 20, 120) +
    at(0, top, limb('M66,8h28v26q-14,10 -28,0z', size === 3 ? '#f2c14a' : '#c9a04f', { ...LID, top: 2 }))
  );
}

export const packs: Record<string, () => string> = {
  food: () =>
    bundle('#a8563a', put(bread(), 44, 92, -18, 1), put(bottle(), 112, 92, 12, 1), put(tin(), 78, 88, 0, 1.05)),
  care: () =>
    bundle(
      '#7d9180',
      put(bandage(), 42, 82, -10, 1.05),
      put(bottle(), 120, 90, 14, 0.9),
      put(firstAid(), 80, 90, 0, 1.15),
    ),
  arms: () =>
    bundle('#5f6d52', put(barrel(), 52, 98, -16, 1.05), put(shells(), 84, 88, 0, 1.2), put(torch(), 118, 92, 14, 1)),
  tools: () => crate(1),
  travel: () => crate(2),
  treasure: () => crate(3),
};
