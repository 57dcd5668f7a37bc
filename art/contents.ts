import { activity, activityScenes, packIcons } from './activity/pictures';
import { type Picture, pictures } from './draw/picture';
import { dressIcons } from './figures/dressIcons';
import { faceIcons, facePieces, figures } from './figures/pictures';
import { battle, groundEffects } from './pictures/battle';
import { camp } from './pictures/camp';
import { campCells, campGrounds, campMarks } from './pictures/campMap';
import { EFFECT_SCALE, healFrames, hitFrames } from './pictures/effects';
import { explore } from './pictures/explore';
import { flags } from './pictures/flags';
import { furniture, furnitureSkins, plantPictures } from './pictures/furniture';
import { gear } from './pictures/gear';
import { geneJars, genes } from './pictures/genes';
import { tableIcons } from './pictures/icons';
import { leagueHouses } from './pictures/league';
import { mail } from './pictures/mail';
import { mapParts, nodeIcons, regionIcons } from './pictures/map';
import { market, marketScenes } from './pictures/market';
import { mist, mistLand, mistRun } from './pictures/mist';
import { mistBuffs, mistNodeSigns, mistNodes, mistScenes, mistZones } from './pictures/mistPictures';
import { mistSigns } from './pictures/mistSigns';
import { outcome } from './pictures/outcome';
import { photos } from './pictures/people';
import { places } from './pictures/places';
import { roomGrounds, roomThumbs } from './pictures/rooms';
import { shop } from './pictures/shop';
import { skills } from './pictures/skills';
import { stage } from './pictures/stage';
import { territories, territory } from './pictures/territory';
import { tide } from './pictures/tide';
import { trade } from './pictures/trade';
import { trial } from './pictures/trial';
import { ui } from './pictures/ui';

/** Icons that come together in an atlas, by their folders. */
const ICONS_TOGETHER = ['tip_icon', 'talent'];
const iconsIn = (root: string, folder: string) => tableIcons(root).filter(({ path }) => path.startsWith(`${folder}/`));

/** Pictures that are files of their own: large ones, and those of which a screen shows few of many. */
export const files = (root: string): Picture[] => [
  ...places(),
  ...figures(),
  ...furniture(),
  ...furnitureSkins(),
  ...gear(),
  ...territories(),
  ...roomGrounds(),
  ...roomThumbs(),
  ...campGrounds(),
  ...tableIcons(root).filter(({ path }) => !ICONS_TOGETHER.includes(path.split('/')[0])),
  ...dressIcons(root),
  ...activityScenes(),
  ...marketScenes(),
  ...mistScenes(),
];

/** Whether screens with more pixels get a finer picture: interface and people do, painted places don't. */
export const isSharp = (path: string): boolean =>
  /^(res\/atlas\/(?!effect)|furn|node\/bg_thumb|item|skill|special_weapon|vehicle|knowledge|nielian_icon|avatar)/.test(
    path,
  );

/** The pictures in each atlas. The first one is loaded before the account screens, the others before the game. */
export const atlases = (root: string): Record<string, Picture[]> => ({
  'res/atlas/ui.atlas': pictures('ui', ui),
  'res/atlas/stage.atlas': pictures('ui', [
    ...stage,
    ...mapParts,
    ...explore,
    ...trade,
    ...mail,
    ...market,
    ...activity,
    ...genes,
    ...trial,
    ...territory,
    ...flags,
  ]),
  'res/atlas/camp.atlas': [...pictures('ui', [...camp, ...campMarks]), ...pictures('camp', campCells)],
  'res/atlas/battle_buff.atlas': pictures('ui', [...battle, ...outcome, ...skills]),
  'res/atlas/battle_poseffect.atlas': pictures('battle_poseffect', groundEffects),
  'res/atlas/mist/map_icons.atlas': [
    ...pictures('ui', [...mist, ...mistSigns]),
    ...pictures('mist/map_icons', mistZones),
  ],
  'res/atlas/mist/map.atlas': [...pictures('ui', mistRun), ...pictures('mist/map', mistLand)],
  'res/atlas/mist/node_pics.atlas': pictures('mist/node_pics', mistNodes),
  'res/atlas/mist/node_icons.atlas': pictures('mist/node_icons', mistNodeSigns),
  'res/atlas/mist/buff_icons.atlas': pictures('mist/buff_icons', mistBuffs),
  'res/atlas/tip_icon.atlas': iconsIn(root, 'tip_icon'),
  'res/atlas/talent.atlas': iconsIn(root, 'talent'),
  'res/atlas/node/icon.atlas': pictures('node/icon', nodeIcons),
  'res/atlas/node/obj/icon.atlas': photos(root),
  'res/atlas/region/icon.atlas': pictures('region/icon', regionIcons),
  'res/atlas/monster_tide.atlas': pictures('monster_tide', tide),
  'res/atlas/nielian/1.atlas': faceIcons('male'),
  'res/atlas/nielian/2.atlas': faceIcons('female'),
  'res/atlas/avatar/1.atlas': facePieces('male'),
  'res/atlas/avatar/2.atlas': facePieces('female'),
  'res/atlas/effect/1.atlas': pictures('effect/1', hitFrames, EFFECT_SCALE),
  'res/atlas/effect/2.atlas': pictures('effect/2', healFrames, EFFECT_SCALE),
  'res/atlas/plants.atlas': plantPictures(),
  'res/atlas/league/league_camp_building.atlas': pictures('league/league_camp_building', leagueHouses),
  // These have files of their own: a room shows few pieces of many, a list few rooms, a league's camp one ground.
  'res/atlas/furn.atlas': [],
  'res/atlas/node/bg_thumb.atlas': [],
  'res/atlas/league/league_camp.atlas': [],
  'res/atlas/recharge/icon.atlas': pictures('recharge/icon', [...shop, ...packIcons]),
  // Nothing to show in this yet.
  'res/atlas/special_weapon/icon.atlas': [],
  'res/atlas/gene/slot_icon.atlas': pictures('gene/slot_icon', geneJars),
  'effect/test/test.json': [],
});
