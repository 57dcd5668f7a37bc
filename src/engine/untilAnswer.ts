import type { Sprite } from './Sprite';

/** The node whose tap has led to what is being done now: a button, a row, a place on the map. */
let tapped: Sprite | null = null;
/** Counts them all. */
let requests = 0;
/** By dialog: the node whose tap has opened it. */
const openers = new WeakMap<Sprite, Sprite | null>();

/** Runs what a tap on the node leads to. */
export function lead(node: Sprite, step: () => void): void {
  const before = tapped;
  tapped = node;
  try {
    step();
  } finally {
    tapped = before;
  }
}

/** For who sends a request: of several quick taps only the first one leads to it. */
export function beginRequest(): void {
  requests++;
}
/** Does the step lead to a request? */
export function asks(step: () => void): boolean {
  const before = requests;
  step();
  return requests > before;
}

/** The answer to a question is waited for at the button that has raised it: that one is still there. */
export function rememberOpener(dialog: Sprite): void {
  openers.set(dialog, inSight(tapped));
}

function inSight(node: Sprite | null): Sprite | null {
  if (!node || node.displayedInStage) return node;
  let dialog: Sprite | null = node;
  while (dialog && !openers.has(dialog)) dialog = dialog.parent;
  return (dialog && openers.get(dialog)) ?? node;
}

/**
 * For who sends a request: the node whose tap has led to it takes no other until the answer is there, and a button shows
 * that. The returned function gets the step that follows the answer; what that step asks for counts for the same node.
 */
export function untilAnswer(): (step: () => void) => void {
  beginRequest();
  const node = inSight(tapped);
  if (!node) return step => step();
  node.waiting++;
  return step => {
    try {
      lead(node, step);
    } finally {
      node.waiting--;
    }
  };
}
