import { button, image, label, layout, View } from 'engine';
import { plate, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** The buildings stand on the ground above the strip. */
export class LeagueCampViewUI extends layout(
  View,
  { width: 750, height: 1000, touch: 'on' },
  {
    ui_bg: image({ width: 750, height: 1000, skin: 'league/league_camp/bg.jpg' }),
    ui_mask: image({ width: 750, height: 1000, ...stretched('mask') }),
    ui_strip: image({ x: 4, y: 899, width: 743, height: 70, ...stretched('bg_black'), alpha: 0.5 }),
    ui_upgradeBtn: button({ x: 24, y: 905, ...plate('small', 140, '升 级', 58) }),
    ui_place: image(
      { x: 440, y: 902, width: 290, height: 64, ...stretched('bg_playerPos') },
      {
        ui_placeName: label({
          x: 20,
          width: 200,
          height: 64,
          text: '联盟营地',
          fontSize: 24,
          bold: true,
          color: textColor.name,
          align: 'center',
          valign: 'middle',
        }),
        ui_backBtn: button({ x: 228, y: 2, skin: 'ui/btn_006.png' }, { ui_backArea: thumbArea(-8) }),
      },
    ),
  },
) {}
