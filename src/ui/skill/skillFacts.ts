import { box, html, image, label } from 'engine';
import { stretched } from 'ui/skins';

const BAR = 260;

/** A skill with its picture at the left, its progress and description, in the list and in its own dialog. */
export const skillFacts = (x: number, y: number, width: number) => ({
  m_icon: image({ x, y, width: 114, height: 114 }),
  m_txtName: label({ x: x + 138, y: y - 4, text: '技能名称', fontSize: 24, bold: true }),
  m_txtDes: html({ x: x + 138, y: y + 38, width: width - 138 }),
  ui_expProgress: box(
    { x: x + width - BAR, y: y - 2, width: BAR, height: 28 },
    {
      ui_expTrack: image({ width: BAR, height: 28, skin: 'ui/progress_104.png' }),
      ui_expProgressBar: image({ x: 2, y: 2, ...stretched('progress_104_bar'), height: 24 }),
      ui_expCount: label({
        width: BAR,
        height: 28,
        text: '经验值:100/200',
        fontSize: 20,
        bold: true,
        color: '#ffffff',
        stroke: 2,
        align: 'center',
        valign: 'middle',
      }),
    },
  ),
  m_txtLvMax: label({
    x: x + width - 150,
    y: y - 2,
    width: 150,
    text: '已满级',
    fontSize: 20,
    bold: true,
    color: '#78b170',
    align: 'right',
    visible: false,
  }),
});
