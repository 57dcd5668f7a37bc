import { custom, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { blocker, shade } from './parts';
import { WaitingSign } from './WaitingSign';

/** Keeps the player waiting: nothing below can be touched. */
export class LoadingViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_shade: shade(0.4),
    ui_ground: image({ x: 215, y: 496, ...stretched('common_bg'), width: 320, height: 198 }),
    ui_sign: custom(WaitingSign)({ x: 375, y: 565 }),
    m_textLabel: label({
      x: 375,
      y: 647,
      anchorX: 0.5,
      anchorY: 0.5,
      fontSize: 40,
      align: 'center',
      stroke: 3,
    }),
    block: blocker(),
  },
) {}
