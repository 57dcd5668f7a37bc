import { expect, it } from 'vitest';
import { Attempts } from './Attempts';

const ANSWERS = {
  done: [true, '', { errorCode: 0 }],
  refused: [true, '', { errorCode: -5 }],
  lost: [false, 'timeout', null],
};
type Answer = keyof typeof ANSWERS;

it.each<[Answer[], Answer, number]>([
  [['refused', 'done', 'refused'], 'done', 2],
  [['lost', 'refused', 'lost'], 'refused', 3],
  [['lost', 'lost'], 'lost', 2],
])('of the answers %j the player hears "%s", after the %i.', (answers, heard, after) => {
  const attempts = new Attempts();
  const results: unknown[] = [];
  const requests = answers.map(() => attempts.add((success, _errMsg, rsp) => results.push([success, rsp])));
  const counts = answers.map((answer, i) => {
    const [success, errMsg, rsp] = ANSWERS[answer] as [boolean, string, null];
    requests[i](success, errMsg, rsp);
    return results.length;
  });
  expect(counts.indexOf(1) + 1).toBe(after);
  expect(results).toEqual([[ANSWERS[heard][0], ANSWERS[heard][2]]]);
});
