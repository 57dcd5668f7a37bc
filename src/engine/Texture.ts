/** A loaded picture: one look, or several bands of the same size (normal, pressed, selected). */
export class Texture {
  private images: HTMLImageElement[] = [];

  /** Addresses that a style sheet or an image element can load, one for each band. */
  constructor(
    readonly width: number,
    readonly height: number,
    readonly urls: readonly string[],
  ) {}

  /** A picture with fewer bands shows its first for all others. */
  url(band = 0): string {
    return this.urls[band] ?? this.urls[0];
  }

  /** The picture as a canvas can draw it. Null while the browser still reads it: then `ready` is called later. */
  drawable(band: number, ready: () => void): HTMLImageElement | null {
    let image = this.images[band];
    if (!image) {
      this.images[band] = image = document.createElement('img');
      image.src = this.url(band);
    }
    if (image.complete && image.naturalWidth > 0) return image;
    image.addEventListener('load', ready, { once: true });
    return null;
  }
}
