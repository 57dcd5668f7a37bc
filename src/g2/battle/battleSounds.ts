import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { playSoundByAudioID } from 'g2/game/sounds';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';

export function playAttackSound(attacker: InfoBattleUnit): void {
  const weapon = attacker.getSelectWeaponCfgID();
  const audio = weapon ? G2DataMgr.inst().lookupItemEquip(weapon)?.AttackAudio : bareHandsAudio(attacker);
  if (audio && audio > 0) playSoundByAudioID(audio);
}
function bareHandsAudio(attacker: InfoBattleUnit): number | null | undefined {
  const { base } = attacker.getStaticDataInfo();
  if (base.type === Const.BATTLE_UNIT_TYPE_ROLE) return G2DataMgr.inst().lookupGame('BHAttackAudio');
  if (base.type !== Const.BATTLE_UNIT_TYPE_MONSTER) return null;
  return G2DataMgr.inst().lookupBattleUnit(base.getBattleUnitCfgID() ?? 0)?.AttackAudio;
}

export function playHurtSound(unit: InfoBattleUnit): void {
  const isMale = unit.getStaticDataInfo().getGender() === Const.GENDER_MALE;
  const audios = G2DataMgr.inst().lookupGame(isMale ? 'BattleDamageMaleSounds' : 'BattleDamageFemaleSounds');
  if (audios?.length) playSoundByAudioID(audios[Common.intRandWithRange(0, audios.length - 1)]);
}

export function playSkillSound(unit: InfoBattleUnit, slot: number): void {
  const asker = 'BattlePlayer.onBattleEventActionDone():';
  const skill = unit.getStaticDataInfo().getSkillBySlotID(slot);
  if (!skill) return Log.error(`${asker}null skillInfo in skillSlot:${slot}`);
  const row = G2DataMgr.inst().lookupSkill(skill.id);
  if (!row) return Log.error(`${asker}can't find skill config with id:${skill.id}.`);
  playSoundByAudioID(row.Audio);
}
