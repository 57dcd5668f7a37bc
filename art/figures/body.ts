/*
 * Draws the undressed figure as SVG text, from the shadow on the ground to the trunk and arms, in
 * one shared set of coordinates where later pieces paint over earlier ones. A single transform
 * makes women slimmer: it squeezes x around 237.5 and leaves heights alone. `body` already applies
 * it to the trunk, but the arms come back unfitted, so callers pass the arms through `onBody` and
 * must not do the same with `body`.
 */
import { ellipse, group, path, use } from '../draw/svg';
import { darker, limb, patch, SKIN_SHADE, seam } from './limb';
import type { Gender } from './parts';

/** Fits what is drawn for a man's trunk and arms to the figure: women are slimmer. Legs and boots are shared. */
export const onBody = (gender: Gender, drawing: string): string =>
  gender === 'male' || !drawing ? drawing : group('translate(19,0) scale(.92,1)', drawing);

/**
 * The document that holds this must define the `soft` gradient. The ellipse spans y 624 to 684,
 * around the soles at 656.
 */
export const shadow = (): string => ellipse(238, 654, 190, 30, use('soft'));

/** Strips of cloth in place of shoes. */
const binding = (x: number) =>
  seam(`M${x - 8},578l64,-8M${x - 8},596l64,-8M${x - 8},614l64,-8M${x - 8},632l64,-6`, 0.35);

/** The undressed figure. Its torn trousers disappear under whole ones. */
export function body(gender: Gender, skin: string): string {
  const [cloth, wrap] = ['#5d6f76', '#c9b78c'];
  // Both bare legs come before the bindings, since the cloth has to lie on the skin. One leg and
  // its binding are darkened, which keeps the two legs apart.
  const feet =
    limb(
      'M178,470H216Q220,530 212,600V624Q224,634 236,642Q242,654 232,656H168Q164,636 172,612Q166,540 178,470Z',
      darker(skin, 0.22),
    ) +
    limb(
      'M268,470H306Q314,530 312,600V622Q328,632 342,640Q350,654 340,656H266Q262,636 271,612Q262,540 266,470Z',
      skin,
      { side: -34 },
    ) +
    limb('M172,566H213V624Q225,634 236,642L234,648H169Q166,630 173,612Z', darker(wrap), {
      contour: 5,
      inside: binding(174),
    }) +
    limb('M269,566H315V622Q328,632 340,640L338,646H266Q263,630 271,612Z', wrap, {
      contour: 5,
      side: -34,
      inside: binding(270),
    });
  // Stitches straddle the rim of the patch: the first runs from x 268 to 276, across an edge near
  // 272.
  const mended =
    patch('M272,424L304,420L307,456L276,460Z', '#a06a3a') +
    seam('M268,430l8,0M268,444l9,0M302,430l8,-1M304,446l8,0M246,372Q262,372 270,362', 0.5, 2.6);
  // The hems zigzag between y 498 and 518 while the legs start at 470, so skin shows in the
  // notches.
  const trousers =
    limb(
      'M184,342L236,342L233,404Q226,452 216,500L210,516L200,506L192,518L182,508L172,516Q172,420 184,342Z',
      darker(cloth),
    ) +
    limb('M228,342L299,342Q308,400 307,450L309,498L300,516L291,504L282,518L273,506L264,512Q257,448 243,398Z', cloth, {
      side: -40,
      inside: mended,
    });
  return feet + trousers + trunk(gender, skin);
}

export function trunk(gender: Gender, skin: string): string {
  const drawing = limb('M219,124H258V152Q282,158 298,174V230H178V176Q204,164 219,152Z', skin, {
    side: -70,
    inside:
      path('M210,120H264V150Q240,176 212,146Z', SKIN_SHADE, 'opacity=".35"') +
      seam('M206,178Q224,180 233,190M278,176Q262,180 253,189', 0.5, 2.8, SKIN_SHADE),
  });
  return onBody(gender, drawing);
}

/**
 * Line width of both hands; the thumb across the fist is painted last with a thinner one, 3.
 */
const FINGERS = { contour: 5 };

/** The left hand hangs open, its thumb forward. */
export const leftArm = (skin: string): string =>
  limb('M148,303Q143,274 146,252L156,212Q163,178 190,172|L201,214L181,258Q175,276 172,303', skin, { side: -27 }) +
  limb(
    'M172,300Q181,306 185,320Q186,328 180,327Q174,324 171,317L171,334Q169,346 157,346Q145,344 145,328Q144,312 148,300',
    skin,
    { ...FINGERS, inside: seam('M153,327v15M162,329v14', 0.75, 2.6, SKIN_SHADE) },
  );

/** The right hand is a fist that may hold something. */
export const rightArm = (skin: string): string =>
  limb('M334,288Q345,264 340,246L327,210Q318,177 289,171|L286,218L303,250Q309,264 306,284', skin, { side: -36 }) +
  limb(
    'M308,281Q330,276 336,288Q341,304 332,315Q322,321 307,317Q299,316 301,309Q296,306 299,300Q295,296 299,291Q296,283 308,281Z',
    skin,
    {
      ...FINGERS,
      inside:
        seam('M300,291.5H319M299,300.5H320M301,309H318', 0.75, 2.6, SKIN_SHADE) +
        path('M330,276H344V320H326Z', SKIN_SHADE, 'opacity=".2"'),
    },
  ) +
  limb('M334,291Q326,279 309,277Q301,277 302,283Q304,288 313,288Q320,291 324,298', skin, { contour: 3 });
