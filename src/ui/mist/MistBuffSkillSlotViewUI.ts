import { button, image, label, layout, View } from 'engine';

export class MistBuffSkillSlotViewUI extends layout(
  View,
  { width: 116, height: 144 },
  {
    ui_slotBg: button({ width: 116, height: 116, skin: 'ui/mist_slot.png' }),
    ui_icon: image({ width: 116, height: 116 }),
    ui_nameLabel: label({
      x: 58,
      y: 116,
      anchorX: 0.5,
      text: '111',
      fontSize: 24,
      bold: true,
      color: '#ffffff',
      stroke: 3,
      visible: false,
    }),
  },
) {}
