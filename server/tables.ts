// The client's own tables: the servers decide by the same numbers.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Cells, TableId } from 'g2/data/rows';
import type { WithID } from 'g2/data/rows/cells';
import { ACCOUNT_TABLES, GAME_TABLES } from 'g2/data/tables';

const PUBLIC = join(import.meta.dirname, '../public');
const files = new Map<string, Record<string, unknown>>();

/** All rows of a table, in file order. */
export function rows<T extends TableId>(table: T): Cells[T][] {
  const entry = [...ACCOUNT_TABLES, ...GAME_TABLES].find(({ id }) => id.includes(table));
  if (!entry) throw new Error(`no file holds the table ${table}`);
  return (readTables(entry.url)[table] as Cells[T][] | undefined) ?? [];
}

export type TableWithIDs = { [T in TableId]: Cells[T] extends WithID ? T : never }[TableId];

export function lookup<T extends TableWithIDs>(table: T, id: number | null | undefined): Cells[T] | undefined {
  return (rows(table) as (Cells[T] & WithID)[]).find(({ ID }) => ID === id);
}

let words: Map<string, string> | undefined;

/** The text of a table's cell as players read it, for lines that the server writes itself. */
export function wordsOf(text?: string | null): string {
  words ??= readWords();
  return words.get(text?.replace('@', '') ?? '') ?? text ?? '';
}
function readWords(): Map<string, string> {
  const { Lang } = JSON.parse(readFileSync(join(PUBLIC, 'lang/lang_CN.json'), 'utf8'));
  return new Map(Lang.map(({ ID, String }: { ID: string; String: string }) => [ID, String]));
}

function readTables(url: string): Record<string, unknown> {
  let tables = files.get(url);
  if (!tables) {
    const path = join(PUBLIC, url);
    tables = existsSync(path) ? (JSON.parse(readFileSync(path, 'utf8')) as Record<string, unknown>) : {};
    files.set(url, tables);
  }
  return tables;
}
