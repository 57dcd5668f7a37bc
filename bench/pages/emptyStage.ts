/*
 * Puts one picture on the stage and, once it has loaded and been painted, resolves `shown`.
 */
import { Image, stage } from '../../src/engine';
import { PICTURE, painted } from './painted';

export { stage };

/** Milliseconds after navigation. */
export const shown = new Promise<number>(done => {
  const image = stage.addChild(new Image(PICTURE));
  image.once('loaded', null, async () => {
    await painted();
    done(performance.now());
  });
});
