import { box, image, label, layout, View } from 'engine';

/** An instant photo, stuck on a little crooked. */
export class DlgPicViewUI extends layout(
  View,
  { width: 266, height: 325 },
  {
    ui_frame: box(
      { x: 142, y: 160, width: 266, height: 325, pivotX: 133, pivotY: 162, rotation: -5 },
      {
        ui_back: image({ x: 2, y: 6, skin: 'ui/skin_dlg_pic_back2.png' }),
        m_photoLayer: box({ x: 6, y: 35, width: 225, height: 246 }),
        ui_front: image({ y: -3, skin: 'ui/skin_dlg_pic_front2.png' }),
        m_nameLabel: label({
          x: 27,
          y: 274,
          width: 196,
          text: '--',
          fontSize: 24,
          bold: true,
          color: '#3a3a3a',
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
  },
) {}
