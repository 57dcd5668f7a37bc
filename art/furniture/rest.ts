/*
 * Draws the bed and the floor mat as strings of SVG markup. The bed is put together from helpers
 * for base, pillows, blanket, cat and lantern, most of which share the bed's coordinates and so
 * have to move together. Some levels add a part, others replace one, such as the pallet by a frame
 * or the striped blanket by a quilt. The mat works the same way with fewer parts.
 */
import { at, group, mix, path } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, box, cord, dark, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

/**
 * The quilt takes colours modulo 6, so the length must stay 6. The first row uses indexes 0, 2, 4,
 * 1, 3, 5, each colour once; every further row shifts by 3, so a patch never matches the one above
 * it.
 */
const PATCHES = ['#9c4a2f', '#6f7d52', '#c2964a', '#4f6f6c', '#b8a684', '#7d3a2a'];

/** Three rows of patches; the front one hangs down. */
function quilt(): string {
  // Each row starts where the last one ended, so no gap opens. The first two lie on the bed and
  // the third hangs from the edge at y 106.
  const rows = [
    [70, 87],
    [87, 106],
    [106, 140],
  ];
  // Runs from 0 at the far edge, y 70, to 1 at the near edge, y 106. The cap holds it at 1 below
  // that, so the hanging row falls straight instead of widening further.
  const near = (y: number) => Math.min(1, (y - 70) / 36);
  // Columns 0 to 6 are the seven edges of six patches. At y 70 they run from 118 to 266, at y 106
  // from 110 to 284, the same corners as in `BLANKET`; change one and the other must follow.
  const x = (column: number, y: number) => 118 - 8 * near(y) + (column * (148 + 26 * near(y))) / 6;
  return rows
    .flatMap(([top, foot], row) =>
      Array.from({ length: 6 }, (_, i) =>
        path(
          `M${x(i, top)},${top}H${x(i + 1, top)}L${x(i + 1, foot)},${foot}H${x(i, foot)}Z`,
          PATCHES[(i * 2 + row * 3 + (i > 2 ? 1 : 0)) % 6],
          'stroke="#000000" stroke-opacity=".25" stroke-width="1.6"',
        ),
      ),
    )
    .join('');
}

const BLANKET = 'M118,70H266L284,106V134Q262,143 240,135Q214,127 190,137Q162,145 136,135Q120,131 110,136V106Z';
/**
 * Level 1 has dull stripes, levels 2 and 3 red ones, and from level 4 the quilt covers the ground
 * colour. The shading comes last so that it falls on either cover, darkest where the cloth hangs.
 */
const blanket = (lv: number) =>
  part(
    BLANKET,
    lv < 4 ? '#75755a' : '#9c4a2f',
    (lv < 4
      ? path('M108,114H290V121H108ZM112,86H276V91H112Z', lv < 2 ? '#8f8c6e' : '#b4552f', 'opacity=".8"')
      : quilt()) +
      dark('M100,106H290V150H100Z', 0.24) +
      light('M110,103H284V107H110ZM118,70H266L268,74H116Z', 0.42) +
      dark('M118,70L110,106V140L126,134V106L132,70Z', 0.16),
  );

/**
 * The shape is already at its place on the bed, so x and y are just an offset: 0,0 is the front
 * pillow.
 */
const pillow = (x: number, y: number) =>
  at(
    x,
    y,
    part(
      'M42,94Q34,72 56,68L102,64Q118,68 112,88Q106,102 78,101Q50,104 42,94Z',
      '#e8dfc8',
      dark('M40,92Q76,104 114,84V110H40Z', 0.14) + ink('M52,84q8,4 14,2M98,76q-6,6 -12,6', 0.25),
    ),
  );
const rolledCoat = () =>
  part(
    'M44,78Q46,66 60,66H96Q110,70 108,84Q106,98 92,98H58Q42,94 44,78Z',
    '#6d5a3c',
    ink('M58,67V97M94,68V97', 0.5, 3),
  );

const pallet = () =>
  part(
    'M12,116H288V148H12Z',
    '#8a683f',
    dark('M12,126H288V139H12Z', 0.6) +
      [12, 78, 138, 198, 262].map(x => path(box(x, 126, 26, 13), '#6a4d2f')).join('') +
      ink('M12,126H288M12,139H288', 0.5),
  );
/**
 * From level 9 the dark gap and its slats give way to three drawers, so both tests must use the
 * same level. Drawers are 74 wide and 78 apart, which leaves 4 between them.
 */
const frame = (lv: number) =>
  part('M28,146h18v12h-18zM254,146h18v12h-18z', '#4d3522') +
  part(
    'M14,118H286V148H14Z',
    '#7d5633',
    lv < 9
      ? dark('M14,129H286V137H14Z', 0.55) +
          [14, 78, 138, 198, 262].map(x => path(box(x, 128, 24, 10), '#6a4729')).join('') +
          ink('M14,128H286M14,138H286', 0.5)
      : '',
  ) +
  since(9, lv, () =>
    [34, 112, 190].map(x => bit(box(x, 139, 74, 15), '#8e6339') + bit(box(x + 32, 143, 10, 5), '#d9b867')).join(''),
  );
const knob = (x: number, y: number) => bit(oval(x, y, 6.5), '#d9a94c');

/**
 * Drawn around its own origin. The bed moves it by 26,-12, which puts the top of the wire at
 * 50,-6, on the hook's arm that ends at x 52.
 */
const lantern = () =>
  glow(24, 22, 44, 0.75) +
  cord('M24,6V14', '#85907f') +
  bit('M14,14H34L37,20H11ZM12,36H36V41H12Z', '#4d5a55') +
  bit('M14,20H34V36H14Z', '#ffdf8e', light('M19,22H25V34H19Z', 0.9, '#ffffff'));

/** A cat, curled up at the foot end. */
const cat = () =>
  part(
    'M212,82Q208,58 236,56Q262,56 264,76Q264,90 244,92H224Q212,92 212,82Z',
    '#c08a4c',
    ink('M222,60l4,10M234,56l2,11M246,58l0,10', 0.4, 4),
  ) +
  bit('M206,76L204,62L213,67Q219,65 225,68L233,62L232,78Q228,90 217,89Q207,87 206,76Z', '#cb975a') +
  ink('M211,78q3,3 6,0M221,78q3,3 6,0', 0.8, 2.2) +
  bit('M264,78Q270,94 250,95H228Q222,92 228,88H246Q256,88 256,80Z', '#c08a4c');

const bed: Piece = {
  size: [300, 190],
  pivot: [150, 166],
  levels: 10,
  // The headboard comes before the pillows and the blanket after them, so the pillows are tucked
  // in. The cat lies on the blanket but goes before the footboard, which stands nearer. Knob and
  // hook come after the boards that carry them. The shift by 18 brings the base's lower edge from
  // y 148 to 166, the pivot.
  draw: lv =>
    at(
      0,
      18,
      shadow(150, 152, 148, 17) +
        (lv < 3 ? pallet() : frame(lv)) +
        part(
          'M18,106L36,70H266L282,106V122H18Z',
          '#cdbf9d',
          dark('M0,106H300V124H0Z', 0.2) + ink('M18,106H282', 0.35) + ink('M56,70L44,106V122M76,70L64,106V122', 0.2, 3),
        ) +
        since(3, lv, () =>
          part(
            lv < 10 ? 'M10,62Q10,50 20,40L32,30V106L12,152H10Z' : 'M8,52Q8,38 18,28L34,14V106L12,152H8Z',
            '#6a4729',
            ink('M22,40V126'),
          ),
        ) +
        since(5, lv, () => pillow(18, -9)) +
        (lv < 2 ? rolledCoat() : pillow(0, 0)) +
        blanket(lv) +
        since(6, lv, () =>
          group(
            'translate(148,78) rotate(4)',
            bit('M0,4L17,0L34,4L37,19L18,14L-3,19Z', '#a8372a', ink('M17,0V14', 0.5)),
          ),
        ) +
        since(10, lv, cat) +
        since(3, lv, () => part('M290,96Q290,88 284,80L272,68V108L286,152H290Z', '#6a4729')) +
        since(8, lv, () => knob(274, 66)) +
        since(7, lv, () => cord('M27,38V2Q27,-6 35,-6H52', '#85907f') + at(26, -12, lantern())),
    ),
};

/** A mat on the floor, its far end narrower. */
const rolledOut = (colour: string, trim: string) =>
  part(
    'M18,66L44,28H244L266,66Z',
    colour,
    path('M26,54L31,47H250L254,54Z', trim, 'opacity=".85"') +
      path('M38,37L41,33H242L244,37Z', trim, 'opacity=".85"') +
      light('M44,28H244L245,31H42Z', 0.4),
  ) + part('M16,66H268V72H16Z', mix(colour, '#000000', 0.35));
/**
 * x is the middle and y the foot. With y 44 and h 16 the wax ends at y 28, the tip of the flame is
 * at 15 and the glow is centred at 23.
 */
const candle = (x: number, y: number, h: number) =>
  glow(x, y - h - 5, 26, 0.8) +
  bit(`M${x - 5},${y - h}H${x + 5}V${y}H${x - 5}Z`, '#e8dfc8') +
  path(`M${x},${y - h - 13}q7,8 0,13q-7,-5 0,-13z`, '#ffd064', `stroke="${CONTOUR}" stroke-width="2"`);

const mat: Piece = {
  size: [290, 130],
  pivot: [142, 102],
  levels: 6,
  // The second mat of level 3 lies further back, so it is drawn first and the front mat covers its
  // near edge. The shift by 34 makes room for the plant of level 6, whose leaves reach y -23 and
  // so end up at 11.
  draw: lv =>
    at(
      0,
      34,
      shadow(142, 68, 138, 12) +
        since(3, lv, () => at(6, -30, rolledOut('#8f4029', '#d9a24e'))) +
        rolledOut('#4f7a74', '#c9d6b8') +
        since(
          2,
          lv,
          () =>
            part(
              'M52,36Q52,24 62,24H112Q121,26 121,38Q120,49 110,49H62Q52,48 52,36Z',
              '#d8c79c',
              ink('M66,25V48M74,25V48', 0.5, 3),
            ) + bit(oval(111, 37, 8, 11), '#b9a67a', ink(oval(111, 37, 3, 5))),
        ) +
        since(4, lv, () =>
          part(
            oval(226, 26, 25),
            '#b4552f',
            light('M208,14Q216,4 228,4Q220,12 214,24Z', 0.5, '#ffffff') + ink('M202,30Q226,42 250,28'),
          ),
        ) +
        since(5, lv, () => candle(20, 44, 16) + candle(33, 52, 11)) +
        since(
          6,
          lv,
          () =>
            cord('M158,12Q152,0 160,-8M158,2Q166,-4 172,-10', '#7d5633', 3.5) +
            part(oval(158, -12, 17, 10), '#6f9145') +
            part(oval(177, -15, 12, 8), '#7da24b') +
            bit('M142,10H174L169,24H147Z', '#a2402a'),
        ),
    ),
};

export const rest = { bed, mat };
