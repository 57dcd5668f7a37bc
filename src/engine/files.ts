import { host } from './host';
import { timer } from './Timer';

/** Seconds without any data after which a file is given up. */
const PATIENCE = 10;
/** The same for a picture: the page only tells when the whole picture has come. */
const PICTURE_PATIENCE = 30;
/** Files with a version in their names: `ui/logo.0a1b2c3d.png`, `assets/game-aB1_cD2e.js`. */
const VERSIONED = /(\.[\da-f]{8}\.\w+|-[\w-]{8}\.js)$/;

/** Statuses of servers for missing files. Some stores answer that nobody may read them. */
const GONE = [403, 404, 410];

/** The network failed or fell silent, or the server can't answer now: another try may help. */
export class LostFile extends Error {}

/** The ways to fetch files. Tests put their own in their place. */
export const files = {
  async text(url: string): Promise<string> {
    const request = new AbortController();
    const silence = new Silence(PATIENCE, () => request.abort());
    let status: number;
    try {
      const answer = await fetch(url, { signal: request.signal });
      if (answer.ok) return await read(answer, silence);
      status = answer.status;
    } catch (error) {
      throw new LostFile(`${url}: ${error}`);
    } finally {
      silence.end();
    }
    const isGone = GONE.includes(status);
    if (isGone && VERSIONED.test(url)) host.onOutdated?.();
    throw new (isGone ? Error : LostFile)(`${url}: HTTP ${status}`);
  },
  /** Resolves with the picture's size. */
  async image(url: string): Promise<{ width: number; height: number }> {
    const image = await picture(url).catch(async () => {
      await files.text(url); // throws the reason, or loads it after all
      return picture(url);
    });
    return { width: image.naturalWidth, height: image.naturalHeight };
  },
};

async function picture(url: string): Promise<HTMLImageElement> {
  const image = document.createElement('img');
  image.src = url;
  const silence = new Silence(PICTURE_PATIENCE, () => {
    image.src = 'data:,'; // without any address `decode` would never end
  });
  await image.decode().finally(() => silence.end());
  silence.broken();
  return image;
}

async function read(answer: Response, silence: Silence): Promise<string> {
  const reader = answer.body!.getReader();
  const decoder = new TextDecoder();
  let text = '';
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return text + decoder.decode();
    text += decoder.decode(value, { stream: true });
    silence.broken();
  }
}

/** All fetches under way: a browser has six at a time, and the others queue. */
const silences = new Set<Silence>();

/** Counts the seconds in which no data of any file come. Seconds without frames don't count: the phone was asleep. */
class Silence {
  private _seconds = 0;

  constructor(
    private readonly _patience: number,
    private readonly _giveUp: () => void,
  ) {
    silences.add(this);
    timer.loop(1000, this, this._tick);
  }
  broken(): void {
    for (const silence of silences) silence._seconds = 0;
  }
  end(): void {
    silences.delete(this);
    timer.clear(this, this._tick);
  }
  private _tick(): void {
    if (++this._seconds === this._patience) this._giveUp();
  }
}
