import { icon } from '../draw/icons';
import * as look from '../draw/looks';
import * as m from '../draw/materials';
import { type Look, one, type Row, three } from '../draw/picture';
import { at, circle, cut, faded, group, line, mix, path, rect, use } from '../draw/svg';
import { colour, type Ink, quality } from '../draw/tokens';
import { limb, within } from '../figures/limb';
import { coin } from './shop';

/** The banner over the main scene: camera strip, a lower field for the effect sign in its middle. */
const topBanner = one(
  ({ w, h }) =>
    rect(0, 0, w, h, use('deep')) +
    rect(0, 0, w, 52, '#000000', 'opacity=".35"') +
    line(`M0,52.5H${w}`, '#fff0cf', 1, 'stroke-opacity=".12"') +
    path('M330,52H494L484,187H340Z', '#000000', 'opacity=".22"') +
    path(`M0,187H330L342,195H482L494,187H${w}V${h}H0Z`, colour.void) +
    line(`M0,186H330L342,194H482L494,186H${w}`, colour.edge, 2, 'stroke-opacity=".8"') +
    m.strokes(18, 15, 24) +
    m.bolt(w - 18, 26),
);

const messageGround = one(
  ({ w, h }) =>
    rect(0, 0, w, h, colour.stage) + rect(0, 0, w, 16, use('shadeDown')) + line(`M0,${h - 1.5}H${w}`, '#000000', 3),
);

/** Tabs at the foot of the screen: they stand out of their picture below. */
const TABS = ['compass', 'knapsack', 'character', 'three-friends', 'shop'];
const bottomTab = three(({ w, h, band, index }) => {
  if (band !== m.SELECTED) {
    return m.plate(w, h + 4, { tone: 'deep', k: 14 }) + icon(36, 28, 76, TABS[index], 'dim') + m.state(w, h, band);
  }
  const glow = path(`M16,4H${w - 4}V64H4V16Z`, use('lit')) + rect(18, 3, w - 23, 5, colour.accent);
  return m.plate(w, h + 4, { k: 14 }) + glow + icon(32, 22, 86, TABS[index], 'amber');
});

/** Night over the stage; a node's picture is seen through the window. */
const stageMask = one(({ w, h }) => {
  const y = 478;
  const window = `M12,${y + 12}L24,${y}H${w - 11}V${h - 25}L${w - 23},${h - 13}H12Z`;
  return (
    path(`M0,0H${w}V${h}H0Z${window}`, colour.stage, 'fill-rule="evenodd"') +
    path(window, 'none', `stroke="${colour.edge}" stroke-opacity=".75" stroke-width="2"`)
  );
});

const card = (chosen = false): Look => (chosen ? look.lined('deep', 12, 3) : look.plate('deep'));

/** The corner of a sheet, folded over. */
const ear = (x: number, y: number) =>
  path(`M${x - 17},${y - 1}L${x - 1},${y - 17}H${x - 17}Z`, '#8d7c58') +
  path(`M${x - 17},${y - 3}L${x - 3},${y - 17}H${x - 17}Z`, '#efe3c3');
/** A strip of paper with something to read: thin edge, its light from above. */
const paper = (shaded: boolean) =>
  one(
    ({ w, h }) =>
      path(cut(0, 5, w - 4, h - 6, 16, 4), '#000000', 'opacity=".22"') +
      path(cut(0, 0, w - 4, h - 6, 16, 4), use('paperEdge')) +
      path(cut(2, 2, w - 8, h - 10, 15, 3), use('paper')) +
      ear(w - 4, h - 6) +
      (shaded ? path(cut(2, 2, w - 8, h - 10, 15, 3), '#5b4a2c', 'opacity=".22"') : ''),
  );

const corners = one(({ w, h }) => {
  const d = `M4,24V4H24M${w - 24},4H${w - 4}V24M${w - 4},${h - 24}V${h - 4}H${w - 24}M24,${h - 4}H4V${h - 24}`;
  return line(d, colour.void, 8) + line(d, colour.accent, 4);
});

/** The signs of life, food and energy. */
const PROPERTY_ICONS: [string, Ink][] = [
  ['hearts', 'red'],
  ['meat', 'food'],
  ['electric', 'water'],
];
const propertySign = one(({ w, h, index }) => {
  const size = w * 1.15; // the outlines leave a margin
  const [name, ink] = PROPERTY_ICONS[index];
  return icon((w - size) / 2, (h - size) / 2, size, name, ink, { contour: 34 });
});
const barColours = [colour.hp, colour.food, colour.energy];
/** A vessel, empty and full: one sees the full one from the bottom up to the property's value. */
const propertyVessel = (full: boolean) =>
  one(({ w, h, index }) => {
    const size = w * 0.8;
    const shape = cut(0, 0, w, h, 9, 3);
    return (
      path(shape, full ? barColours[index] : colour.cell) +
      path(shape, 'none', `stroke="${full ? colour.void : colour.line}" stroke-width="4"`) +
      icon((w - size) / 2, (h - size) / 2, size, PROPERTY_ICONS[index][0], full ? 'bone' : 'dim', { contour: 34 })
    );
  });
const propertyBar = one(({ w, h, index }) => m.filling(w, h, barColours[index]));

/** The role's effects: a heart in a hexagon, green, red or bright. */
const effectSign = (ground: string, glow: string, ink: Ink) =>
  one(({ w, h }) =>
    group(
      `scale(${w / 80},${h / 92})`,
      path('M40,0L78,22V70L40,92L2,70V22Z', colour.void) +
        path('M40,3L75,23.5V68.5L40,89L5,68.5V23.5Z', use('steelEdge')) +
        path('M40,7L71.5,25.5V66.5L40,85L8.5,66.5V25.5Z', ground) +
        circle(40, 46, 32, glow, 'opacity=".2"') +
        icon(15, 20, 50, 'heart-beats', ink, { contour: 0 }),
    ),
  );

const thermometer = one(({ w }) =>
  group(
    `scale(${w / 37}) translate(-5.5,-3)`,
    path('M19,9a5,5 0 0 1 10,0v13a9,9 0 1 1 -10,0z', '#efe4cb') +
      path('M22,14h4v11h-4z', '#b8452e') +
      circle(24, 29, 5.5, '#b8452e'),
  ),
);

const qualityFrames = one(({ w, index }) => m.qualityFrame(w, index + 1));
const gems = one(({ w, h, index }) =>
  path(
    `M${w / 2},1.5L${w - 1.5},${h / 2}L${w / 2},${h - 1.5}L1.5,${h / 2}Z`,
    mix(quality[index], '#ffffff', 0.25),
    `stroke="${colour.void}" stroke-width="2.5"`,
  ),
);
/** How well gear is made: a stripe for good work, two for the best. Cells show them very small. */
const rankStripes = one(({ index }) => {
  const stripes = index ? 'M6,14L15,6L24,14M6,25L15,17L24,25' : 'M6,20L15,11L24,20';
  return line(stripes, colour.void, 11) + line(stripes, index ? '#ffb52e' : '#f2efe4', 5.5);
});
const cell = one(({ w, h }) => m.cell(w, h));

const SLOTS = [
  'helmet',
  'steampunk-goggles',
  't-shirt',
  'gas-mask',
  'sleeveless-jacket',
  'kevlar-vest',
  'trousers',
  'knapsack',
  'walking-boot',
  'winchester-rifle',
  'revolver',
  'flash-grenade',
];
const slotCell = one(
  ({ w, h, index }) => m.cell(w, h) + faded(0.72, icon(w * 0.2, h * 0.2, w * 0.6, SLOTS[index], 'dim', { contour: 0 })),
);

/** Two links of a chain: the thing belongs to its owner. */
const link = one(({ w }) => {
  const d = 'M-1,-4.5h-6a4.5,4.5 0 0 0 0,9h6M1,4.5h6a4.5,4.5 0 0 0 0,-9h-6M-4,0h8';
  return group(
    `translate(${w / 2},${w / 2}) rotate(-40) scale(${w / 27})`,
    line(d, colour.contour, 7.5) + line(d, '#f0dfb6', 3),
    'stroke-linecap="round"',
  );
});

const cracks = one(({ w }) => {
  const d = 'M8,18L30,34L26,48L44,58M30,34L48,26L58,8M44,58L38,76L48,92M44,58L66,52L74,64L92,60M66,52L70,36L90,28';
  return group(
    `scale(${w / 98})`,
    line(d, colour.contour, 7, 'stroke-linejoin="round"') + line(d, colour.foe, 3.2, 'stroke-linejoin="round"'),
  );
});

const QUESTION =
  'M3,12Q3,1 15,1Q28,1 28,12Q28,19 19.5,22V26H10.5V17Q18,16 18,12.5Q18,9.5 15,9.5Q12,9.5 12,13.5H3ZM10,29.5H20V39H10Z';
/** The mark over people with a quest: to accept, to hand in. */
const questMark = (sign: string, fill: string) =>
  one(() =>
    group(
      'translate(2,2.6) scale(.87)',
      path(sign, colour.void, `stroke="${colour.void}" stroke-width="6" stroke-linejoin="round"`) +
        path(sign, fill) +
        path('M9,2.5H21.5L21,6H9.6Z', '#ffffff', 'opacity=".4"'),
    ),
  );

/** The ground behind a face: the dusk and a turned-up collar, or heads would float. */
const face = one(({ w, h }) =>
  within(
    cut(7, 7, w - 14, h - 14, 13, 4),
    rect(0, 0, w, h, '#504430') +
      circle(96, 46, 62, '#8d7a52', 'opacity=".8"') +
      circle(100, 40, 34, '#bba984', 'opacity=".45"') +
      limb('M-4,142L6,122Q24,112 42,108L52,96H88L98,108Q118,112 130,122L142,142Z', '#2b2721'),
  ),
);
/** The frame's hole is as large as the cut of the face behind it. Small ones stand 104 apart, so it leaves a margin. */
const faceFrame = one(({ w, h }) => {
  const hole = (d: number) => `M${d + 7},${d}H${w - d}V${h - d - 7}L${w - d - 7},${h - d}H${d}V${d + 7}Z`;
  return (
    path(cut(5, 5, w - 10, h - 10, 14, 5) + hole(14), colour.void, 'fill-rule="evenodd"') +
    path(cut(7, 7, w - 14, h - 14, 13, 4) + hole(11), use('steelEdge'), 'fill-rule="evenodd"')
  );
});

/** An ochre wall, lit from where people look: places cover it with their own picture. */
const photoBack = one(({ w, h }) => {
  const wall = `M14,14H${w - 18}V276H14Z`;
  const light = path(`M${w / 2},0H${w}V${h}H50Z`, '#ffdf9c', 'opacity=".16"') + circle(w - 64, 92, 116, use('lamp'));
  return (
    rect(6, 8, w - 8, h - 10, '#000000', 'opacity=".4"') +
    rect(2, 2, w - 8, h - 10, use('paper')) +
    rect(2.5, 2.5, w - 9, h - 11, 'none', 'stroke="#f4ead0" stroke-opacity=".8"') +
    within(wall, path(wall, '#8a6f45') + faded(0.6, light)) +
    path(wall, 'none', 'stroke="#5d4d34" stroke-opacity=".7" stroke-width="2"')
  );
});
/** The photo's paper, which covers the edges of its picture. */
const photoFront = one(
  ({ w, h }) =>
    path(`M0,4H${w}V${h}H0ZM13,40H${w - 13}V270H13Z`, use('paper'), 'fill-rule="evenodd"') +
    rect(1, 5, w - 2, h - 6, 'none', 'stroke="#f4ead0" stroke-opacity=".8" stroke-width="2"') +
    rect(12, 39, w - 24, 232, 'none', 'stroke="#5d4d34" stroke-opacity=".7" stroke-width="2"') +
    path(`M${w / 2 - 30},2L${w / 2 + 26},0L${w / 2 + 29},22L${w / 2 - 27},25Z`, '#d9bd7a', 'opacity=".8"'),
);

/** Icons of the weather: clear, rain, windy, cloudy, storm, fog, snow. */
const SKIES = ['sun', 'raining', 'windsock', 'sun-cloud', 'lightning-storm', 'fog', 'snowing'];
const weather = one(({ w, index }) => icon(0, 0, w, SKIES[index], 'bone', { contour: 0 }));

const swapButton = look.sign(look.stroked('M14,34H84L66,16M86,66H16L34,84', colour.title, 11), 'steel', 0.62);
const slotFrame = three(
  ({ w, h, band }) =>
    look
      .hollow(band === m.SELECTED ? colour.accent : colour.edge, band === m.SELECTED ? 4 : 2)
      .draw({ w, h, band, index: 0 }) +
    (band === m.PRESSED ? path(cut(3, 3, w - 6, h - 6, 12), '#000000', 'opacity=".3"') : ''),
);

/** Man above, woman below, and the chosen one lit. */
const GENDERS = [
  'M62,40L86,16M66,16H86V36M68,60a25,25 0 1 1 -50,0a25,25 0 1 1 50,0',
  'M50,58V92M33,76H67M75,34a25,25 0 1 1 -50,0a25,25 0 1 1 50,0',
];
const genderSwitch = three(({ w, h, band }) => {
  const size = w * 0.6;
  const sides = GENDERS.map((sign, i) => {
    const isChosen = i === (band === m.SELECTED ? 1 : 0);
    const picture = look.stroked(sign, isChosen ? colour.accent : colour.edge, 12)(size);
    return at(
      0,
      (i * h) / 2,
      (isChosen ? at(5, 5, m.plate(w - 10, h / 2 - 10, { k: 10 })) : '') +
        at((w - size) / 2, (h / 2 - size) / 2, picture),
    );
  });
  return m.plate(w, h, { tone: 'deep' }) + sides.join('') + m.state(w, h, band === m.SELECTED ? m.NORMAL : band);
});

/** Pictures of the main scene and the screens over it, which every player needs. */
export const stage: Row[] = [
  // Grounds
  ['top_banner_101', 750, 197, topBanner],
  ['main_msg_bg_102', 750, 264, messageGround],
  ['scroll_msg_bg', 750, 60, look.strip('deep', 4)],
  ['skin_node_bg_mask', 750, 1334, stageMask],
  ['p_106', 250, 155, card()],
  ['p_119 p_120', 147, 223, card()],
  ['p_118', 147, 223, card(true)],
  ['talk_6', 160, 160, paper(false)],
  ['talk_7', 160, 160, paper(true)],
  ['guide_click', 64, 64, corners],
  ['p_111', 330, 44, look.slantedStrip('#7c2418', '#e0805c')],
  ['bg_playerPos misc_101', 300, 64, look.strip()],
  ['title tbattle_map', 180, 48, look.strip()],
  ['top_rad_bg', 148, 42, look.inset()],

  // Buttons
  ['btn_bottom01 btn_bottom02 btn_bottom03 btn_bottom04 btn_bottom05', 149, 137, bottomTab],
  ['btn_home', 86, 86, look.iconSign('house')],
  ['btn_nearby_roles', 86, 86, look.iconSign('three-friends')],
  ['btn_mission', 86, 86, look.iconSign('notebook')],
  ['btn_camp', 86, 86, look.iconSign('camping-tent')],
  ['btn_create', 86, 86, look.iconSign('claw-hammer')],
  ['btn_exit', 86, 86, look.iconSign('exit-door')],
  ['btn_setting', 86, 86, look.iconSign('cog')],
  ['btn_mail', 80, 80, look.iconSign('envelope')],
  ['btn_sys_setting', 80, 80, look.iconSign('cog')],
  ['btn_activity_day7', 80, 80, look.iconSign('calendar', 'amber')],
  ['btn_activity_adv', 80, 80, look.iconSign('megaphone', 'amber')],
  ['btn_bmart', 80, 80, look.iconSign('trade')],
  ['btn_hdhb', 80, 80, look.iconSign('paper-lantern', 'red')],
  ['btn_special_affair', 80, 80, look.iconSign('magnifying-glass')],
  ['btn_guaji', 80, 80, look.iconSign('meat-hook')],
  ['btn_lmsl', 70, 70, look.iconSign('crossed-swords')],
  ['btn_chat_blue', 70, 44, look.iconSign('talk', 'bone', 'steel', 0.84)],
  ['btn6', 78, 78, look.iconSign('jeep')],
  ['btn_special_weapon', 78, 78, look.iconSign('dynamite', 'red')],
  ['btn_dress', 78, 78, look.iconSign('sleeveless-jacket', 'cloth')],
  ['btn5 btn_jnzj_qh', 84, 60, swapButton],
  ['btn_del', 60, 60, look.iconSign('trash-can')],
  ['btn_yes', 76, 76, look.sign(look.stroked(look.TICK, '#6fc04e'), 'steel', 0.62)],
  ['btn_no', 76, 76, look.sign(look.stroked(look.CROSS, '#e0563c'), 'steel', 0.62)],
  ['btn_edit', 40, 40, look.iconSign('pencil', 'bone', 'steel', 0.76)],
  ['btn8', 130, 130, slotFrame],
  ['check_gender', 80, 160, genderSwitch],

  // Bars
  ['progress_101_new', 130, 11, look.track()],
  ['progress_101_common_bar', 125, 7, look.bar('#a8a08c')],
  ['progress_hp_bar2 progress_hug_bar2 progress_eng_bar2', 125, 7, propertyBar],
  ['progress_102', 92, 9, look.plain(colour.void)],
  ['progress_102_bar', 88, 5, look.bar('#9fae6a')],
  ['progress_104', 589, 32, look.track()],
  ['progress_104_bar', 581, 24, look.bar(colour.accent)],

  // Cells and faces
  ['skin_q1 skin_q2 skin_q3 skin_q4 skin_q5', 108, 108, qualityFrames],
  ['skin_cell', 100, 100, cell],
  [SLOTS.map((_, i) => `slot_cell_bg_${i + 1}`).join(' '), 104, 104, slotCell],
  ['frame', 70, 70, cell],
  ['face_bg', 138, 138, face],
  ['face_frame', 138, 138, faceFrame],
  ['skin_dlg_pic_back2', 236, 316, photoBack],
  ['skin_dlg_pic_front2', 236, 316, photoFront],
  ['round_mask', 210, 130, one(({ w, h }) => rect(0, 0, w, h, '#ffffff', 'rx="14"'))],

  // Marks
  ['item_binding', 20, 20, link],
  ['equip_damage', 98, 98, cracks],
  ['icon_pj1 icon_pj2 icon_pj3 icon_pj4 icon_pj5', 19, 24, gems],
  ['equip_rank_2 equip_rank_3', 30, 30, rankStripes],
  ['weather_1 weather_2 weather_3 weather_4 weather_5 weather_6 weather_7', 30, 30, weather],
  ['top_weather', 30, 30, look.mark('sun-cloud', 'bone', 0)],
  ['top_time', 30, 30, look.mark('alarm-clock', 'bone', 0)],
  ['top_rad', 30, 30, look.mark('radioactive', 'amber', 0)],
  ['top_temp', 30, 30, thermometer],
  ['icon_101_hp icon_101_hug icon_101_eng', 27, 30, propertySign],
  ['property_hp_back property_hug_back property_eng_back', 40, 48, propertyVessel(false)],
  ['property_hp_front property_hug_front property_eng_front', 40, 48, propertyVessel(true)],
  ['buff_top', 66, 80, effectSign('#1c2a1c', '#6fae4a', 'plant')],
  ['buff_top_dec', 66, 80, effectSign('#2e1a16', '#d8482e', 'red')],
  ['buff_top_inc', 66, 80, effectSign('#2f2a16', '#f2a900', 'amber')],
  ['buf_inc', 40, 40, look.strokeMark('M50,80V28M22,52L50,24L78,52', '#6fc04e', 16)],
  ['buf_dec', 40, 40, look.strokeMark('M50,20V72M22,48L50,76L78,48', '#e0563c', 16)],
  ['monster_tide_waiting', 40, 40, look.mark('shambling-zombie')],
  ['monster_tide_running', 40, 40, look.mark('shambling-zombie', 'amber')],
  ['icon_misson1', 30, 40, questMark('M8,1H23L19.5,25H11.5ZM10.5,29H20.5V38.5H10.5Z', colour.accent)],
  ['icon_mission2', 30, 40, questMark(QUESTION, '#8fce6a')],
  ['team_leader', 30, 40, look.mark('round-star', 'amber')],
  ['wallet_1', 72, 72, coin],
  ['wallet_2', 72, 72, look.mark('ribbon-medal', 'amber')],
  ['arrow_002', 28, 28, look.strokeMark('M36,18L68,50L36,82', colour.accent, 15)],
  ['guide_array', 48, 40, look.strokeMark('M50,80V28M20,56L50,26L80,56', colour.accent, 18)],
  ['dead', 160, 200, look.mark('death-skull')],
  ['create_role', 80, 80, look.strokeMark(look.PLUS, colour.edge, 12)],
];
