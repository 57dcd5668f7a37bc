import { createView, sound } from 'engine';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2ViewMgr } from './ViewMgr';

/** The player's settings for this device, for all roles. They survive logout. */
export class G2SettingMgr extends Manager {
  static readonly SETTING_KEY_MUSIC_OPEN = 'MUSIC_OPEN';
  static readonly SETTING_KEY_SOUND_OPEN = 'SOUND_OPEN';
  /** True: payments take no unbound items out of the camp's boxes, because these can still be sold. */
  static readonly SETTING_KEY_BOX_CONSUME_EXCLUDE_UNBINDING = 'BOX_CONSUME_EXCLUDE_UNBINDING';

  static readonly SETTING_DEFAULT_VALUES: Record<string, unknown> = {
    MUSIC_OPEN: true,
    SOUND_OPEN: true,
    LANG: 'CN',
    BOX_CONSUME_EXCLUDE_UNBINDING: false,
  };
  static readonly SETTING_INIT_APPLY: Record<string, boolean> = {
    MUSIC_OPEN: true,
    SOUND_OPEN: true,
    LANG: false,
    BOX_CONSUME_EXCLUDE_UNBINDING: false,
  };

  private m_applyHandlers: Record<string, (value: unknown) => void> = {};

  /** Runs once, when the client starts. */
  init(): void {
    this.m_applyHandlers = {
      [G2SettingMgr.SETTING_KEY_MUSIC_OPEN]: isOpen => void (sound.musicVolume = isOpen ? 1 : 0),
      [G2SettingMgr.SETTING_KEY_SOUND_OPEN]: isOpen => void (sound.soundVolume = isOpen ? 1 : 0),
    };
    for (const [key, defaultValue] of Object.entries(G2SettingMgr.SETTING_DEFAULT_VALUES)) {
      if (this.getSetting(key) == null) this.setSetting(key, defaultValue);
      if (G2SettingMgr.SETTING_INIT_APPLY[key]) this.reapply(key);
    }
  }
  /** Phones turn the sound on again when the player comes back. */
  onResume(): void {
    this.reapply(G2SettingMgr.SETTING_KEY_MUSIC_OPEN);
    this.reapply(G2SettingMgr.SETTING_KEY_SOUND_OPEN);
  }
  private reapply(key: string): void {
    this.applySetting(key, this.getSetting(key));
  }

  getSetting(key: string): unknown {
    return LocalStorageMgr.inst().getModel()?.getSettingDic().get(key);
  }
  setSetting(key: string, value: unknown): void {
    const oldValue = this.getSetting(key);
    if (oldValue === value) return;
    LocalStorageMgr.inst().getModel()?.setSetting(key, value);
    LocalStorageMgr.inst().save();
    this.applySetting(key, value);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SETTING_CHANGE, [key, oldValue, value]);
  }
  applySetting(key: string, value: unknown): void {
    this.m_applyHandlers[key]?.(value);
  }

  showSettingDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.setting.SettingDialog'));
  }
}
