import { at, circle, line, path, rect } from '../draw/svg';
import { lantern } from './market';
import { fir, lamp, rubble } from './nature';

const ROOF = '#252f33';

/** Roofs with raised corners, one above the other. */
const roof = (x: number, y: number, w: number, h: number) =>
  path(
    `M${x - w / 2},${y}Q${x - w * 0.36},${y - 6} ${x - w * 0.28},${y - h}H${x + w * 0.28}Q${x + w * 0.36},${y - 6} ${x + w / 2},${y}L${x + w / 2 - 8},${y + 12}H${x - w / 2 + 8}Z`,
    ROOF,
  ) +
  line(`M${x - w * 0.28},${y - h}H${x + w * 0.28}`, '#51646a', 5) +
  line(`M${x - w / 2 + 8},${y + 11}H${x + w / 2 - 8}`, '#0f1517', 3);

/** A temple on its hill at night. With the lamps lit, the festival has begun. */
export const shrine =
  (lit: boolean) =>
  (w: number, h: number): string => {
    const x = w / 2;
    const glow = lit ? '#f0b455' : '#1a2124';
    const doors = [-118, -40, 38, 116].map(
      d =>
        rect(x + d - 30, 458, 60, 112, glow) +
        line(
          `M${x + d - 30},496h60M${x + d - 30},532h60M${x + d},458v112M${x + d - 15},458v112M${x + d + 15},458v112`,
          '#2a1d16',
          3,
        ),
    );
    const steps = Array.from({ length: 12 }, (_, i) =>
      rect(x - 70 - i * 13, 586 + i * 22, 140 + i * 26, 22, i % 2 ? '#2a3133' : '#333c3e'),
    );
    const lanterns = [0, 1, 2, 3].flatMap(i =>
      [-1, 1].map(side => {
        const [lx, ly] = [x + side * (130 + i * 34), 610 + i * 62];
        return (
          line(`M${lx},${ly + 20}v54`, '#1a1310', 6) +
          (lit
            ? lantern(lx, ly, 0.9 + i * 0.12)
            : at(
                lx,
                ly,
                path('M-15,0a15,16 0 1 1 30,0a15,16 0 1 1 -30,0z', '#4a2a22') +
                  path('M-8,-18h16v4h-16zM-8,14h16v4h-16z', '#1a1310'),
              ))
        );
      }),
    );
    return [
      rect(0, 0, w, h, '#10191d'),
      circle(w * 0.76, 150, 44, '#d9dcc9', 'opacity=".9"'),
      circle(w * 0.76, 150, 130, '#d9dcc9', 'opacity=".06"'),
      path(`M-10,520Q${x},300 ${w + 10},520V${h}H-10Z`, '#18242a'),
      [40, 110, 170, w - 170, w - 100, w - 36]
        .map((at, i) => fir(i + 5, at, 560, 250 + ((i * 67) % 90), '#142026'))
        .join(''),
      rect(x - 190, 440, 380, 146, '#3a241c'),
      roof(x, 330, 330, 60),
      rect(x - 110, 342, 220, 62, '#3a241c'),
      lit ? lamp(x, 480, 260) : '',
      roof(x, 440, 500, 66),
      ...doors,
      rect(x - 210, 570, 420, 18, '#3f484a'),
      ...steps,
      ...lanterns,
      rubble(8, w, h - 90, t => 60 * Math.abs(t - 0.5), '#0b1012', { step: 30, weeds: 2.4, floor: h }),
    ].join('');
  };
