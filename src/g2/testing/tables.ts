// For tests: tables without files, loader and frames.
import { readFileSync } from 'node:fs';
import { call, loader } from 'engine';
import { ACCOUNT_TABLES, G2DataMgr, GAME_TABLES } from 'g2/DataMgr';
import type { Cells, TableId } from 'g2/data/rows';

export type SomeRows = { [T in TableId]?: Partial<Cells[T]>[] };

/** Fills `G2DataMgr` with these rows alone; all other tables are empty. Columns that the test doesn't need may lack. */
export function useTables(rows: SomeRows, tables = new G2DataMgr()): G2DataMgr {
  const file = new Proxy(rows, { get: (target, id: TableId) => target[id] ?? [] });
  return loadFrom(() => file, tables);
}

/** Fills the one `G2DataMgr` of the game with the tables that the client ships. */
export function useShippedTables(): G2DataMgr {
  return loadFrom(url => JSON.parse(readFileSync(`public/${url}`, 'utf8')), G2DataMgr.inst());
}

function loadFrom(read: (url: string) => unknown, tables: G2DataMgr): G2DataMgr {
  const { load, get } = loader;
  loader.load = (_, complete) => call(complete, true);
  loader.get = <T>(url: string) => read(url) as T;
  try {
    tables.load([...ACCOUNT_TABLES, ...GAME_TABLES]);
  } finally {
    Object.assign(loader, { load, get });
  }
  tables.postProcess();
  return tables;
}
