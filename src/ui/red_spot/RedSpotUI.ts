import { image, label, layout, View } from 'engine';

export class RedSpotUI extends layout(
  View,
  { width: 41, height: 41 },
  {
    m_imgRedSpotWithNum: image(
      { skin: 'ui/red_spot_with_num.png', visible: false },
      {
        m_labelNum: label({
          width: 41,
          height: 41,
          text: '10',
          fontSize: 20,
          stroke: 3,
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
    m_imgRedSpot: image({ x: 12, y: 12, skin: 'ui/red_spot.png' }),
  },
) {}
