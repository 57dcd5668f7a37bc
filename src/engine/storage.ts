/** Values kept on the device, as JSON. */
export const storage = {
  /** Null for what is absent or can't be read. */
  get<T>(key: string): T | null {
    try {
      return JSON.parse(localStorage.getItem(key) ?? 'null') as T | null;
    } catch {
      return null;
    }
  },
  /** Where the browser stores nothing, the game goes on without. */
  set(key: string, value: unknown): void {
    try {
      localStorage.setItem(key, JSON.stringify(value));
    } catch (error) {
      console.error(`Nothing can be stored under "${key}":`, error);
    }
  },
  remove(key: string): void {
    try {
      localStorage.removeItem(key);
    } catch {
      // Nothing is kept there.
    }
  },
};
