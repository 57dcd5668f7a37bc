import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2Theme } from 'g2/Theme';

/** The present occupation of a pet. */
export interface PetStatus {
  isActive: boolean;
  /** The pet is out: on its way until `endTime`, or back with its finds. */
  isOut: boolean;
  isBack: boolean;
  endTime: number;
  nodeID: number;
}
export function petStatus({ id }: InfoPet): PetStatus {
  const pets = G2PetMgr.inst().getRolePetsInfo();
  const goout = pets?.gooutRecords.get(id);
  const endTime = goout ? goout.startTime + (G2DataMgr.inst().lookupGame('PetGooutTime') ?? 0) : 0;
  const isOut = endTime > Common.getEstimateServerTime();
  const isActive = !goout && pets?.activePet === id;
  return { isActive, isOut, isBack: !!goout && !isOut, endTime, nodeID: goout?.nodeID ?? 0 };
}

/** Whether the active pet can fight, and if not, the reason. */
export function fightStatus({ hp, food }: InfoPet): { canFight: boolean; text: string; color: string } {
  const needed = G2DataMgr.inst().lookupGame('PetBattleConsumeFood') ?? 0;
  if (hp > 0 && food >= needed) {
    return { canFight: true, text: TEXT('@C_TABVIEWROLEPET_REFRESH1'), color: '#fba626' };
  }
  const reason = hp > 0 ? TEXT_F('@C_TABVIEWROLEPET_REFRESH2', needed) : TEXT('@C_TABVIEWROLEPET_REFRESH3');
  return { canFight: false, text: reason, color: G2Theme.COLOR_UNFULLFILL };
}
