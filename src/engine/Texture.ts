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
    drawn.then(ready, () => {}); // without a canvas the page goes on slicing it
    return '';
  }

  private async stretch(band: number, newHeight: number, top: number, bottom: number): Promise<string> {
    await leisure();
    const picture = await decoded(this.url(band));
    const { naturalWidth: width, naturalHeight } = picture;
    const [height, above, below] = [newHeight, top, bottom].map(size => Math.round(size * this.density));
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    // Read back at once, it need not go through the graphics card.
    const context = canvas.getContext('2d', { willReadFrequently: true })!;
    const draw = (from: number, size: number, to: number, newSize: number) =>
      context.drawImage(picture, 0, from, width, size, 0, to, width, newSize);
    draw(0, above, 0, above);
    draw(above, naturalHeight - above - below, above, height - above - below);
    draw(naturalHeight - below, below, height - below, below);
    const file = await new Promise<Blob | null>(done => canvas.toBlob(done));
    const drawn = URL.createObjectURL(file!);
    await decoded(drawn); // else elements would blink when they take it
    return drawn;
  }
}

/** When the page has nothing else to do: a large picture takes a phone as long as a whole screen. */
function leisure(): Promise<unknown> {
  return new Promise(resolve => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(resolve, { timeout: 1000 });
    else setTimeout(resolve, 100);
  });
}

async function decoded(url: string): Promise<HTMLImageElement> {
  const image = document.createElement('img');
  image.src = url;
  await image.decode();
  return image;
}
