// For tests: tables, texts and messages without loader and frames.
import { readFileSync } from 'node:fs';
import { call, loader } from 'engine';
import { GProtobuf } from 'g/net/GProtobuf';
import { ACCOUNT_TABLES, G2DataMgr, GAME_TABLES } from 'g2/DataMgr';
import type { Cells, TableId } from 'g2/data/rows';
import { PROTO_FILE } from 'g2/define/commands';
import { LangMgr } from 'g2/lang/LangMgr';

export type SomeRows = { [T in TableId]?: Partial<Cells[T]>[] };

/**
 * Fills `G2DataMgr` with these rows alone; all other tables are empty. Columns that the test doesn't need may be
 * missing.
 */
export function useTables(rows: SomeRows, tables = new G2DataMgr()): G2DataMgr {
  const file = new Proxy(rows, { get: (target, id: TableId) => target[id] ?? [] });
  return loadFrom(() => file, tables);
}

/** Fills the one `G2DataMgr` of the game with the tables that the client ships. */
export function useShippedTables(): G2DataMgr {
  return loadFrom(readShipped, G2DataMgr.inst());
}

/** Texts in Chinese, as players read them. */
export function useShippedTexts(): void {
  const { Lang }: { Lang: Record<'ID' | 'String', string>[] } = readShipped('lang/lang_CN.json');
  LangMgr.inst().langTable = new Map(Lang.map(({ ID, String }) => [ID, String]));
}

/** The schema of the game server's messages. */
export function useShippedMessages(): void {
  GProtobuf.addSchema(PROTO_FILE, readFileSync(`public/${PROTO_FILE}`, 'utf8'));
}

const readShipped = (url: string) => JSON.parse(readFileSync(`public/${url}`, 'utf8'));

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
