import { circle, ellipse, faded, line, random, rect } from '../draw/svg';

/** Weather lies over a place's picture; the place itself stays as it is. */

const falling = (w: number, h: number, count: number, dark: number): string => {
  const r = random(4);
  const drops = Array.from({ length: count }, () => {
    const [x, y, l] = [r() * (w + 80), r() * h - 20, 16 + r() * 38];
    return `M${x.toFixed()},${y.toFixed()}l${(-l * 0.22).toFixed(1)},${l.toFixed()}`;
  });
  return rect(0, 0, w, h, '#12201f', `opacity="${dark}"`) + line(drops.join(''), '#b9d2d2', 1.6, 'opacity=".42"');
};
export const rain = (w: number, h: number): string => falling(w, h, 190, 0.34);
export const storm = (w: number, h: number): string => falling(w, h, 420, 0.5);

export function snow(w: number, h: number): string {
  const r = random(9);
  const flakes = Array.from({ length: 170 }, () =>
    circle(Math.round(r() * w), Math.round(r() * h), 1 + r() * 3.4, '#f2f4ee'),
  );
  return rect(0, 0, w, h, '#b9c4c4', 'opacity=".16"') + faded(0.8, flakes.join(''));
}

export const fog = (w: number, h: number): string =>
  [0.36, 0.5, 0.66, 0.84]
    .map((y, i) => ellipse(w * (i % 2 ? 0.7 : 0.3), h * y, w * 0.8, h * 0.13, '#c9cbb8', 'opacity=".2"'))
    .join('') + rect(0, 0, w, h, '#b4b6a4', 'opacity=".22"');

export const night = (w: number, h: number): string => rect(0, 0, w, h, '#060b12', 'opacity=".56"');
