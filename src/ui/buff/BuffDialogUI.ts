/*
 * Lays out a dialog with the state of the world in four columns at the top and the list of active
 * effects below. Each column pairs a sign with a value, both placed by column().
 */
import { box, Dialog, image, label, layout, panel } from 'engine';
import { dialogFrame, inset, noneText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** Place, time and weather in one row, as in the banner. */
const column = (index: number) => 36 + index * 154;
/**
 * Column 2, for example, starts at 36 + 2 * 154 = 344.
 */
const sign = (index: number, skin: string) => image({ x: column(index), y: 96, width: 30, height: 30, skin });
/**
 * Starts 40 pixels after its sign, which is 30 wide. No width is set, and the next sign follows
 * 114 pixels later, so values have to stay short.
 */
const value = (index: number) =>
  label({ x: column(index) + 40, y: 96, height: 30, fontSize: 24, color: textColor.title, valign: 'middle' });

/**
 * ui_calm fills the same area as ui_effects and is meant for an empty list.
 */
export class BuffDialogUI extends layout(
  Dialog,
  { width: 678, height: 751 },
  {
    ...dialogFrame(678, 751, '状态效果', { ui_cofnrimBtn: '确 定' }),
    ui_world: inset(14, 77, 650, 110),
    ui_weatherIcon: sign(0, 'ui/top_weather.png'),
    ui_weatherLabel: value(0),
    ui_tempIcon: sign(1, 'ui/top_temp.png'),
    ui_tempLabel: value(1),
    ui_hourIcon: sign(2, 'ui/top_time.png'),
    m_hour: value(2),
    ui_radIcon: sign(3, 'ui/top_rad.png'),
    ui_rad: value(3),
    ui_weatherDes: label({ x: 36, y: 142, width: 606, fontSize: 20, color: textColor.label }),
    ui_effects: inset(14, 195, 650, 462),
    ui_calm: noneText(14, 195, 650, 462, '眼下一切如常。'),
    m_buffListPanel: panel(
      { x: 36, y: 209, width: 620, height: 434, barV: { skin: 'ui/vscroll.png' } },
      { m_buffListView: box() },
    ),
  },
) {}
