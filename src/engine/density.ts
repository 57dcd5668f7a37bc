declare global {
  /** How many pixels of the screen one of the stage takes, as one of `DENSITIES`. `start.js` has looked. */
  var pictureDensity: number | undefined;
}

/** Pictures of the interface exist with so many pixels for one of the stage. */
export const DENSITIES = [1, 1.5, 2];

/** A name for each: btn.png has btn@2.png beside it. */
export const atDensity = (path: string, density: number): string =>
  density === 1 ? path : path.replace(/\.\w+$/, `@${density}$&`);
