/** Whether a thing has been destroyed. Things without a life of their own never are. */
export function isDestroyed(thing: unknown): boolean {
  return !!(thing as { destroyed?: boolean } | null)?.destroyed;
}
