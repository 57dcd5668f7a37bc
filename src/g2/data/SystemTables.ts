import { Dictionary } from 'engine';
import { TEXT } from 'g2/lang/LangMgr';
import type { Row } from './rows';
import { TableStore } from './TableStore';

/** Result codes, sounds, and ways to show replies. */
export abstract class SystemTables extends TableStore {
  private m_responseDic = new Dictionary<string, Row<'Response'>>();
  private m_tipIconDic = new Dictionary<string, Row<'TipIcon'>>();

  /** Key of the response index and of the handlers registered for it. */
  static makeResponseKey(reason: number, netcmd: number): string {
    return `${reason}@${netcmd}`;
  }
  static makeTipIconKey(updateType: number, id: number): string {
    return `${updateType}@${id}`;
  }

  /** Rows have no sign: a code and its negative are one. */
  lookupErrorCode(code: number): Row<'ErrorCode'> | null {
    return this.lookupDic('ErrorCode', Math.abs(code));
  }
  /** The text for the player about a result code; empty for success. */
  errorMsg(code: number): string {
    if (code === 0) return '';
    const row = this.lookupErrorCode(code);
    return row ? TEXT(row.ErrorMsg) : `error_code:${code}`;
  }
  lookupErrorCodeMsg(code: number): string {
    return this.errorMsg(code);
  }

  lookupAudio(id: number): Row<'Audio'> | null {
    return this.lookupDic('Audio', id);
  }
  listAudioUrlByLoadStage(stage: number): string[] {
    return this.getDic('Audio')
      .values.filter(row => row.LoadStage === stage)
      .map(row => row.Url);
  }

  lookupResponse(reason: number, netcmd: number): Row<'Response'> | null {
    return this.m_responseDic.get(SystemTables.makeResponseKey(reason, netcmd)) ?? null;
  }

  protected postProcessResponse(): void {
    this.m_responseDic = new Dictionary();
    for (const row of this.getDic('Response').values) {
      this.m_responseDic.set(SystemTables.makeResponseKey(row.Reason, row.NetCmd), row);
    }
  }
  protected postProcessTipIcon(): void {
    this.m_tipIconDic = new Dictionary();
    for (const row of this.getDic('TipIcon').values) {
      this.m_tipIconDic.set(SystemTables.makeTipIconKey(row.UpdateType, row.Id), row);
    }
  }
}
