import { image, layout, View, view } from 'engine';
import { textColor } from 'ui/textColor';
import { nameBelow } from './parts';

/** An empty slot shows a plus; a lock lies over it until the pet has grown enough. */
export class PetSkillSlotViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_slot: image({ skin: 'ui/skill_slot.png', width: 100, height: 100 }),
    m_icon: image({ width: 100, height: 100, visible: false }),
    m_txtName: nameBelow('111'),
    ui_lock: view(
      { width: 100, height: 100 },
      {
        ui_lockPic: image({ skin: 'ui/pet_skill_lock.png', width: 100, height: 100 }),
        ui_unlockLv: nameBelow('10级', textColor.off),
      },
    ),
  },
) {}
