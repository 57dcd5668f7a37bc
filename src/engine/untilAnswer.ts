import type { Button } from './Button';
import type { Sprite } from './Sprite';

/** The button whose tap has led to what is being done now. */
let tapped: Button | null = null;
/** Counts them all. */
let requests = 0;
/** By dialog: the button that has opened it. */
const openers = new WeakMap<Sprite, Button | null>();

/** Runs what a tap on the button leads to. */
export function lead(button: Button, step: () => void): void {
  const before = tapped;
  tapped = button;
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

/** Who answers a question waits at the button that has raised it: that one is still there. */
export function rememberOpener(dialog: Sprite): void {
  openers.set(dialog, inSight(tapped));
}

function inSight(button: Button | null): Button | null {
  if (!button || button.displayedInStage) return button;
  let node: Sprite | null = button;
  while (node && !openers.has(node)) node = node.parent;
  return (node && openers.get(node)) ?? button;
}

/**
 * For who sends a request: the button whose tap has led to it shows that an answer is still to come. The returned function
 * gets the step that follows the answer; what that step asks for shows on the same button.
 */
export function untilAnswer(): (step: () => void) => void {
  beginRequest();
  const button = inSight(tapped);
  if (!button) return step => step();
  button.waiting++;
  return step => {
    try {
      lead(button, step);
    } finally {
      button.waiting--;
    }
  };
}
