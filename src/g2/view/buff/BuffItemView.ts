import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { IRoleEffect } from 'g2/info/IRoleEffect';
import { G2Theme } from 'g2/Theme';
import { BuffItemViewUI } from 'ui/buff/BuffItemViewUI';

/** One effect on the role, with its description and the time left. */
export class BuffItemView extends BuffItemViewUI {
  private m_userData: IRoleEffect | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_htmlDes);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_EFFECT_UPDATE, effect => {
      if (effect === this.m_userData) this.refreshView();
    });
  }

  static getIconByIncDec(incDec: number): string {
    return incDec === Const.ROLE_BUFF_INC ? 'ui/buf_inc.png' : 'ui/buf_dec.png';
  }
  static getColorByIncDec(incDec: number): string {
    return incDec === Const.ROLE_BUFF_INC ? '#78b170' : '#d44f4f';
  }

  setUserData(effect: IRoleEffect): void {
    this.m_userData = effect;
    this.refreshView();
  }
  getUserData(): IRoleEffect | null {
    return this.m_userData;
  }

  refreshView(): void {
    const effect = this.m_userData;
    if (!effect) return Log.error('BuffItemView.refreshView():null userData');
    const incDec = effect.getIncDec();
    this.m_icon.skin = BuffItemView.getIconByIncDec(incDec);
    this.m_labelName.color = this.m_labelRemain.color = BuffItemView.getColorByIncDec(incDec);
    this.m_labelName.text = effect.getName();
    this.m_htmlDes.innerHTML = effect.getDes();
    this.refreshRemainTime();
  }
  refreshRemainTime(): void {
    const effect = this.m_userData;
    if (!effect) return Log.error('BuffItemView.refreshRemainTime():null userData');
    const seconds = effect.getRemainTime(); // the server may give an endless effect where the table has an end
    this.m_labelRemain.text = effect.getLastTime() > 0 && seconds >= 0 ? Common.formatSeconds(seconds) : '--';
  }

  setBG(color: string, alpha: number): void {
    this.ui_bg.graphics.clear().drawRect(0, 0, this.width, this.height, color);
    this.ui_bg.alpha = alpha;
  }
}
