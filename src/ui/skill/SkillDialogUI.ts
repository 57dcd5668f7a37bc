import { box, Dialog, html, label, layout, panel } from 'engine';
import { actionButton, closeButton, divider, frame, inset, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { skillFacts } from './skillFacts';

const note = (y: number, text: string) =>
  label({
    x: 150,
    y,
    width: 420,
    text,
    fontSize: 20,
    color: textColor.label,
    align: 'center',
    wordWrap: true,
    leading: 8,
  });

/** The dialog is as high as its text: specialisations only show for a skill of the highest level. */
export class SkillDialogUI extends layout(
  Dialog,
  { width: 750, height: 384 },
  {
    bg: frame(750, 384),
    ui_titleBar: titleBar(750, '技能信息'),
    ui_closeBtn: closeButton(680),
    ui_ground: inset(16, 77, 718, 273),
    middle: box(
      { y: 84, width: 750, height: 270 },
      {
        ...skillFacts(40, 24, 670),
        ui_line: divider(40, 154, 670),
        m_htmlLvDes: html({ x: 40, y: 170, width: 670 }),
      },
    ),
    ui_zjView: box(
      { y: 354, width: 750, height: 578 },
      {
        ui_listPanel: panel(
          { x: 35, y: 20, width: 694, height: 388, barV: { skin: 'ui/vscroll.png' } },
          { ui_itemList: box({ width: 680 }) },
        ),
        ui_foot: box(
          { x: 15, y: 408, width: 720, height: 140 },
          {
            ui_notTupo: box(
              { width: 720, height: 140 },
              {
                ui_costLabel: label({
                  x: 120,
                  width: 130,
                  height: 140,
                  text: '消耗：',
                  fontSize: 24,
                  color: textColor.label,
                  align: 'right',
                  valign: 'middle',
                }),
                ui_costPH: box({ x: 260, y: 20, width: 104, height: 100 }),
                ui_tupoBtn: actionButton('main', 416, 38, 200, '突破'),
              },
            ),
            ui_tupoView: box(
              { width: 720, height: 140, visible: false },
              {
                ui_oneNote: note(16, '每个技能仅能装备一种专精'),
                ui_whereNote: note(54, '可在技能装备页面点击专精切换按钮，进入选择专精界面，选择所需装备的专精'),
              },
            ),
          },
        ),
      },
    ),
  },
) {}
