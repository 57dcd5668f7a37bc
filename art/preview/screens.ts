/*
 * Puts game screens together as HTML strings out of absolutely placed pictures and texts. `kit`
 * binds the controls to a `pictureOf`, which turns a path and a band into a URL, and each entry of
 * `screens` makes its own kit and joins what it returns. Later pieces lie over earlier ones.
 * `figures` also needs `doll`, which stacks the parts of a figure by their ids.
 */
import { grid } from '../../src/ui/skins';
import { avatars, parts, wears } from '../figures/parts';

type PictureOf = (path: string, band: number) => string;

interface Place {
  w?: number;
  h?: number;
  band?: number;
  more?: string;
}

/** The controls of a screen, as plain as a picture needs them. */
const kit = (pictureOf: PictureOf) => {
  const image = (x: number, y: number, path: string, { w, h, band = 0, more = '' }: Place = {}) => {
    // Keys in `grid` lack the `ui/` and the ending: `ui/tab_107.png` is looked up as `tab_107`. A
    // picture without an entry is shown as a plain image.
    const slices = grid[path.replace(/^ui\/|\.png$/g, '') as keyof typeof grid];
    const url = pictureOf(path, band);
    // A width or height of 0 counts as not given, and the picture keeps its own size in that
    // direction.
    const size = `${w ? `width:${w}px;` : ''}${h ? `height:${h}px;` : ''}`;
    if (!slices || !w) return `<img src="${url}" style="left:${x}px;top:${y}px;${size}${more}">`;
    // For slices of `10,20,10,20` this gives `10px 20px 10px 20`, and the template adds the last
    // `px`. Corners thus keep their size while edges and middle stretch to the box.
    const borders = slices.split(',').join('px ');
    return `<div style="left:${x}px;top:${y}px;${size}border:0 solid transparent;border-image:url(${url}) ${slices.replaceAll(',', ' ')} fill/${borders}px;${more}"></div>`;
  };
  const ui = (x: number, y: number, name: string, place?: Place) => image(x, y, `ui/${name}.png`, place);
  // `more` comes last in the style so that it can override the defaults. `words` go in as markup,
  // which the underlined agreement relies on.
  const text = (x: number, y: number, w: number, words: string, more = '') =>
    `<div style="left:${x}px;top:${y}px;width:${w}px;font-size:20px;color:#cabdad;white-space:pre-line;${more}">${words}</div>`;
  // The line height equals the button's height, which centres a single line of text.
  const button = (x: number, y: number, w: number, h: number, name: string, label: string, size = 24) =>
    ui(x, y, name, { w, h }) +
    text(
      x,
      y,
      w,
      label,
      `font:bold ${size}px/${h}px 'Noto Sans CJK SC';color:#dacbb9;text-align:center;text-shadow:1px 1px #000,-1px -1px #000,1px -1px #000,-1px 1px #000`,
    );

  /** A figure as the game puts it together: conflicts first, then layer by layer. */
  const doll = (x: number, y: number, scale: number, ids: number[]) => {
    // Avatars can share parts, and the set keeps each part once. An id unknown to `avatars` throws
    // here, one unknown to `parts` a step later, when its `hides` is read.
    const kept = [...new Set(ids.flatMap(id => avatars.find(avatar => avatar.id === id)!.parts))].map(
      id => parts.find(part => part.id === id)!,
    );
    // Collected from all parts before any is dropped, so a hidden part still hides others: if A
    // hides B and B hides C, only A is left.
    const hidden = new Set(kept.flatMap(part => part.hides));
    // The sort is stable, so parts on the same layer keep the order of the ids, and the later one
    // lies on top.
    const layers = kept.filter(part => !hidden.has(part.id)).sort((a, b) => a.layer - b.layer);
    const pictures = layers.map(({ name, box }) => image(box[0], box[1], `avatar/${name}.png`)).join('');
    // Scaling starts from the upper left corner, so `x`, `y` stays the corner of the frame. At
    // 0.72 the frame is about 374 by 562.
    return `<div style="left:${x}px;top:${y}px;width:520px;height:780px;transform-origin:0 0;transform:scale(${scale})">${pictures}</div>`;
  };
  return { image, ui, text, button, doll };
};

/**
 * Turns worn items into avatar ids for one sex, to be spread among the ids of a `doll`. An item
 * without a row in `wears` throws.
 */
const wear = (female: boolean, ...items: number[]) =>
  items.map(item => wears.find(row => row.item === item)!).map(row => (female ? row.female : row.male));

export const screens: Record<string, (pictureOf: PictureOf) => string> = {
  account(pictureOf) {
    const { image, ui, text, button } = kit(pictureOf);
    const field = (y: number, w: number, icon: string, prompt: string) =>
      ui(70, y, 'input_001', { w, h: 66 }) +
      ui(88, y + 17, icon) +
      text(136, y, w, prompt, 'font-size:24px;line-height:66px;color:#8f8673');
    // The active tab shows band 2 of its picture, the other one band 0.
    const tab = (x: number, label: string, on: boolean) =>
      ui(x, 636, 'tab_107', { w: 310, h: 62, band: on ? 2 : 0 }) +
      text(
        x,
        636,
        310,
        label,
        `font:bold 24px/60px 'Noto Sans CJK SC';text-align:center;color:${on ? '#dad3c2' : '#939075'}`,
      );
    return (
      image(0, 0, 'account/bg.png') +
      ui(140, 88, 'logo') +
      ui(44, 690, 'p_010', { w: 662, h: 492 }) +
      tab(62, '手机注册', true) +
      tab(377, '登 录', false) +
      field(716, 610, 'field_mobile', '请输入手机号') +
      field(794, 394, 'field_code', '验证码') +
      button(476, 794, 204, 66, 'btn_007', '获取校验码') +
      field(872, 610, 'field_password', '请输入密码') +
      button(70, 952, 610, 72, 'btn_005', '注 册 账 号', 30) +
      ui(70, 1038, 'check_1') +
      ui(70, 1038, 'check_2') +
      text(114, 1042, 470, '我已详细阅读并同意 <u style="position:static;color:#f2a900">游戏用户协议</u>') +
      [3, 4, 5, 6].map((kind, i) => ui(191 + i * 98, 1084, `btn_other_login${kind}`)).join('') +
      ui(24, 1206, 'age_rating') +
      text(24, 1212, 82, '16+', 'font:bold 36px/60px sans-serif;color:#463c30;text-align:center') +
      text(24, 1280, 82, '适龄提示', 'font-size:16px;color:#e6dabb;text-align:center')
    );
  },

  main(pictureOf) {
    const { image, ui, text } = kit(pictureOf);
    const value = (x: number, y: number, icon: string, words: string) =>
      ui(x, y, 'top_rad_bg', { more: 'opacity:.7' }) +
      ui(x + 8, y + 6, icon) +
      text(x + 46, y, 100, words, 'font-size:18px;line-height:42px;color:#e3d7c7');
    // The bar is 125 wide when full and lies 2 inside its track: a share of 0.74 gives 92.5.
    // `share` and `words` are given separately and must agree.
    const vital = (y: number, kind: string, share: number, words: string) =>
      ui(510, y, `icon_101_${kind}`) +
      ui(543, y + 21, 'progress_101_new') +
      ui(545, y + 23, `progress_${kind}_bar2`, { w: 125 * share, h: 7 }) +
      text(546, y - 5, 122, words, 'font-size:18px;color:#fff');
    return (
      ui(0, 197, 'main_msg_bg_102') +
      ui(0, 0, 'top_banner_101') +
      value(16, 66, 'weather_2', '多云') +
      value(172, 66, 'top_rad', '12') +
      value(16, 122, 'top_time', '黄昏') +
      value(172, 122, 'top_temp', '17') +
      ui(372, 70, 'buff_top', { w: 79, h: 96 }) +
      vital(67, 'hp', 0.9, '386/420') +
      vital(107, 'hug', 0.74, '74/100') +
      vital(147, 'eng', 0.43, '52/120') +
      image(0, 461, 'node/bg/101.png') +
      ui(0, 461, 'mask', { w: 750, h: 728 }) +
      ui(576, 478, 'btn_mail') +
      ui(662, 478, 'btn_sys_setting') +
      ui(662, 566, 'btn_activity_day7') +
      ui(662, 654, 'btn_bmart') +
      ui(0, 648, 'p_111') +
      ui(10, 650, 'monster_tide_waiting') +
      ui(640, 752, 'mini_map_bg') +
      ui(10, 1075, 'btn_nearby_roles') +
      ui(118, 1075, 'btn_home') +
      ui(565, 1075, 'btn_mission') +
      ui(653, 1075, 'btn_camp') +
      ui(672, 411, 'btn_chat_blue') +
      [1, 2, 3, 4, 5].map(i => ui((i - 1) * 150, 1197, `btn_bottom0${i}`, { band: i === 1 ? 2 : 0 })).join('') +
      ui(561, 1213, 'red_spot')
    );
  },

  figures(pictureOf) {
    const { image, doll } = kit(pictureOf);
    // Six figures in two rows of three: the fifth lands at x 220, y 750. Frames are wider than the
    // 245 between them and overlap. Rows with clothes pass `false` to `wear` beside the id 1 and
    // `true` beside the id 2.
    const cast = [
      [1, 2101, 3101, 4101, 5101],
      [2, 2202, 3201, 4201, 5201],
      [1, 1104, 2112, 3102, 4102, 5102, 6102, ...wear(false, 10701, 10901, 10301, 10501, 10101, 10801, 10001)],
      [2, 1202, 2208, 3202, 4203, 5203, ...wear(true, 10701, 10901, 10301, 10601, 10003)],
      [1, 2106, 3101, 4101, 5101, ...wear(false, 10701, 10901, 501, 102, 10401)],
      [1, 1104, 2115, 3103, 4104, 6106, ...wear(false, 10701, 10901, 10301, 502, 101, 601, 10002)],
    ];
    return (
      image(0, 0, 'role_list/bg.png') +
      cast.map((ids, i) => doll((i % 3) * 245 - 25, Math.floor(i / 3) * 620 + 130, 0.72, ids)).join('')
    );
  },
};
