import type { Button } from './Button';

/** The button whose tap has led to what is being done now. */
let tapped: Button | null = null;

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

/**
 * For who sends a request: the button whose tap has led to it shows that an answer is still to come. The returned function
 * gets the step that follows the answer; what that step asks for shows on the same button.
 */
export function untilAnswer(): (step: () => void) => void {
  const button = tapped;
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
