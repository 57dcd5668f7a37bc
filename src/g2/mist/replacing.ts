import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2MistMgr } from './MistMgr';

// A role has one piece of gear for each slot, and one pet. Before another one replaces it, the player is asked.

const levelOf = (buffCfgID: number, lv: number) => G2DataMgr.inst().lookupMistBuffLv(buffCfgID, lv);

/** A piece that the role has at its highest level can't be taken again. */
export function lookupNextGear(buffCfgID: number) {
  const level = levelOf(buffCfgID, G2MistMgr.inst().buffLv(buffCfgID) + 1);
  const equip = level && G2DataMgr.inst().lookupItemEquip(level.EquipCfgID);
  return equip && { name: level.Name, slot: equip.Slot };
}
export function takeGear(buffCfgID: number, take: () => void): void {
  const next = lookupNextGear(buffCfgID);
  if (!next) return;
  const worn = G2MistMgr.inst().getEquipBuffWithSlot(next.slot);
  askBefore(take, '您当前已经有装备', worn === buffCfgID ? 0 : worn, next.name);
}
export function takePet(buffCfgID: number, take: () => void): void {
  const present = G2MistMgr.inst().getPetBuffCfgID();
  const next = levelOf(buffCfgID, G2MistMgr.inst().buffLv(buffCfgID) || 1);
  if (next) askBefore(take, '您当前已经拥有宠物', present === buffCfgID ? 0 : present, next.Name);
}

/** `present` is the buff that would be replaced; 0 for none. */
function askBefore(take: () => void, has: string, present: number, nextName: string): void {
  if (!present) return take();
  const level = levelOf(present, G2MistMgr.inst().buffLv(present));
  if (!level) return;
  const question = `${has}${TEXT(level.Name)}，是否获取并使用${TEXT(nextName)}替换它？`;
  G2ViewMgr.inst().showConfirmDialog('确认', question, '是', '否', null, (isSure: boolean) => {
    if (isSure) take();
  });
}
