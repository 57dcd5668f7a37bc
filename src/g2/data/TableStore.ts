import { type Callback, call, Dictionary, loader } from 'engine';
import { Log } from 'g/common/Log';
import { loadNeeded } from 'g/common/loadNeeded';
import { TEXT } from 'g2/lang/LangMgr';
import type { DicId, ListId, Row, TableId } from './rows';
import type { Text } from './rows/cells';
import { TableIds } from './TableIds';
import type { LoadEntry } from './tables';

type Game = Row<'Game'>;

/** Loads table files and keeps their tables. Rows are shared: only post-processing writes to them. */
export abstract class TableStore extends TableIds {
  private readonly m_datas = new Dictionary<TableId, unknown>();

  /** Fetches all files, then registers their tables and calls the handler. A missing file is fatal. */
  load(entries: readonly LoadEntry[], handler?: Callback): void {
    const files = entries.map(({ url }) => ({ url, type: 'json' as const }));
    loadNeeded(files, () => {
      for (const entry of entries) this.register(entry, loader.get(entry.url));
      call(handler);
    });
  }

  private register({ id, url, configType }: LoadEntry, file: Record<string, unknown> | null): void {
    if (!file) Log.fatal(`G2DataMgr.load():can't get json data with url:${url}`);
    for (const tableId of id) {
      const rows = file[tableId] as { ID: number }[] | undefined;
      if (!rows) {
        Log.error(`G2DataMgr.load():can't find data Obj with id:${tableId}`);
        continue;
      }
      this.m_datas.set(tableId, keep(rows, configType));
      Log.info(`G2DataMgr.load():load ${url} ok`);
    }
  }

  /** A table by row id, in file order; empty when it was never loaded. */
  getDic<T extends DicId>(tableId: T): Dictionary<number, Row<T>> {
    return (this.m_datas.get(tableId) as Dictionary<number, Row<T>> | undefined) ?? new Dictionary();
  }
  getArray<T extends ListId>(tableId: T): Row<T>[] {
    return (this.m_datas.get(tableId) as Row<T>[] | undefined) ?? [];
  }
  lookupDic<T extends DicId>(tableId: T, id: number): Row<T> | null {
    return this.getDic(tableId).get(id) ?? null;
  }
  /** One setting of the whole game; null when the row lacks it. */
  lookupGame<K extends keyof Game>(key: K): Game[K] | null {
    const game = this.m_datas.get('Game') as Game | undefined;
    return game?.[key] ?? null;
  }

  /** An empty text for a missing name, so that callers can put it into sentences without a test. */
  protected nameOf(row: { Name?: Text } | null): string {
    return row ? TEXT(row.Name ?? '') : '???';
  }
}

function keep(rows: { ID: number }[], configType: number): unknown {
  if (configType === TableIds.CONFIG_TYPE_OBJ) return rows[0];
  if (configType !== TableIds.CONFIG_TYPE_DIC) return rows;
  const dic = new Dictionary<number, unknown>();
  for (const row of rows) dic.set(row[TableIds.ID_NAME], row);
  return dic;
}
