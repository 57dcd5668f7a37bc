/*
 * Draws what a figure carries in its fist, and its shield, as SVG strings in the coordinates of
 * the whole figure. A weapon is a chain of limbs, straps and seams in which later pieces cover
 * earlier ones, and all but the lantern are then turned around the fist by `held`. The weapons are
 * built once, when the module loads; the shield is built at each call. What reaches beyond the box
 * of its place in `places` does not show in the picture.
 */
import { circle, group, path } from '../draw/svg';
import { inked, limb, seam, strap } from './limb';

/** Weapons lie in the right fist at 318, 298, below its fingers. */
const held = (angle: number, drawing: string) => group(`rotate(${angle} 318 298)`, drawing);

/**
 * Names and colours are matched by position, so both lists have to keep the same order.
 */
const [WOOD, STEEL, IRON, LEATHER] = ['#95592e', '#59646a', '#2f3638', '#3a2c22'];
/**
 * The leather around a handle. It is 40 wide, far more than a shaft, and has to be passed as
 * `inside`, where `limb` cuts it to the outline: on the axe, whose shaft runs from 311 to 325, 14
 * of the 40 remain. Drawn by itself it would be a plain block.
 */
const WRAPPED = path('M300,330H340V382H300Z', LEATHER);

/**
 * Guns are drawn lying with the muzzle to the right, long tools upright, and `held` gives the
 * final slant. As y grows downwards, a negative angle lifts the muzzle: the rifle's end at 470,
 * 284 lies 152 right of the fist and 14 above it, and after -30 degrees comes to about 443, 210.
 * The weapon box ends at 449 on the right, so a longer barrel or another angle needs a check
 * against it. In a strap the last number is added to the width: 4 and 5 give a dark line of 9 with
 * 4 of colour on it.
 */
export const weapons = {
  rifle: held(
    -30,
    limb('M304,280L262,288L228,298L230,328L246,328L286,306H306Z', WOOD, { top: 2, inside: seam('M240,304v20', 0.5) }) +
      limb('M306,294H325L318,324L303,321Z', WOOD, { contour: 5 }) +
      // The lever reloads it.
      strap('M326,298Q334,318 350,314Q360,308 352,296', STEEL, 3, 6) +
      limb('M410,279H470V288H410Z', STEEL, { contour: 5 }) +
      limb('M358,275H424V294H358Z', WOOD, { contour: 5, top: 2, inside: seam('M372,285h36', 0.5) }) +
      limb('M298,271H362V297H298Z', STEEL, { top: 2, inside: seam('M306,284h30', 0.5) }) +
      limb('M456,266H462V280H456ZM306,258H350V270H306Z', IRON, { contour: 4.5 }),
  ),
  roadRifle: held(
    -30,
    seam('M252,312Q330,372 424,296', 1, 6, LEATHER) +
      limb('M306,280L266,286L226,298L229,330L246,329L288,304H306Z', '#6f4228', {
        top: 2,
        inside: path('M222,290H234V340H222Z', IRON) + seam('M250,300v22', 0.4),
      }) +
      limb('M304,293H322L314,322L300,318Z', '#6f4228', { contour: 5 }) +
      limb('M436,276H474V286H436Z', STEEL, { contour: 5 }) +
      limb('M352,274H440V295H352Z', '#6f4228', {
        contour: 5,
        top: 2,
        inside: path('M392,270h9v30h-9zM430,270h10v30h-10z', IRON),
      }) +
      limb('M330,294H354V310H334Z', IRON, { contour: 5 }) +
      limb('M298,270H356V296H298Z', STEEL, { top: 2, inside: seam('M306,282h44', 0.5) }) +
      // The bolt, and the glass above it.
      strap('M340,280L350,300', '#8d979a', 4, 5) +
      limb('M312,250H372V262H312Z', IRON, { contour: 5, top: 2, inside: path('M366,248H376V264H366Z', '#7cc8de') }) +
      limb('M322,260H328V272H322ZM354,260H360V276H354Z', IRON, { contour: 4 }),
  ),
  submachineGun: held(
    -12,
    strap('M302,272H256V306', STEEL, 4, 5) +
      limb('M306,284H326L330,322H306Z', LEATHER, { contour: 5 }) +
      limb('M356,284H376V344H358Z', IRON, { contour: 5, inside: seam('M360,300h14M360,316h14', 0.5) }) +
      limb('M390,268H432V278H390Z', STEEL, { contour: 5 }) +
      limb('M296,260H394V287H296Z', '#59646a', {
        top: 2,
        inside: path('M296,260H312V290H296Z', '#b53a26') + seam('M346,268h36M346,276h36', 0.5),
      }) +
      limb('M384,252H390V262H384Z', IRON, { contour: 4 }),
  ),
  axe: held(
    12,
    limb('M311,130H325V380H311Z', '#a5693a', { contour: 5, inside: seam('M318,150V370', 0.25) + WRAPPED }) +
      limb('M307,122Q348,106 366,132Q368,156 362,174Q344,156 307,162Z', '#a9b4b4', {
        top: 2,
        inside: path('M350,100L372,130V180L356,160Z', '#e4e8e2'),
      }) +
      limb('M303,124H332V160H303Z', '#b53a26', { contour: 5 }),
  ),
  /** A shorter axe for firewood, without paint. */
  hatchet: held(
    12,
    limb('M311,178H325L329,384H309Z', '#b98350', { contour: 5, inside: seam('M318,190V376', 0.25) }) +
      limb('M300,166L334,164L362,146Q374,172 364,206L334,194L300,196Z', '#6f7a7d', {
        top: 2,
        inside: path('M352,140L378,140V212L354,206Q362,174 352,140Z', '#c9d0cc'),
      }),
  ),
  /** No weapon, but held like one, and always upright. */
  lantern:
    strap('M298,346Q318,292 338,346', '#caa45a', 4, 5) +
    limb('M299,342H337L345,358H291Z', '#41606a', { contour: 5, top: 2 }) +
    limb('M297,358H339V410H297Z', '#ffdf8e', {
      contour: 5,
      inside: path('M307,408q-7,-20 11,-34q18,14 11,34z', '#fffbe6') + seam('M311,356V412M325,356V412', 0.8, 2.6),
    }) +
    limb('M291,410H345L351,424H285Z', '#41606a', { contour: 5, top: 2 }),
  bat: held(
    14,
    limb('M312,378H324L333,190Q335,122 318,114Q301,122 303,190Z', '#b98350', {
      side: -18,
      inside: WRAPPED + seam('M302,170H336M302,180H336', 0.4),
    }) + seam('M300,140l-14,-5M301,168l-15,1M335,150l14,-6M334,180l15,1M316,114v-14', 1, 5, '#c9d0cc'),
  ),
  crowbar: held(
    12,
    strap('M318,378V146Q318,118 340,118L352,128M318,378l-10,8', '#b53a26', 9) +
      seam('M314.5,366V150', 0.8, 2.6, '#ee8a6c'),
  ),
  /** For a way through thorns: broad towards its point. */
  machete: held(
    10,
    limb('M309,286L302,168Q300,136 316,112Q342,128 346,166Q346,204 330,240L328,286Z', '#8d979a', {
      contour: 5,
      inside: path('M318,100L352,120V200L334,244L332,290H322L322,236Q336,204 334,166Q330,138 314,122Z', '#e4e8e2'),
    }) +
      limb('M307,284H330L328,338Q334,350 326,358H308Q302,350 309,338Z', WOOD, {
        contour: 5,
        inside: seam('M314,300h1M322,300h1M315,322h1M322,322h1', 0.8, 4, '#e3d7b0'),
      }),
  ),
  revolver: held(
    -6,
    limb('M304,284L326,284L328,314L322,334H300Z', LEATHER, { contour: 5 }) +
      strap('M330,290Q346,306 352,288', STEEL, 3, 5) +
      limb('M322,262H402V276H360V290H322Z', STEEL, { top: 2, contour: 5, inside: seam('M366,270h30', 0.5) }) +
      limb('M334,259H362V291H334Z', '#8d979a', { top: 2, contour: 5, inside: seam('M336,270H360M336,280H360', 0.6) }) +
      limb('M320,252L332,262H316ZM392,256H400V264H392Z', STEEL, { contour: 4 }),
  ),
  bow: held(
    6,
    seam('M300,132L296,464', 1, 3, '#e3d7b0') +
      strap('M300,132Q316,140 326,176Q346,240 318,298Q346,356 322,420Q312,456 296,464', '#a5693a', 8) +
      strap('M322,276V320', LEATHER, 9, 5),
  ),
};

/**
 * The outline spans 274 to 394 and, with its curves, 196 to 450. Half the contour adds 3 on each
 * side, which leaves about 2 to the edges of the shield's box. `top: 4` moves the main colour down
 * by 3 + 4 = 7; the contour covers 3 of that, so 4 of light stay visible. The rivets are added
 * after the limb, hence neither cut nor covered, and sit 14 inside the sides.
 */
export function shield(): string {
  // Two slanting bands of light and a crack. The bands run from 190 to 470, past the shield at
  // both ends, and rely on `limb` to cut them.
  const glass =
    path('M270,190H304L284,470H262ZM330,190H348L318,470H300Z', '#ffffff', 'opacity=".2"') +
    seam('M350,250l-16,22l18,14l-24,34M352,286l24,8M334,272l-20,-6', 0.6, 3, '#1c2a2c');
  // A yellow plate on a dark one, which leaves a rim of 6 at the sides and 8 above and below. It
  // follows the glass in `inside`, so it covers the bands of light where they cross.
  const grip = path('M284,318H382V350H284Z', '#27343a') + path('M290,326H376V342H290Z', '#d9b45a');
  return (
    limb('M274,206Q334,186 394,206V420Q392,440 334,450Q276,440 274,420Z', '#6f8f92', { top: 4, inside: glass + grip }) +
    [
      [288, 216],
      [380, 216],
      [288, 424],
      [380, 424],
    ]
      .map(([x, y]) => circle(x, y, 4, '#d9d8cc', inked(2.4)))
      .join('')
  );
}
