/*
 * Lays out the place of the battle log and the switch beside it, letting touches elsewhere pass
 * through to what lies below.
 */
import { box, image, layout, View } from 'engine';

/**
 * Shared by the hidden background and the message box, so that the text stays on its picture.
 */
const place = { y: 197, width: 750, height: 264 } as const;

export class BattlePlayerLogPanelUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    ui_battleLogPH: image({ ...place, skin: 'ui/main_msg_bg_102.png', visible: false }),
    ui_mainMsgPH: box(place),
    ui_switch: image({ x: 649, y: 210, skin: 'ui/battle_log_switch_1.png', touch: 'on' }),
  },
) {}
