import type { InfoRechargeC } from 'g2/recharge/InfoRechargeC';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { RechargeSelectItemViewUI } from 'ui/recharge/RechargeSelectItemViewUI';

/** One way to pay. */
export class RechargeSelectItemView extends RechargeSelectItemViewUI {
  private m_userData: InfoRechargeC | null = null;

  setUserData(channel: InfoRechargeC): void {
    this.m_userData = channel;
    this.refreshView();
  }
  getUserData(): InfoRechargeC | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return;
    this.m_nameLabel.text = this.m_userData.name;
    this.m_icon.skin = RechargeMgr.icon(this.m_userData.c);
  }
  setCheck(isOn: boolean): void {
    this.m_check.selected = isOn;
  }
}
