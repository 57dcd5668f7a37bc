/*
 * Ties the path of each large picture to its size and to the scene that draws it. A scene is a
 * function of width and height, and the table holds the functions themselves; `places` runs them.
 * Some entries are calls that take settings first and give back a scene, so one drawing can serve
 * several files: `bridge` fills node/bg/105.png as it is, and is handed to `clearing` for
 * node/fight/105.png. `stalls` goes another way and wraps `market`, which it draws at 750 by 728
 * and then moves and shrinks to fit a banner.
 */
import { type Picture, picture } from '../draw/picture';
import { group } from '../draw/svg';
import { chart } from '../genes/chart';
import { wayThrough, whatCounts } from '../mist/help';
import { city } from '../places/account';
import { arena } from '../places/arena';
import { bridge } from '../places/bridge';
import { camp } from '../places/camp';
import { cinema } from '../places/cinema';
import { clearing } from '../places/clearing';
import { clinic } from '../places/clinic';
import { dam } from '../places/dam';
import { den } from '../places/den';
import { factory } from '../places/factory';
import { farm } from '../places/farm';
import { ferry } from '../places/ferry';
import { fogGround } from '../places/fog';
import { funfair } from '../places/funfair';
import { garage } from '../places/garage';
import { farLights, lightOnBridge, litWindow, tenInTunnel } from '../places/lampStory';
import { leagueCamp } from '../places/leagueCamp';
import { mall } from '../places/mall';
import { market } from '../places/market';
import { mastOnSummit } from '../places/mast';
import { mine } from '../places/mine';
import type { Scene } from '../places/mood';
import { observatory } from '../places/observatory';
import { orchard } from '../places/orchard';
import { snowedPass } from '../places/pass';
import { platform } from '../places/platform';
import { quarry } from '../places/quarry';
import { road } from '../places/road';
import { school } from '../places/school';
import { shelter } from '../places/shelter';
import { shrine } from '../places/shrine';
import { station } from '../places/station';
import { lastEvening, lightAhead } from '../places/story';
import { tollGate } from '../places/tollGate';
import { trail } from '../places/trail';
import { tunnel } from '../places/tunnel';
import { waterTower } from '../places/waterTower';
import { fog, night, rain, snow, storm } from '../places/weather';
import { woods } from '../places/woods';
import { yard } from '../places/yard';

/** The middle of the market, for a banner. */
const stalls: Scene = w => group(`translate(-20,-232) scale(${w / 710})`, market(750, 728));

/** Large pictures, files of their own: path, width, height, drawing. */
const table: [path: string, width: number, height: number, scene: Scene][] = [
  ['account/bg.png', 750, 1334, city],
  ['account/game_list_bg.png', 750, 1334, road],
  ['role_list/bg.png', 750, 1334, shelter],
  ['node/bg/9.png', 750, 728, camp],
  ['node/bg/101.png', 750, 728, station],
  ['node/bg/102.png', 750, 728, school],
  ['node/bg/103.png', 750, 728, farm],
  ['node/bg/104.png', 750, 728, tollGate],
  ['node/bg/105.png', 750, 728, bridge],
  ['node/bg/107.png', 750, 728, factory],
  ['node/bg/201.png', 750, 728, market],
  ['node/bg/203.png', 750, 728, clinic],
  ['node/bg/301.png', 750, 728, woods],
  ['node/bg/106.png', 750, 728, waterTower],
  ['node/bg/202.png', 750, 728, platform],
  ['node/bg/204.png', 750, 728, mall],
  ['node/bg/205.png', 750, 728, tunnel],
  ['node/bg/206.png', 750, 728, funfair],
  ['node/bg/207.png', 750, 728, ferry],
  ['node/bg/208.png', 750, 728, cinema],
  ['node/bg/302.png', 750, 728, mastOnSummit],
  ['node/bg/303.png', 750, 728, mine],
  ['node/bg/304.png', 750, 728, orchard],
  ['node/bg/305.png', 750, 728, quarry],
  ['node/bg/306.png', 750, 728, snowedPass],
  ['node/bg/307.png', 750, 728, observatory],
  ['node/bg/308.png', 750, 728, dam],
  ['node/fight/105.png', 750, 728, clearing('dusk', bridge, 150)],
  ['node/fight/205.png', 750, 728, clearing('rain', tunnel, 150)],
  ['node/fight/207.png', 750, 728, clearing('river', ferry, 170)],
  ['node/fight/302.png', 750, 728, clearing('dawn', mastOnSummit, 80)],
  ['node/fight/308.png', 750, 728, clearing('green', dam, 160)],
  ['ui/battle_arena.png', 766, 598, arena],
  ['ui/big_bg_101.jpg', 750, 1334, garage],
  ['ui/gene_chart.jpg', 750, 921, chart],
  ['ui/pet_yard.jpg', 424, 480, yard],
  ['ui/pet_den.jpg', 435, 725, den],
  ['ui/pet_trail.jpg', 168, 572, trail],
  ['league/league_camp/bg.jpg', 750, 1000, leagueCamp],
  ['blackscreen/1.jpg', 750, 1334, lastEvening],
  ['blackscreen/2.jpg', 750, 1334, lightAhead],
  ['blackscreen/3.jpg', 750, 1334, lightOnBridge],
  ['blackscreen/4.jpg', 750, 1334, tenInTunnel],
  ['blackscreen/5.jpg', 750, 1334, litWindow],
  ['blackscreen/6.jpg', 750, 1334, farLights],
  ['ui/weather/rain.png', 750, 728, rain],
  ['ui/weather/storm.png', 750, 728, storm],
  ['ui/weather/snow.png', 750, 728, snow],
  ['ui/weather/fog.png', 750, 728, fog],
  ['ui/weather/night.png', 750, 728, night],
  ['ui/affair_bg.png', 750, 728, fogGround],
  ['ui/hdhb.png', 670, 250, stalls],
  ['ui/hdhb_2.png', 710, 1000, shrine(false)],
  ['ui/hdhb_3.png', 710, 1000, shrine(true)],
  ['ui/mist_help_1.png', 710, 500, wayThrough],
  ['ui/mist_help_2.png', 710, 500, whatCounts],
];

/**
 * The scenes are run anew at each call, and the pictures come out in the order of the table. Width
 * and height go both to the scene and to `picture`, so a drawing is laid out for the very size of
 * its file: the scene of ui/pet_trail.jpg gets 168 and 572. A scene may ignore one of them and
 * must then fit by itself. `stalls` reads only the width, and 670 / 710 scales the market by about
 * 0.94; another height in its row would not move or scale what it draws.
 */
export const places = (): Picture[] =>
  table.map(([path, width, height, scene]) => picture(path, width, height, scene(width, height)));
