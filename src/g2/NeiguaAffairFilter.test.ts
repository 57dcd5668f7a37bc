import { expect, it } from 'vitest';
import { NeiguaAffairFilter } from './NeiguaAffairFilter';

it('decides by the last rule for a kind of affair, and for all others by the first that decides', () => {
  const cases: [rules: string[], tag: string, action: string][] = [
    [[], 'SS', 'DEFAULT'],
    [['SS:ESCAPE,OTHER:ACTION'], 'SS', 'ESCAPE'],
    [['SS:ESCAPE,OTHER:ACTION'], 'LU', 'ACTION'],
    [['SS:ESCAPE', 'SS:ACTION'], 'SS', 'ACTION'],
    [['OTHER:DEFAULT', 'OTHER:ESCAPE', 'OTHER:ACTION'], 'LU', 'ESCAPE'],
    [['LU', '', 'LU:ACTION:X'], 'LU', 'ACTION'],
  ];
  for (const [rules, tag, action] of cases) {
    const filter = new NeiguaAffairFilter();
    for (const rule of rules) filter.put(rule);
    expect([rules, filter.decide(tag)]).toEqual([rules, action]);
    filter.clear();
    expect(filter.decide(tag)).toBe('DEFAULT');
  }
});
