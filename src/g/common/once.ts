/** Runs the step at the first call only: who went on without an answer doesn't begin anew when it comes. */
export function once(step: () => void): () => void {
  let isDone = false;
  return () => {
    if (isDone) return;
    isDone = true;
    step();
  };
}
