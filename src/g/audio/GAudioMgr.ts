import { type Callback, call, loader, sound, Timer } from 'engine';

const entry = (url: string) => ({ url, type: 'sound' as const });

/** Background music and sound effects by file address. Files are loaded when they are first asked for. */
export class GAudioMgr {
  /** Seconds. */
  static s_defaultMusicDelay = 2;
  /** The music that was requested last, even while it loads or its start is put off. */
  private static s_currentMusic = '';
  private static s_musicDelayTimer: Timer | null = null;

  static preloadAudios(urls: string[], complete: Callback): void {
    loader.load(urls.map(entry), () => call(complete));
  }
  /** The callback comes at once when the file is there. */
  static loadAudio(url: string, complete: Callback): void {
    if (loader.get(url)) call(complete);
    else loader.load([entry(url)], () => call(complete));
  }

  /** Starts as soon as the file is there, unless other music was asked for by then. */
  static music(url: string, loops: number): void {
    GAudioMgr.s_currentMusic = url;
    GAudioMgr.loadAudio(url, () => {
      if (GAudioMgr.s_currentMusic !== url) return;
      if (loader.get(url)) sound.playMusic(url, loops);
      else GAudioMgr.s_currentMusic = ''; // the next request tries again
    });
  }

  /** 0 loops repeat without end. The old music stops at once, the new one starts after the delay. */
  static playMusic(url: string, loops = 0, delay = GAudioMgr.s_defaultMusicDelay): void {
    if (url === GAudioMgr.s_currentMusic) return;
    GAudioMgr.s_musicDelayTimer?.clearAll(GAudioMgr);
    sound.stopMusic();
    GAudioMgr.s_currentMusic = url;
    if (delay <= 0) return GAudioMgr.music(url, loops);
    GAudioMgr.s_musicDelayTimer ??= new Timer();
    GAudioMgr.s_musicDelayTimer.once(delay * 1000, GAudioMgr, GAudioMgr.music, [url, loops]);
  }

  static playSound(url: string): void {
    GAudioMgr.loadAudio(url, () => sound.playSound(url));
  }
}
