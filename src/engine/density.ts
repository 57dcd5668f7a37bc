declare global {
  /** Pixels of the screen for each pixel of the stage, as one of `DENSITIES`. `start.js` has set it. */
  var pictureDensity: number | undefined;
}

/** Pictures of the interface exist in these densities: pixels for each one of the stage. */
export const DENSITIES = [1, 1.5, 2];

/** The name of a picture in another density: btn.png has btn@2.png beside it. */
export const atDensity = (path: string, density: number): string =>
  density === 1 ? path : path.replace(/\.\w+$/, `@${density}$&`);
