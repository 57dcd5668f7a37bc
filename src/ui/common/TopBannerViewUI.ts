/*
 * Shows four readings in two columns and two rows, beside a place for buffs and an area for
 * properties. Each reading is made of a ground, a sign and a value that get the same corner, so
 * all three calls must change together when a reading moves. The two buttons are declared last and
 * have no skin: they lie over the rest as areas to tap.
 */
import { button, image, label, layout, View, view } from 'engine';
import { textColor } from 'ui/textColor';

const ground = (x: number, y: number) => image({ x, y, skin: 'ui/top_rad_bg.png', alpha: 0.7 });
/**
 * Takes the corner of the reading, not its own: (16, 66) puts the sign at (24, 72).
 */
const sign = (x: number, y: number, skin: string) => image({ x: x + 8, y: y + 6, width: 30, height: 30, skin });
/**
 * Starts 46 units in, behind the sign, which ends at 38. Longer text is cut off, so it can't run
 * into the next column: the first ends at 16 + 46 + 98 = 160, the second begins at 172.
 */
const value = (x: number, y: number, text: string) =>
  label({
    x: x + 46,
    y,
    width: 98,
    height: 42,
    text,
    fontSize: 20,
    color: textColor.title,
    valign: 'middle',
    overflow: 'hidden',
  });

/** The banner of the main scene and of battles. */
export class TopBannerViewUI extends layout(
  View,
  { width: 750, height: 197 },
  {
    ui_bg: image({ skin: 'ui/top_banner_101.png' }),
    ui_weatherBg: ground(16, 66),
    ui_weatherIcon: sign(16, 66, 'ui/top_weather.png'),
    ui_weatherLabel: value(16, 66, '晴天'),
    ui_radBg: ground(172, 66),
    ui_radIcon: sign(172, 66, 'ui/top_rad.png'),
    ui_rad: value(172, 66, '20'),
    ui_hourBg: ground(16, 122),
    ui_hourIcon: sign(16, 122, 'ui/top_time.png'),
    m_hour: value(16, 122, '00:00'),
    ui_tempBg: ground(172, 122),
    ui_tempIcon: sign(172, 122, 'ui/top_temp.png'),
    ui_tempLabel: value(172, 122, '40 C'),
    m_phBuff: view({ x: 372, y: 70, scaleX: 1.2, scaleY: 1.2 }),
    m_btnBuff: button({ x: 8, y: 58, width: 466, height: 120 }),
    ui_propertyClickArea: button({ x: 482, y: 77, width: 245, height: 102 }),
  },
) {}
