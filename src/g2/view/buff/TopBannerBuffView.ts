import { type Image, TimeLine } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { Rec } from 'g2/define/records';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { TopBannerBuffViewUI } from 'ui/buff/TopBannerBuffViewUI';

/** The sign for the role's effects: red while one of them harms it. It pulses with every effect that begins. */
export class TopBannerBuffView extends TopBannerBuffViewUI {
  private readonly m_timeLineInc = pulse(this.m_imgInc);
  private readonly m_timeLineDec = pulse(this.m_imgDec);

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_EFFECT_ADD, this.onEventRoleEffectAdd);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_BUFF_CHANGED, this.refreshBuffView);
    this.on('display', this, this.refreshBuffView);
  }

  refreshBuffView(): void {
    this.ui_buff.skin = G2RoleBuffMgr.inst().hasCriticalBuff() ? 'ui/buff_top_dec.png' : 'ui/buff_top.png';
  }
  private onEventRoleEffectAdd(effect: Rec<'InfoRoleBuff' | 'InfoRoleRadEffect'> | null): void {
    if (!effect) return Log.error('TopBannerBuffView.onEventRoleEffectAdd():null _effect');
    this.playBuffEffect(effect.getIncDec());
  }
  playBuffEffect(incDec: number): void {
    this.m_timeLineInc.stop();
    this.m_timeLineDec.stop();
    for (const image of [this.m_imgInc, this.m_imgDec]) Object.assign(image, { alpha: 0, scaleX: 1, scaleY: 1 });
    (incDec === Const.ROLE_BUFF_INC ? this.m_timeLineInc : this.m_timeLineDec).play();
  }
}

function pulse(image: Image): TimeLine {
  const line = new TimeLine();
  line.add(image, { alpha: 1, scaleX: 1.5, scaleY: 1.5 }, 700, 0);
  line.add(image, { alpha: 0, scaleX: 1, scaleY: 1 }, 700, 710);
  return line;
}
