import { loader, ResourceVersion } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { loadNeeded } from 'g/common/loadNeeded';
import { deviceText } from 'g2/common/deviceText';
import * as Const from 'g2/define/constants';

interface LangFile {
  Lang?: { ID: string; String: string }[];
}

/** The texts of one language, by id. An id begins with "@"; any other text is shown as it is. */
export class LangMgr {
  static readonly PREFIX = '@';
  static readonly CN = 'CN';
  static readonly TR = 'TR';
  static readonly EN = 'EN';

  private static s_inst: LangMgr | null = null;

  loadedLang: string | null = null;
  langTable: ReadonlyMap<string, string> = new Map();

  static inst(): LangMgr {
    LangMgr.s_inst ??= new LangMgr();
    return LangMgr.s_inst;
  }

  /**
   * Replaces the texts once the file has come. `complete` gets the milliseconds that file and table took. For the
   * language in use nothing happens at all.
   */
  load(langType: string, complete?: (loadUsedTime: number, buildUsedTime: number) => void): void {
    if (langType === this.loadedLang) return;
    const path = `lang/lang_${langType}.json`;
    const asked = Common.getTimestampMS();
    loadNeeded([{ url: path, type: 'json' }], () => {
      const arrived = Common.getTimestampMS();
      const rows = loader.get<LangFile>(path)?.Lang ?? Log.fatal(reportMissing(path));
      this.langTable = new Map(rows.map(row => [row.ID, row.String]));
      this.loadedLang = langType;
      complete?.(arrived - asked, Common.getTimestampMS() - arrived);
    });
  }

  lookupString(id: string): string;
  lookupString(id: string | null | undefined): string | null;
  lookupString(id: string | null | undefined): string | null {
    if (id == null) {
      Log.error('LangMgr.lookupString():empty id');
      return null;
    }
    if (!id.startsWith(LangMgr.PREFIX)) return id;
    const text = this.langTable.get(id.slice(LangMgr.PREFIX.length));
    if (text != null) return text;
    Log.error(`LangMgr.lookupString():can't find string with id:${id}`);
    return `missing:${id}`;
  }
}

/** The text of a language id; any other text comes back unchanged. */
export function TEXT(id: string): string;
export function TEXT(id: string | null | undefined): string | null;
export function TEXT(id: string | null | undefined): string | null {
  return LangMgr.inst().lookupString(id);
}

/** The text of a table's cell, which may be empty. */
export function textOf(cell: string | null | undefined): string {
  return cell ? TEXT(cell) : '';
}

/** The text with each "${}" filled by the next value. */
export function TEXT_F(id: string | null | undefined, ...values: unknown[]): string {
  const text = TEXT(id);
  return text == null ? `missing ${id ?? null}` : Common.format(text, '${}', ...values);
}

function reportMissing(path: string): string {
  return [
    `error:can't find lang json:${path}`,
    `vpath:${ResourceVersion.addVersionPrefix(path)}`,
    `manifest:${ResourceVersion.manifest?.[path] ?? null}`,
    deviceText(),
    `rv:${Const.RES_VERSION}`,
  ]
    .map(line => `${line}\n`)
    .join('');
}
