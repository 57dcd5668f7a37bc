import type { Stretched } from './stretch.worker';

/** A loaded picture: one look, or several bands of the same size (normal, pressed, selected). */
export class Texture {
  private readonly images: HTMLImageElement[] = [];
  /** Addresses of looks at other heights, or what draws them. */
  private readonly stretched = new Map<string, string | Promise<unknown>>();

  /** Addresses that a style sheet or an image element can load, one for each band. */
  constructor(
    readonly width: number,
    readonly height: number,
    readonly urls: readonly string[],
    /** How many pixels its files have for one of its own. */
    readonly density = 1,
  ) {}

  /** A picture with fewer bands shows its first for all others. */
  url(band = 0): string {
    return this.urls[band] ?? this.urls[0];
  }

  /** The picture for a canvas. Null while the browser still reads it: then `ready` is called later. */
  drawable(band: number, ready: () => void): HTMLImageElement | null {
    let image = this.images[band];
    if (!image) {
      this.images[band] = image = document.createElement('img');
      image.src = this.url(band);
    }
    if (image.complete) return image;
    for (const end of ['load', 'error']) image.addEventListener(end, ready, { once: true });
    return null;
  }

  /** Is there more than a glimmer, at parts of its width and height? Yes while nobody can tell. */
  showsAt(x: number, y: number, band = 0): boolean {
    const picture = this.drawable(band, () => {});
    const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
    const context = canvas.getContext('2d', { willReadFrequently: true });
    if (!picture?.naturalWidth || !context) return true;
    context.drawImage(picture, -Math.floor(x * picture.naturalWidth), -Math.floor(y * picture.naturalHeight));
    return context.getImageData(0, 0, 1, 1).data[3] > 127;
  }

  /**
   * The address of the picture at a height, with upper and lower borders that keep theirs. "" if it is too low for them,
   * or still being drawn: then `ready` is called later.
   */
  urlAtHeight(height: number, top: number, bottom: number, band: number, ready: () => void): string {
    if (height === this.height || !(top || bottom)) return this.url(band);
    if (height < top + bottom) return '';
    const key = `${height},${top},${bottom},${band}`;
    const known = this.stretched.get(key);
    if (typeof known === 'string') return known;
    const drawn = known ?? this.stretch(band, height, top, bottom).then(url => this.stretched.set(key, url));
    this.stretched.set(key, drawn);
    drawn.then(ready, () => {}); // without a worker the page goes on slicing it
    return '';
  }

  private async stretch(band: number, ...heights: number[]): Promise<string> {
    const [height, top, bottom] = heights.map(size => Math.round(size * this.density));
    const drawn = await drawStretched({ url: this.url(band), height, top, bottom });
    await decoded(drawn); // else elements would blink when they take it
    return drawn;
  }
}

let worker: Worker | undefined;

/** Gives the address of the drawing. */
function drawStretched(picture: Stretched): Promise<string> {
  worker ??= new Worker(new URL('./stretch.worker.ts', import.meta.url), { type: 'module' });
  const { port1, port2 } = new MessageChannel();
  worker.postMessage(picture, [port2]);
  return new Promise(resolve => {
    port1.onmessage = ({ data }) => resolve(data);
  });
}

async function decoded(url: string): Promise<HTMLImageElement> {
  const image = document.createElement('img');
  image.src = url;
  await image.decode();
  return image;
}
