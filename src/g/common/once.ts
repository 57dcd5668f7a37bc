/** Runs the step at the first call only, for callers that may go on before a late answer. */
export function once(step: () => void): () => void {
  let isDone = false;
  return () => {
    if (isDone) return;
    isDone = true;
    step();
  };
}
