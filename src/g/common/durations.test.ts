import { fillShell } from 'g/shell';
import { expect, it } from 'vitest';
import { Common } from './Common';

it('picks the text of a duration', () => {
  const name = (id: string) => id.replace('@C_COMMON_FORMATSECONDS', '');
  fillShell({ text: name, textF: (id, ...values) => `${name(id)} ${values.join(' ')}` });
  const HOUR = 3600;
  const DAY = 24 * HOUR;
  expect([0, 61, HOUR, DAY + HOUR + 61].map(Common.formatSeconds)).toEqual(['_4 0', '_3 1 1', '_2 1 0', '_5 1 1']);
  const steps = [HOUR - 1, HOUR, DAY - 1, DAY, 10 * DAY - 1, 10 * DAY];
  expect(steps.map(Common.formatSeconds1)).toEqual(['1_1', '1_2 1', '1_2 23', '1_5 1', '1_5 9', '1_4']);
  expect(steps.map(Common.formatSeconds2)).toEqual(['2_1', '2_2 1', '2_2 23', '2_3 1', '2_3 9', '2_4']);
});
