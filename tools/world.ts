// The world as its files hold it: tables, texts and talks. Installations write these by hand, so mistakes name their line.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformSync } from 'esbuild';
import type { TableId } from '../src/g2/data/rows';
import { ACCOUNT_TABLES, GAME_TABLES } from '../src/g2/data/tables';

export type AnyRow = Record<string, unknown> & { ID: number };
export type Tables = Record<TableId, AnyRow[]>;

export const TABLE_FILES = [...ACCOUNT_TABLES, ...GAME_TABLES];
export const fileOf = (table: TableId) => `public/${TABLE_FILES.find(({ id }) => id.includes(table))!.url}`;

/** A file with broken JSON, or with a text that another file has, too. */
class BrokenFile extends Error {}

/** Lets a script fail with the message alone, without the stack. */
export function tellBrokenFile(error: unknown): void {
  if (!(error instanceof BrokenFile)) throw error;
  console.error(error.message);
  process.exitCode = 1;
}

export function readJson<T>(root: string, path: string): T {
  const text = readFileSync(join(root, path), 'utf8');
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new BrokenFile(`${path}${reasonOf(text) ?? `: ${error}`}`);
  }
}
/** `JSON.parse` doesn't name the line. */
function reasonOf(text: string): string | null {
  if (text.startsWith('\ufeff')) return ': save it as UTF-8 without a byte order mark (BOM)';
  try {
    transformSync(text, { loader: 'json', logLevel: 'silent' });
    return null;
  } catch (error) {
    const [{ location, text: reason }] = (error as { errors: { location: { line: number }; text: string }[] }).errors;
    return `:${location.line}: ${reason}`;
  }
}

/** Names of the JSON files in a folder, without the hidden ones that editors and file managers leave there. */
export function jsonFiles(root: string, folder: string): string[] {
  return readdirSync(join(root, folder)).filter(name => /^[^.].*\.json$/.test(name));
}

/** Reads every table. One that is missing in its file is empty. */
export function readTables(root: string): Tables {
  const tables = TABLE_FILES.flatMap(({ id, url }) => {
    const file = readJson<Partial<Tables>>(root, `public/${url}`);
    return id.map(table => [table, file[table] ?? []]);
  });
  return Object.fromEntries(tables);
}

/** Texts by id, "@" included. */
export function readTexts(root: string, lang: string): Map<string, string> {
  const texts = new Map<string, string>();
  const folder = `content/lang/${lang}`;
  for (const name of jsonFiles(root, folder).sort()) {
    for (const [id, text] of Object.entries(readJson<Record<string, string>>(root, `${folder}/${name}`))) {
      // It would show the wrong text somewhere.
      if (texts.has(id)) throw new BrokenFile(`${folder}/${name}: "${id}" stands in another file too`);
      texts.set(id, text);
    }
  }
  return texts;
}

/** Where a text stands: "content/lang/CN/quest.json:12". */
export function placeOfText(root: string, lang: string, id: string): string {
  const folder = `content/lang/${lang}`;
  for (const name of jsonFiles(root, folder)) {
    const lines = readFileSync(join(root, folder, name), 'utf8').split('\n');
    const line = lines.findIndex(each => each.includes(`"${id}"`));
    if (line >= 0) return `${folder}/${name}:${line + 1}`;
  }
  return folder;
}

/** One text in a cell; lists have several. */
export interface Cell {
  table: TableId;
  row: AnyRow;
  column: string;
  text: string;
}

export function* textCells(tables: Tables): Generator<Cell> {
  for (const [table, rows] of Object.entries(tables) as [TableId, AnyRow[]][]) {
    for (const row of rows) {
      for (const [column, cell] of Object.entries(row)) {
        for (const text of [cell].flat()) if (typeof text === 'string') yield { table, row, column, text };
      }
    }
  }
}

/** Where a row stands: "public/data/item.json:14 Item 10009". */
export function placeOf(root: string, table: TableId, { ID }: { ID: number }): string {
  const path = fileOf(table);
  const text = readFileSync(join(root, path), 'utf8');
  const start = text.search(new RegExp(`"${table}"\\s*:\\s*\\[`));
  const row = text.slice(start).search(new RegExp(`"ID"\\s*:\\s*${ID}\\b`));
  return `${path}:${text.slice(0, start + row).split('\n').length} ${table} ${ID}`;
}
