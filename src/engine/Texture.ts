/** A loaded picture: one look, or several bands of the same size (normal, pressed, selected). */
export class Texture {
  /** By these the browser knows the looks: as long as they are there, it needs not read the picture again. */
  private readonly images: HTMLImageElement[] = [];

  /** Style classes by how they show it: an address may hold the whole picture, too long to read for every element. */
  readonly classes = new Map<string, string>();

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

  /** Lets the browser read it before it is shown: a screen that opens would wait for each of its pictures. */
  read(): void {
    for (let band = 0; band < this.urls.length; band++) this.image(band);
  }
  private image(band: number): HTMLImageElement {
    let image = this.images[band];
    if (!image) {
      this.images[band] = image = document.createElement('img');
      image.src = this.url(band);
    }
    return image;
  }

  /** The picture for a canvas. Null while the browser still reads it: then `ready` is called later. */
  drawable(band: number, ready: () => void): HTMLImageElement | null {
    const image = this.image(band);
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
}
