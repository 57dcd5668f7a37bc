import type { HtmlText, Image, Label } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MistMgr } from './MistMgr';

interface BuffControls {
  name: Label;
  des?: HtmlText;
  icon: Image;
}

/** Shows a buff at that level. `asker` begins the log line when a row is missing: nothing changes then. */
export function drawBuff(controls: BuffControls & { rim: Image }, buffCfgID: number, lv: number, asker: string): void {
  const row = G2DataMgr.inst().lookupMistBuff(buffCfgID);
  if (!row) return Log.error(`${asker}: can't find buffCfg with configID:${buffCfgID}`);
  if (!drawTexts(controls, buffCfgID, lv, `${asker}: can't find buffLvCfg`)) return;
  controls.icon.skin = G2MistMgr.buffIconPath(row.Icon);
  controls.rim.visible = row.ShowIconBg;
}

/** A buff that stands for a skill has the skill's first icon, whatever its level. */
export function drawSkillBuff(controls: BuffControls, buffCfgID: number, asker: string): void {
  const lv = G2MistMgr.inst().buffLv(buffCfgID);
  const level = drawTexts(controls, buffCfgID, lv, `${asker}: can't find mistBuffLvCfg`);
  if (!level) return;
  const skill = G2DataMgr.inst().skillLv(level.SkillCfgID, 1);
  if (skill) controls.icon.skin = skill.Icon;
  else Log.error(`${asker}: can't find skillCfg with configID:${level.SkillCfgID} lv:1`);
}

function drawTexts({ name, des }: BuffControls, buffCfgID: number, lv: number, lost: string) {
  const level = G2DataMgr.inst().lookupMistBuffLv(buffCfgID, lv);
  if (level) {
    name.text = TEXT(level.Name);
    if (des) des.innerHTML = TEXT(level.Des);
  } else Log.error(`${lost} with configID:${buffCfgID} lv:${lv}`);
  return level;
}
