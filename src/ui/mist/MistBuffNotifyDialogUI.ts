import { box, Dialog, layout } from 'engine';
import { blocker, dialogFrame } from 'ui/common/parts';
import { buffIcon, buffName, buffRim, buffText } from './parts';

/** Only the buttons close it: a tap beside the panel was meant for the map. */
export class MistBuffNotifyDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    block: blocker(),
    ui_panel: box(
      { x: 37, y: 509, width: 676, height: 315, touch: 'on' },
      {
        ...dialogFrame(676, 315, '获得新状态', { ui_yesBtn: '确定' }),
        ui_iconBg: buffRim(26, 96, 105),
        ui_icon: buffIcon(28, 98, 100),
        ui_nameLabel: buffName(146, 92, 508),
        ui_desHtml: buffText(146, 130, 508, 82),
      },
    ),
  },
) {}
