import { timer } from './Timer';

/** Seconds without a byte after which nothing more is expected. */
const PATIENCE = 10;
/** Seconds for a whole picture: the page doesn't tell how much of it has come. */
const PICTURE_PATIENCE = 30;

/** The network failed or fell silent, or the server can't serve now: another try may help. */
export class LostFile extends Error {}

/** How files of the client come in. Tests put their own in its place. */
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
    throw new (status < 500 ? Error : LostFile)(`${url}: HTTP ${status}`);
  },
  /** Resolves with the picture's size. */
  async image(url: string): Promise<{ width: number; height: number }> {
    const image = document.createElement('img');
    image.src = url;
    const silence = new Silence(PICTURE_PATIENCE, () => image.removeAttribute('src'));
    await image.decode().finally(() => silence.end());
    return { width: image.naturalWidth, height: image.naturalHeight };
  },
};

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

/** Counts seconds in which nothing comes. Those without frames don't count: the phone was asleep. */
class Silence {
  private _seconds = 0;

  constructor(
    private readonly _patience: number,
    private readonly _giveUp: () => void,
  ) {
    timer.loop(1000, this, this._tick);
  }
  broken(): void {
    this._seconds = 0;
  }
  end(): void {
    timer.clear(this, this._tick);
  }
  private _tick(): void {
    if (++this._seconds === this._patience) this._giveUp();
  }
}
