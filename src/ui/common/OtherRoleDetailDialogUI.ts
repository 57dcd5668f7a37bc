/*
 * Lays out the details of a role in a tall dialog: figures above, two lines of text beside them
 * and properties below. The boxes for figures and properties are empty places that are filled from
 * outside.
 */
import { box, Dialog, label, layout } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const text = { x: 424, fontSize: 20, color: textColor.name } as const;

/**
 * The frame and the ground come first, or they would cover the rest. Among the figures
 * `ui_roleOutlookPH` is last and so stands in front. No buttons are passed to `dialogFrame`, so
 * the ground keeps its default foot of 14 and ends at 77 + 999 = 1076.
 */
export class OtherRoleDetailDialogUI extends layout(
  Dialog,
  { width: 750, height: 1090 },
  {
    m_dlg: box(
      { width: 750, height: 1090 },
      {
        ...dialogFrame(750, 1090, '角色信息'),
        ui_ground: ground(750, 1090),
        ui_figures: box(
          { x: 35, y: 96, width: 678, height: 716 },
          {
            ui_zaijuOutlookPH: box({ x: 310, y: 619 }),
            ui_petOutlookPH: box({ x: 367, y: 383, scaleX: 0.9, scaleY: 0.9 }),
            ui_roleOutlookPH: box({ x: 367, y: 383, scaleX: 0.9, scaleY: 0.9 }),
          },
        ),
        ui_roleName: label({ ...text, y: 136 }),
        ui_leagueName: label({ ...text, y: 174 }),
        ui_propertyPH: box({ x: 53, y: 843, width: 637, height: 185 }),
      },
    ),
  },
) {}
