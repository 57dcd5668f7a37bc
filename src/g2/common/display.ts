import { type Dictionary, type HtmlText, isWhole, type Label } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';

/** Cells of a health bar: the first ones stand for fewer points than those after them. */
export function getHpGrid(maxHp: number): number {
  const [first, points, laterPoints, max] = (
    ['HPGrid1', 'HPGridInterval1', 'HPGridInterval2', 'HPGridMax'] as const
  ).map(key => G2DataMgr.inst().lookupGame(key) ?? 0);
  const beyond = maxHp - first * points;
  const cells = beyond < 0 ? Math.floor(maxHp / points) : first + Math.floor(beyond / laterPoints);
  return Math.min(cells, max);
}

export function setRoleNameLabelColor(nameLabel: Label | null | undefined, pk: number): void {
  if (!nameLabel) return Log.error('Common.setRoleNameLabelColor():null _nameLabel.');
  nameLabel.color = Const.getPKColor(Const.getPKStatus(pk));
}

/** For markup from servers: where a tag never ends, the text is reported and nothing shows. */
export function safeSetInnerHTML(div: HtmlText | null | undefined, markup: string): void {
  if (!div) return Log.error('Common.setInnerHTMLAndTrace():null _div');
  const isFine = isWhole(markup);
  div.innerHTML = isFine ? markup : '';
  if (!isFine) ClientInfo.send(Base.cutString(markup, 24, '...'));
}

/** For logs. */
export function itemCostsToString(costs: Dictionary<number, number> | null | undefined): string {
  if (!costs) return 'null';
  const lines = costs.keys.map((id, i) => `${G2DataMgr.inst().lookupItemName(id)} X ${costs.values[i]}\n`);
  return `长度:${costs.keys.length}\n${lines.join('')}`;
}

/** The name that a player has given, or else that of the kind. */
export function getFurnName(furnCfgID: number, customName: string | null | undefined): string {
  return customName || G2DataMgr.inst().lookupCampFurnName(furnCfgID);
}

// Folders that readers put before the names of pictures in tables.

export function itemIconPath(icon: string): string {
  return `item/icon/${icon}`;
}
export function getSpecialWeaponIconPath(icon: string): string {
  return `special_weapon/icon/${icon}`;
}
export function getSpecialWeaponPicPath(pic: string): string {
  return `special_weapon/pic/${pic}`;
}
export function framePathByQuality(quality: number): string {
  return `ui/skin_q${quality}.png`;
}
/** Small frames use the same picture, drawn smaller. */
export const framePathByQualitySmall = framePathByQuality;
