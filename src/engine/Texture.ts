/** A loaded picture: one look, or several bands of the same size (normal, pressed, selected). */
export class Texture {
  /** Elements that keep the looks in the browser's memory, so that it needs not read the picture again. */
  private readonly images: HTMLImageElement[] = [];

  /**
   * Style classes by the way in which they show the picture: its address may hold the whole picture, too long to read
   * for every element.
   */
  readonly classes = new Map<string, string>();

  /** Addresses that a style sheet or an image element can load, one for each band. */
  constructor(
    readonly width: number,
    readonly height: number,
    readonly urls: readonly string[],
    /** Pixels of its files for each pixel of the stage. */
    readonly density = 1,
  ) {}

  /** The address of a band. A picture with fewer bands shows its first one for all others. */
  url(band = 0): string {
    return this.urls[band] ?? this.urls[0];
  }

  /** Lets the browser read the picture before it is shown: a screen that opens would wait for each of its pictures. */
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

  /**
   * Whether the picture shows more than a glimmer at a point, given as parts of its width and height. True while the
   * browser still reads it.
   */
  showsAt(x: number, y: number, band = 0): boolean {
    const picture = this.drawable(band, () => {});
    const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
    const context = canvas.getContext('2d', { willReadFrequently: true });
    if (!picture?.naturalWidth || !context) return true;
    context.drawImage(picture, -Math.floor(x * picture.naturalWidth), -Math.floor(y * picture.naturalHeight));
    return context.getImageData(0, 0, 1, 1).data[3] > 127;
  }
}
