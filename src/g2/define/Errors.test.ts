import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { G2Errors } from './Errors';

it('agrees with the ErrorCode table on numbers and names', () => {
  const { ErrorCode } = JSON.parse(readFileSync('public/data/error_code.json', 'utf8'));
  const nameOf = new Map<number, string>(ErrorCode.map((row: any) => [-row.ID, row.ProgramName]));
  expect(nameOf.size).toBe(ErrorCode.length);
  const differing = Object.entries(G2Errors).filter(([name, code]) => nameOf.has(code) && nameOf.get(code) !== name);
  expect(differing).toEqual([['ERR_ACCOUNT_SECONDPWD_FORMATERR', -100703]]);
});
