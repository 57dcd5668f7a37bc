/**
 * Gives a class plain properties that tell when they change. The class declares them with their types
 * (`fontSize!: number`), here they get their first values. Nothing is stored in an instance until it is set.
 */
export function watch<T extends object>(
  owner: { prototype: T },
  defaults: { [Name in keyof T]?: T[Name] },
  changed: (instance: T) => void,
): void {
  const prototype = owner.prototype as Record<string, unknown>;
  for (const name in defaults) {
    const field = `$${name}`;
    prototype[field] = defaults[name];
    Object.defineProperty(prototype, name, {
      get(this: Record<string, unknown>) {
        return this[field];
      },
      set(this: Record<string, unknown>, value: unknown) {
        if (value === this[field]) return;
        this[field] = value;
        changed(this as T);
      },
    });
  }
}
