/*
 * Lays out the page of a tab that isn't open yet: background, frame and a note to come back later.
 */
import { image, layout, View } from 'engine';
import { note } from 'ui/common/parts';
import { stretched } from 'ui/skins';

export class ClosedTabViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'role_list/bg.png', width: 750, height: 1334 }),
    ui_frame: image({ y: 197, width: 750, height: 992, ...stretched('mask') }),
    ui_note: note('--', '这里还没有开放，以后再来吧。'),
  },
) {}
