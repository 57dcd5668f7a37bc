import type { Label } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';

/** Shows how much more of a material the league takes today, where there is a limit. */
export function showRoom(label: Label, materialID: number): void {
  const room = G2LeagueMgr.inst().getRemainDailyDonate(materialID);
  const name = TEXT(G2DataMgr.inst().lookupLeagueMaterial(materialID)?.Name ?? '');
  label.visible = room >= 0;
  label.text = TEXT_F('@C_LEAGUEDONATE_REFRESH2', name, room);
}
