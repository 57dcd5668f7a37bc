/*
 * Fills in the banners that a figure shows for its actions; name, icon and side are set
 * separately, in any order.
 */
import { Common } from 'g2/common/Common';
import { BattleActionViewUI, BattleSPWActionViewUI } from 'ui/battle_v1/banners';

export class BattleActionView extends BattleActionViewUI {
  setName(name: string): void {
    this.ui_name.text = name;
  }
}

export class BattleSPWActionView extends BattleSPWActionViewUI {
  setName(name: string): void {
    this.ui_name.text = name;
  }
  setIcon(icon: string): void {
    this.ui_icon.skin = Common.getSpecialWeaponIconPath(icon);
  }
  /** On the left side the icon comes first, on the right side last. */
  setDisplayDirection(side: number): void {
    const isLeft = side === 0;
    // Only the background is mirrored; icon and name are moved instead, so the text stays
    // readable.
    this.ui_bg.scaleX = isLeft ? 1 : -1;
    this.ui_iconBg.x = isLeft ? 29 : 220;
    this.ui_name.x = isLeft ? 78 : 12;
    this.ui_name.align = isLeft ? 'left' : 'right';
  }
}
