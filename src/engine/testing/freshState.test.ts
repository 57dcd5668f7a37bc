import { expect, test } from 'vitest';
import { noteState } from './freshState';

class Manager {
  static one: Manager | null = null;
  static readonly all = new Map<string, Manager>();
  readonly seen: number[] = [];
  private readonly inner = { open: new Set<string>() };

  work(): void {
    this.seen.push(1);
    this.inner.open.add('bag');
    Object.assign(this, { extra: true });
  }
}

test('whatever a module holds is put back, at any depth; what belongs to the page stays', () => {
  const module = {
    Manager,
    stage: new Manager(),
    settings: { sound: 1 },
    turn: 0,
    image: document.createElement('img'),
  };
  const putBack = noteState([module]);
  const loaded = structuredClone({ ...module, Manager: null, image: null });

  module.turn = 5;
  module.settings.sound = 0;
  module.stage.work();
  module.image.alt = 'kept';
  Manager.one = module.stage;
  Manager.all.set('a', module.stage);

  putBack();
  expect({ ...module, Manager: null, image: null }).toEqual(loaded);
  expect([Manager.one, Manager.all.size, module.image.alt]).toEqual([null, 0, 'kept']);
});
