import type { Pet } from './pets';

/** Finds at each node, with their numbers for a good pet of the lowest level. Other nodes yield only a snack. */
const FINDS: Partial<Record<number, [item: number, count: number][]>> = {
  101: [
    [40009, 1],
    [40012, 4],
    [30001, 1],
  ],
  103: [
    [30003, 4],
    [30004, 3],
    [40013, 3],
  ],
  104: [
    [40005, 3],
    [40006, 3],
    [40012, 3],
  ],
  201: [
    [30001, 2],
    [40295, 4],
    [40002, 8],
  ],
  203: [
    [30006, 3],
    [30007, 1],
    [40010, 3],
  ],
  208: [
    [30010, 2],
    [30005, 2],
    [40001, 4],
  ],
  302: [
    [40007, 2],
    [40008, 1],
    [30002, 3],
  ],
  304: [
    [30004, 4],
    [40010, 3],
    [40011, 3],
  ],
  305: [
    [40003, 2],
    [40002, 12],
    [40015, 4],
  ],
  306: [
    [40016, 1],
    [40006, 4],
    [30011, 2],
  ],
};
const SNACK = 40302;

/** Draws a pet's finds: more for good and experienced ones, and a snack for the next lesson. */
export function drawFinds(nodeID: number, { quality, lv }: Pick<Pet, 'quality' | 'lv'>): string {
  const skill = 0.8 + quality * 0.2 + lv * 0.05;
  const goods = FINDS[nodeID] ?? [];
  const found = goods.map(([item, count]) => [item, Math.round(count * skill * (0.8 + Math.random() * 0.4))]);
  const changes = [...found.filter(([, count]) => count > 0), [SNACK, Math.ceil(skill)]];
  return `BAG_UPDATE:${changes.flat().join()}`;
}
