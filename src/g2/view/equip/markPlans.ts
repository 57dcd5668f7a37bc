import type { Sprite } from 'engine';
import type { Set } from 'g/common/Set';

/** Lights the tags of these plans; the others stay faint. */
export function markPlans(tags: Sprite, plans: Set<number>): void {
  for (const [plan, tag] of tags.children.entries()) tag.alpha = plans.contain(plan) ? 1 : 0.3;
}
