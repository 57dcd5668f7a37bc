// The client's own tables: the servers decide by the same numbers.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Cells, TableId } from 'g2/data/rows';
import { ACCOUNT_TABLES, GAME_TABLES } from 'g2/data/tables';

const files = new Map<string, Record<string, unknown>>();

/** All rows of a table, in file order. */
export function rows<T extends TableId>(table: T): Cells[T][] {
  const entry = [...ACCOUNT_TABLES, ...GAME_TABLES].find(({ id }) => id.includes(table));
  if (!entry) throw new Error(`no file holds the table ${table}`);
  return (readTables(entry.url)[table] as Cells[T][] | undefined) ?? [];
}

function readTables(url: string): Record<string, unknown> {
  let tables = files.get(url);
  if (!tables) {
    const path = join(import.meta.dirname, '../public', url);
    tables = existsSync(path) ? (JSON.parse(readFileSync(path, 'utf8')) as Record<string, unknown>) : {};
    files.set(url, tables);
  }
  return tables;
}
