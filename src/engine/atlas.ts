/**
 * An atlas file: JSON with the pictures of one area, each with its own PNG data, because a page can't slice or stretch
 * a part of a picture. Screens find them by their logical paths, like loose files, and need not know the difference.
 */
export interface AtlasFile {
  pictures: AtlasPicture[];
  /** For an animation: the paths of its frames in order, repeats allowed. Without it all pictures in their order. */
  frames?: string[];
}

export interface AtlasPicture {
  /** Logical path: "ui/btn_005.png". */
  path: string;
  /** Size of one band. */
  width: number;
  height: number;
  /** PNG data of each band in base64: one, or three for normal, pressed and selected. Their number is the band count. */
  bands: string[];
}

/** Checks a loaded file as a whole, so that a broken one leaves no half of its pictures behind. */
export function checkAtlas(file: unknown): AtlasFile {
  const { pictures, frames } = (file ?? {}) as Partial<AtlasFile>;
  if (!Array.isArray(pictures)) throw new Error('not an atlas: no list of pictures');
  const broken = pictures.findIndex(picture => !isPicture(picture));
  if (broken >= 0) throw new Error(`broken picture in an atlas: number ${broken}`);
  const known = new Set(pictures.map(picture => picture.path));
  const lost = Array.isArray(frames) ? frames.find(path => !known.has(path)) : undefined;
  if (lost !== undefined) throw new Error(`frame without a picture in an atlas: ${lost}`);
  return { pictures, frames: Array.isArray(frames) ? frames : undefined };
}

function isPicture(picture: Partial<AtlasPicture> | null): picture is AtlasPicture {
  return (
    !!picture &&
    typeof picture.path === 'string' &&
    picture.path !== '' &&
    picture.width! > 0 &&
    picture.height! > 0 &&
    Array.isArray(picture.bands) &&
    picture.bands.length > 0 &&
    picture.bands.every(band => typeof band === 'string')
  );
}
