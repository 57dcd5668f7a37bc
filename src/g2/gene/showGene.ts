import type { HtmlText, Image, Label, Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import type { HelpBtn } from 'g2/view/help/HelpBtn';
import { G2GeneMgr } from './GeneMgr';

export interface Gene {
  slot: Row<'GeneSlot'>;
  level: Row<'GeneSlotTypeLv'>;
}

/** The rows of a gene at a level. Missing ones are logged with the asker's name. */
export function findGene(asker: string, slotCfgID: number, lv: number): Gene | null {
  const slot = G2DataMgr.inst().lookupGeneSlot(slotCfgID);
  if (!slot) Log.error(`${asker}: can't find geneSlotCfg with GeneSlotCfgID:${slotCfgID}`);
  const level = slot && findLevel(asker, slot, lv);
  return level ? { slot, level } : null;
}
export function findLevel(asker: string, { SlotTypeCfgID }: Row<'GeneSlot'>, lv: number): Row<'GeneSlotTypeLv'> | null {
  const level = G2DataMgr.inst().lookupGeneSlotTypeLv(SlotTypeCfgID, lv);
  if (!level) Log.error(`${asker}: can't find geneLvCfg with SlotTypeCfgID:${SlotTypeCfgID} lv:${lv}`);
  return level;
}

/** Jar and name in the colour of the level. */
export function showLevel(icon: Image, name: Label, level: Row<'GeneSlotTypeLv'>): void {
  icon.skin = G2GeneMgr.getGeneSlotIconPath(level.Icon);
  name.text = TEXT(level.Name);
  name.color = G2GeneMgr.inst().getGeneNameColorWithLv(level.Lv);
}

interface Facts extends Sprite {
  ui_geneIcon: Image;
  ui_slotName: Label;
  ui_desHtml: HtmlText;
}
/** The head of the dialogs about an active gene. The help button stands behind the name. */
export function showFacts(view: Facts, help: HelpBtn, { slot, level }: Gene): void {
  showLevel(view.ui_geneIcon, view.ui_slotName, level);
  view.ui_desHtml.innerHTML = TEXT(slot.Des);
  const { x, y, width, height } = view.ui_slotName;
  help.anchorY = 0.5;
  help.pos(x + width + 10, y + height / 2);
  help.setUserData(level.HelpID);
}

/** Texts of the theme, in the size that these dialogs use. */
export function styleTexts(...texts: HtmlText[]): void {
  for (const text of texts) {
    G2Theme.initHtmlDivElement(text);
    text.style.fontSize = 24;
  }
}
