import { expect, test, vi } from 'vitest';
import { noteState, ownFetches } from './freshState';
import { settle } from './time';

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

test('what a file has left on its way never comes, whether it was found or not', async () => {
  const answers: (() => void)[] = [];
  const slow = (url: string) =>
    new Promise((found, lost) => answers.push(() => (url === 'found' ? found(new Response()) : lost(new Error()))));
  vi.stubGlobal('fetch', slow);
  const come = vi.fn();
  const load = () => Promise.all(['found', 'lost'].map(url => fetch(url).then(come, come)));
  const drop = ownFetches();
  const inTime = load();
  for (const answer of answers.splice(0)) answer();
  await inTime;
  expect(come).toHaveBeenCalledTimes(2);
  load();
  drop();
  for (const answer of answers) answer();
  await settle();
  expect(come).toHaveBeenCalledTimes(2);
});
