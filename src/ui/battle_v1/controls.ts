/*
 * Lays out the controls of a battle one by one, and a last view that holds their places on the
 * screen. That view contains empty boxes rather than the controls themselves, so other code must
 * put the controls in. The boxes for the street halves, step buttons, skills, attack and weapon
 * switch have the sizes of the matching controls, so change both sides together. The mask for a
 * dead fighter is declared after the control panel and the step buttons, and so covers them when
 * shown.
 */
import { box, button, image, label, layout, View } from 'engine';

// The controls of the battle screen.

const round = { width: 114, height: 114 } as const;
/** Covers a round button that can't be used now. */
const veil = { skin: 'ui/battle_darker.png', alpha: 0.5 } as const;

/** Half of the street: a tap steps that way. */
export class MoveClickAreaUI extends layout(View, { width: 375, height: 510, touch: 'on' }, {}) {}

/**
 * Anchored at its middle on x 41, half of 82, so that the picture stays centred whatever its
 * width.
 */
export class MoveBtnUI extends layout(
  View,
  { width: 82, height: 176 },
  { m_btn: button({ x: 41, anchorX: 0.5, skin: 'ui/battle_move_btn.png' }) },
) {}

/**
 * The same ring lies at 0 on the round buttons of 114. Here the button is 108 wide, so it is moved
 * by (114 - 108) / 2 = 3 to the left.
 */
export class AttackBtnUI extends layout(
  View,
  { width: 108, height: 108 },
  {
    m_btn: button({ skin: 'ui/battle_normal_attack.png' }),
    m_pendingImg: image({ x: -3, skin: 'ui/battle_pending_round.png' }),
  },
) {}

/**
 * The grey icon lies under the coloured one at the same size, so it shows wherever the coloured
 * one is hidden or cut away. The veil is a child of the coloured icon and goes with it, leaving
 * the grey one undimmed. Set both icons to the same picture.
 */
export class SkillBtnUI extends layout(
  View,
  { ...round, touch: 'on' },
  {
    m_iconGray: image({ ...round, gray: true }),
    m_icon: image(round, { m_darker: image({ ...round, ...veil }) }),
    m_nameLabel: label({
      y: 90,
      width: 114,
      fontSize: 18,
      color: '#ffffff',
      stroke: 3,
      strokeColor: '#000000',
      align: 'right',
      valign: 'middle',
      visible: false,
    }),
    m_pendingImg: image({ skin: 'ui/battle_pending_round.png' }),
  },
) {}

/**
 * White text with a black edge, readable on any picture. It is spread last in its labels, so its
 * values win.
 */
const outlined = { color: '#ffffff', stroke: 3, strokeColor: '#000000' } as const;

/**
 * Two numbers share the icon: ammunition at the lower right and durability at the upper left,
 * where they don't meet.
 */
export class WeaponSwitchUI extends layout(
  View,
  { width: 100, height: 100, touch: 'on' },
  {
    ui_ground: image({ width: 100, height: 100, skin: 'ui/ui_throw.png' }),
    m_icon: image({ width: 100, height: 100 }),
    m_ammoLabel: label({ y: 70, width: 100, text: '100', fontSize: 25, align: 'right', ...outlined }),
    ui_durability: label({ width: 100, text: '100%', fontSize: 25, ...outlined }),
  },
) {}

/** The number of uses left, on a badge at the foot. */
const count = (text: string) =>
  image(
    { x: 32, y: 88, skin: 'ui/explore_label_bg.png' },
    { ui_count: label({ width: 50, height: 28, text, fontSize: 20, align: 'center', valign: 'middle', ...outlined }) },
  );

/**
 * The order matters: the veil dims the icon, while the remaining time and the badge come later and
 * stay bright. The badge's label is 50 wide at x 32, so its middle at 57 is also that of the 114
 * wide veil.
 */
export class SpecialWeaponBtnUI extends layout(
  View,
  { width: 118, height: 118, touch: 'on' },
  {
    m_iconBg: image({ skin: 'ui/ui_special_weapon.png' }),
    ui_icon: image({ x: 18, y: 18, width: 78, height: 78 }),
    ui_darker: image({ ...round, ...veil }),
    ui_remainPrepareTime: label({
      width: 114,
      height: 114,
      text: '5',
      fontSize: 40,
      align: 'center',
      valign: 'middle',
      ...outlined,
    }),
    ui_countBg: count('1'),
  },
) {}

/**
 * The red glow is declared first and lies beneath the rest; at 116 wide from -1 it looks out by 1
 * on each side. The icon has a margin of 7: 7 + 100 + 7 = 114. The badge comes after the veil and
 * isn't dimmed.
 */
export class ThrowBtnUI extends layout(
  View,
  { ...round, touch: 'on' },
  {
    ui_red: image({ x: -1, y: -1, width: 116, height: 116, skin: 'ui/battle_red.png', alpha: 0.5, visible: false }),
    m_iconBg: image({ skin: 'ui/ui_throw.png' }),
    ui_icon: image({ x: 7, y: 7, width: 100, height: 100 }),
    ui_pending: image({ skin: 'ui/battle_pending_round.png' }),
    ui_darker: image({ ...round, ...veil }),
    ui_countBg: count('88'),
  },
) {}

/**
 * Two of these side by side fill the width of 750. They end at 555 + 510 = 1065, which is 7 below
 * the top of the control panel at 1058; the panel is declared later and lies above there.
 */
const screenHalf = { y: 555, width: 375, height: 510 } as const;
/**
 * The two step buttons mirror each other: the right one ends at 647 + 82 = 729, which leaves the
 * same 21 as at the left.
 */
const mover = { y: 1119, width: 82, height: 176 } as const;

/** The places of all controls. Later ones lie above. */
export class BattlePlayerCtrollerUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    m_backwardClickAreaPH: box(screenHalf),
    m_forwardClickAreaPH: box({ ...screenHalf, x: 375 }),
    m_ctrlPanel: image(
      { y: 1058, skin: 'ui/battle_ctrl_panel.png' },
      {
        SKILL_SLOT_1: box({ ...round, x: 134, y: 33 }),
        SKILL_SLOT_2: box({ ...round, x: 256, y: 33 }),
        SKILL_SLOT_3: box({ ...round, x: 376, y: 31 }),
        SKILL_SLOT_4: box({ ...round, x: 134, y: 154 }),
        SKILL_SLOT_5: box({ ...round, x: 256, y: 154 }),
        SKILL_SLOT_6: box({ ...round, x: 376, y: 156 }),
        m_ai: box({ x: 20, y: 53, width: 126, height: 194, touch: 'off' }),
        m_attackPH: box({ x: 506, y: 33, width: 108, height: 108 }),
        m_weaponSwitchPH: box({ x: 509, y: 161, width: 100, height: 100 }),
      },
    ),
    m_forwardBtnPH: box({ ...mover, x: 647 }),
    m_backwardBtnPH: box({ ...mover, x: 21 }),
    ui_deadMask: button(
      { y: 1073, width: 750, height: 262, visible: false },
      {
        ui_deadBlack: image({ skin: 'ui/bg_black.png', sizeGrid: '16,16,16,16', width: 750, height: 262, alpha: 0.68 }),
        ui_deadTag: image({ x: 68, y: 67, skin: 'ui/dead_tag.png' }),
      },
    ),
    ui_throwPH: box({ x: 643, y: 965, width: 80, height: 80 }),
    ui_speWeapomPH: box({ x: 512, y: 965, width: 80, height: 80 }),
  },
) {}
