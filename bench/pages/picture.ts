import { PICTURE, painted } from './painted';

async function show(): Promise<number> {
  const image = document.createElement('img');
  image.src = PICTURE;
  await image.decode();
  document.body.append(image);
  await painted();
  return performance.now();
}

/** Milliseconds after navigation. */
export const shown = show();
export const stage = { start() {} };
