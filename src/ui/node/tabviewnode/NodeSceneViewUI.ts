import { image, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';

const band = { y: 461, width: 750, height: 728 };

export class NodeSceneViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_bgImg: image(band),
    ui_weatherImg: image(band),
    ui_frame: image({ ...band, ...stretched('mask') }),
    m_ctrlLayer: view({ width: 750, height: 1334, mouseThrough: true }),
  },
) {}
