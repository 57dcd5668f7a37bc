import { type Sprite, stage } from 'engine';
import { DEP_PushButton } from 'g/ui/DEP_PushButton';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnView } from 'g2/view/furn/FurnView';
import { screens } from './screens';

/** A control that the guide points at. */
export interface Target {
  control: Sprite;
  /** False for a control that the guide only explains: other taps stay possible. */
  takesTaps: boolean;
}

/**
 * Finds a control that can be seen and reached now, wherever it is on the stage: "furn40" in the topmost view of a
 * class, or "skill103/ui_actionBtn" where the name alone would fit several. Null while it is hidden, disabled, scrolled
 * away or covered.
 */
export function findControl(viewName: string, path: string): Target | null {
  const viewClass = screens[viewName as keyof typeof screens];
  const view = viewClass && topmost(stage, node => node instanceof viewClass);
  let named = view;
  for (const name of path.split('/')) named = named && topmost(named, node => node.name === name);
  if (!view || !named) return null;
  const control = whatTakesTaps(named, view);
  if (control instanceof DEP_PushButton && control.getStatus()) return null; // that tab is open already
  const targets = [true, false].map(takesTaps => ({ control, takesTaps }));
  return targets.find(isInReach) ?? null;
}

/** Searches from the top of the stage downwards. */
function topmost(node: Sprite, isIt: (node: Sprite) => boolean): Sprite | null {
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i];
    const found = child.visible ? (isIt(child) ? child : topmost(child, isIt)) : null;
    if (found) return found;
  }
  return null;
}

/**
 * The part of the screen that takes taps, where a row names only a mark on it: the one over somebody who has a quest.
 */
function whatTakesTaps(control: Sprite, view: Sprite): Sprite {
  for (let node: Sprite | null = control; node && node !== view; node = node.parent) if (node.has('click')) return node;
  return control;
}

/** Whether a tap there would go to the control, or at least fall on it. */
export function isInReach({ control, takesTaps }: Target): boolean {
  const { x, y, width, height } = control.stageRect();
  const { touch } = control;
  const above = guideLayers();
  if (!takesTaps) control.touch = 'on'; // otherwise it would let taps through to the views behind it
  for (const layer of above) layer.touch = 'off';
  const top = stage.nodeAt({ x: x + width / 2, y: y + height / 2 });
  control.touch = touch;
  for (const layer of above) layer.touch = 'auto';
  // Where one piece of furniture covers another, it lets taps through its clear parts.
  return control.contains(top) || (control instanceof FurnView && top instanceof FurnView);
}

/**
 * The guide's own layer and those above it. Their views come and go by themselves, or are gone when the player has read
 * them.
 */
function guideLayers(): Sprite[] {
  const layers: Sprite[] = [];
  for (let id = G2ViewMgr.LAYER_GUIDE; id <= G2ViewMgr.LAYER_SYSTEM; id++) layers.push(G2ViewMgr.inst().getLayer(id));
  return layers;
}
