import { image, label } from 'engine';
import { textColor } from 'ui/textColor';

/** The shelter in which players choose and make their roles, with a banner above and a bar for buttons below. */
export const shelter = (title: string) => ({
  ui_bg: image({ skin: 'role_list/bg.png', width: 750, height: 1334 }),
  ui_topBanner: image({ skin: 'ui/top_banner.png' }),
  ui_title: label({
    y: 52,
    width: 750,
    height: 62,
    text: title,
    fontSize: 30,
    bold: true,
    color: textColor.title,
    align: 'center',
    valign: 'middle',
  }),
  ui_bottomBar: image({ y: 1197, skin: 'ui/skin_bottom.png' }),
});

/** The height at which a figure stands in the lamp's light. */
export const FIGURE_Y = 735;
