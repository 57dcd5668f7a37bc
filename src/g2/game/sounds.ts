import { GAudioMgr } from 'g/audio/GAudioMgr';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';

/** Apart from the game's manager, because the screens before the game play sounds, too. */
export function playSoundByAudioID(audioID: number): void {
  if (audioID <= 0) return;
  const audio = G2DataMgr.inst().lookupAudio(audioID);
  if (audio) GAudioMgr.playSound(audio.Url);
  else Log.error(`can't find audio config with id:${audioID}.`);
}
