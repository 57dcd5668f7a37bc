import { type Picture, pictures, svg } from './draw/picture';
import { choiceDrawing, choices, partDrawing, parts } from './figures/parts';
import { battle } from './pictures/battle';
import { camp } from './pictures/camp';
import { EFFECT_SCALE, healFrames, hitFrames } from './pictures/effects';
import { tableIcons } from './pictures/icons';
import { nodeIcons, peopleIcons, regionIcons } from './pictures/map';
import { mist } from './pictures/mist';
import { places } from './pictures/places';
import { stage } from './pictures/stage';
import { ui } from './pictures/ui';

const single = (path: string, width: number, height: number, body: string): Picture => ({
  path,
  width,
  height,
  bands: [svg(width, height, body)],
});

const CHOICE = 60;
function figures(): Picture[] {
  return [
    ...parts.map(part => single(`avatar/${part.name}.png`, part.box[2], part.box[3], partDrawing(part))),
    ...choices
      .filter(choice => choice.icon)
      .map(choice => single(`nielian_icon/${choice.id}.png`, CHOICE, CHOICE, choiceDrawing(choice, CHOICE))),
    single(
      'nielian_icon/kong.png',
      CHOICE,
      CHOICE,
      '<path d="M16,16L44,44M44,16L16,44" stroke="#85775f" stroke-width="5"/>',
    ),
  ];
}

/** Pictures that are files of their own: large ones, and those of which a screen shows a few among many. */
export const files = (root: string): Picture[] => [
  ...places(),
  ...figures(),
  ...tableIcons(root).filter(picture => !picture.path.startsWith('tip_icon/')),
];

/** What each atlas holds. The first one is loaded before the account screens, the others before the game. */
export const atlases = (root: string): Record<string, Picture[]> => ({
  'res/atlas/ui.atlas': pictures('ui', ui),
  'res/atlas/stage.atlas': pictures('ui', stage),
  'res/atlas/camp.atlas': pictures('ui', camp),
  'res/atlas/battle_buff.atlas': pictures('ui', battle),
  'res/atlas/mist/map_icons.atlas': pictures('ui', mist),
  'res/atlas/tip_icon.atlas': tableIcons(root).filter(picture => picture.path.startsWith('tip_icon/')),
  'res/atlas/node/icon.atlas': pictures('node/icon', nodeIcons),
  'res/atlas/node/obj/icon.atlas': pictures('node/obj/icon', peopleIcons),
  'res/atlas/region/icon.atlas': pictures('region/icon', regionIcons),
  'res/atlas/effect/1.atlas': pictures('effect/1', hitFrames, EFFECT_SCALE),
  'res/atlas/effect/2.atlas': pictures('effect/2', healFrames, EFFECT_SCALE),
  // Nothing to show in these yet.
  'res/atlas/node/bg_thumb.atlas': [],
  'res/atlas/furn.atlas': [],
  'res/atlas/plants.atlas': [],
  'res/atlas/battle_poseffect.atlas': [],
  'res/atlas/recharge/icon.atlas': [],
  'res/atlas/talent.atlas': [],
  'res/atlas/monster_tide.atlas': [],
  'res/atlas/special_weapon/icon.atlas': [],
  'res/atlas/gene/slot_icon.atlas': [],
  'res/atlas/league/league_camp.atlas': [],
  'res/atlas/league/league_camp_building.atlas': [],
  'effect/test/test.json': [],
});
