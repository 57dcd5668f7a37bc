/*
 * Compares the client's error constants with the shipped ErrorCode table.
 */
import { readFileSync } from 'node:fs';
import type { Cells } from 'g2/data/rows';
import { expect, it } from 'vitest';
import { G2Errors } from './Errors';

it('agrees with the ErrorCode table on numbers and names', () => {
  const rows: Cells['ErrorCode'][] = JSON.parse(readFileSync('public/data/error_code.json', 'utf8')).ErrorCode;
  const nameOf = new Map(rows.map(row => [-row.ID, row.ProgramName]));
  // Rows that share an ID would collapse into one key and make the map smaller.
  expect(nameOf.size).toBe(rows.length);
  // Codes without a row are skipped, so their names go unchecked.
  const differing = Object.entries(G2Errors).filter(([name, code]) => nameOf.has(code) && nameOf.get(code) !== name);
  // The servers know this one as ERR_ACCOUNT_SECONDPWD_FORMAL.
  expect(differing).toEqual([['ERR_ACCOUNT_SECONDPWD_FORMATERR', -100703]]);
});
