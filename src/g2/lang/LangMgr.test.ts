/*
 * Checks the language table against a faked loader: `files` stands for the resources, and a load
 * completes at once, so the new table is in use as soon as `load` returns. The cases share one
 * `LangMgr`, whose language outlives a case, which is why CN is loaded again before each. The last
 * case leaves the loader aside and compares ids in the sources with the Chinese text files.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { call, loader } from 'engine';
import { beforeEach, expect, it, vi } from 'vitest';
import { LangMgr, TEXT, TEXT_F, textOf } from './LangMgr';

const lang = LangMgr.inst();
const files: Record<string, object> = {};

beforeEach(() => {
  vi.spyOn(loader, 'load').mockImplementation((_, complete) => call(complete, true));
  vi.spyOn(loader, 'get').mockImplementation(path => (files[path] ?? null) as never);
  // The table is a Map built in row order, so of two rows with the same id the later one wins.
  files['lang/lang_CN.json'] = {
    Lang: [
      { ID: 'HI', String: 'old' },
      { ID: 'HI', String: '你好${}${}' },
      { ID: 'NONE', String: '' },
    ],
  };
  lang.load('CN');
});

it('keeps the texts in use when another language cannot be loaded', () => {
  const complete = vi.fn();
  // The missing file throws before table and language are assigned, so both still belong to CN.
  expect(() => lang.load('TR', complete)).toThrow("can't find lang json:lang/lang_TR.json");
  expect([TEXT('@HI'), lang.loadedLang]).toEqual(['你好${}${}', 'CN']);
  files['lang/lang_TR.json'] = { Lang: [{ ID: 'HI', String: 'Merhaba' }] };
  lang.load('TR', complete);
  lang.load('TR', complete);
  expect([TEXT('@HI'), complete.mock.calls.length]).toEqual(['Merhaba', 1]);
});

it('looks up ids, passes other texts through and fills places', () => {
  lang.load('CN');
  expect(['', 'x', '@NONE', '@X', '@', null].map(id => TEXT(id))).toEqual([
    '',
    'x',
    '',
    'missing:@X',
    'missing:@',
    null,
  ]);
  expect([null, undefined, '', '@HI'].map(textOf)).toEqual(['', '', '', '你好${}${}']);
  // A filled-in "${}" is not filled again, and the surplus 3 is dropped.
  expect(TEXT_F('@HI', '${}', 2, 3)).toBe('你好${}2');
  expect([TEXT_F('@HI', 1), TEXT_F('@X', 1), TEXT_F('${}来自${}', 1, null), TEXT_F(null)]).toEqual([
    '你好1?',
    'missing:@X',
    '1来自null',
    'missing null',
  ]);
});

it('has a Chinese text for every id that the code names', () => {
  const read = (folder: string, ending: string) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(path => path.endsWith(ending) && !path.endsWith('.test.ts'))
      .map(path => readFileSync(`${folder}/${path}`, 'utf8'));
  const texts = Object.assign({}, ...read('content/lang/CN', '.json').map(text => JSON.parse(text)));
  const named = read('src', '.ts').flatMap(source => source.match(/(?<=['"`])@(C|D|UI)_\w+(?=['"`])/g) ?? []);
  // Guards the next check, which would also pass if the pattern matched nothing.
  expect(named.length).toBeGreaterThan(50);
  expect(named.filter(id => !(id in texts))).toEqual([]);
});
