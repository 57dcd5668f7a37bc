import type { Sprite } from './Sprite';

/** The node whose tap has led to the present step: a button, a row, a place on the map. */
let tapped: Sprite | null = null;
/** The number of all requests. */
let requests = 0;
/** Dialog -> node whose tap has opened it. */
const openers = new WeakMap<Sprite, Sprite | null>();

/** Runs the step after a tap on the node; with null no node waits for requests of the step. */
export function lead(node: Sprite | null, step: () => void): void {
  const before = tapped;
  tapped = node;
  try {
    step();
  } finally {
    tapped = before;
  }
}

/** Called by senders of requests: of several quick taps only the first one leads to a request. */
export function beginRequest(): void {
  requests++;
}
/** Runs the step and returns whether it has led to a request. */
export function asks(step: () => void): boolean {
  const before = requests;
  step();
  return requests > before;
}

/** The answer to a question is waited for at the button that has opened it, because that one is still there. */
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
 * Called by senders of requests: the node whose tap has led to the request takes no other tap until the answer is
 * there, and a button shows that. The returned function gets the step that follows the answer; further requests of that
 * step count for the same node.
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
