import type { View } from './View';

/**
 * Views and layouts by full name, so that callers need not import them, and tables can name one. The project's set-up
 * adds the type of each registered class, and a wrong name or argument does not compile.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it
export interface Views {}

type Arguments<Class> = [Class] extends [never] ? [] : Class extends new (...args: infer A) => unknown ? A : never;
type Instance<Class> = Class extends new (...args: any[]) => infer V ? V : never;

const classes = new Map<string, new (...args: any[]) => View>();

export function registerView<Name extends keyof Views>(name: Name, viewClass: Views[Name]): void {
  classes.set(name, viewClass);
}

/** For names that come from tables. */
export function isView(name: string): name is keyof Views {
  return classes.has(name);
}

export function createView<Name extends keyof Views>(
  name: Name,
  ...args: Arguments<Views[Name]>
): Instance<Views[Name]> {
  const viewClass = classes.get(name);
  if (!viewClass) throw new Error(`No view is registered as "${name}"`);
  return new viewClass(...args) as Instance<Views[Name]>;
}
