/*
 * Lays out the skill page: the figure at the back, then a bar with six plan buttons and the skill
 * list.
 */
import { box, button, image, layout, View, view } from 'engine';

/**
 * Used for both halves of the bar; the right one is flipped and grows leftwards from 750.
 */
const bar = { skin: 'ui/tab_skill_bg.png' } as const;
/**
 * Counts from 0, while skins and field names count from 1: planButton(3) is ui_planBtn4, at 24 +
 * 276 = 300.
 */
const planButton = (index: number) => button({ x: 24 + 92 * index, y: 969, skin: `ui/skill_btn${index + 1}.png` });

export class TabViewSkillUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    m_avaView: view({ width: 750, height: 1334 }),
    ui_bar: box({ y: 943 }, { ui_barLeft: image(bar), ui_barRight: image({ ...bar, x: 750, scaleX: -1 }) }),
    ui_planBtn1: planButton(0),
    ui_planBtn2: planButton(1),
    ui_planBtn3: planButton(2),
    ui_planBtn4: planButton(3),
    ui_planBtn5: planButton(4),
    ui_planBtn6: planButton(5),
    m_btnSkillList: button({ x: 638, y: 969, skin: 'ui/btn_skill.png' }),
  },
) {}
