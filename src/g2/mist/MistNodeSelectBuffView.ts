import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { MistNodeSelectBuffViewUI } from 'ui/mist/MistNodeSelectBuffViewUI';
import { G2MistMgr } from './MistMgr';
import { MistNodeSelectBuffItemView } from './MistNodeSelectBuffItemView';
import { lookupNextGear, takeGear } from './replacing';

interface Offer {
  nodeID: number;
  /** The server takes the place in this list as the choice. */
  buffs: number[];
}

const typeOf = (buffCfgID: number) => G2DataMgr.inst().lookupMistBuff(buffCfgID)?.Type;

/** Lets the player take one of a few buffs. There is no way out but a choice, unless no buff can be taken. */
export class MistNodeSelectBuffView extends MistNodeSelectBuffViewUI {
  private m_userData: Offer | null = null;

  constructor() {
    super();
    this.block.on('click', this, this.onBlockClick);
  }
  override get userData(): Offer | null {
    return this.m_userData;
  }
  override set userData(offer: Offer | null) {
    this.m_userData = offer;
    this.initBuffs();
    this.initBg();
  }

  private initBuffs(): void {
    if (!this.m_userData) return Log.error('MistNodeSelectBuffView.initBuffs null userData');
    fillList(this.ui_listView, { top: 5, gapY: 30 }, this.m_userData.buffs, (id, index) => {
      const item = new MistNodeSelectBuffItemView();
      item.userData = id;
      item.on('click', this, this.onBuffItemClick, [index]);
      return item;
    });
  }
  private initBg(): void {
    const path = G2MistMgr.inst().getCurDifficultyBgPicPath();
    if (path) this.ui_bgPic.skin = path;
    else Log.error('MistNodeSelectBuffView.initBg null bgPath');
  }

  private onBuffItemClick(index: number): void {
    const offer = this.m_userData;
    if (!offer) return Log.error('MistNodeSelectBuffView.onBuffItemClick null userData');
    const id = offer.buffs[index];
    const type = typeOf(id);
    if (!type) return Log.error(`MistNodeSelectBuffView.onBuffItemClick: can't find buffCfg with id:${id}`);
    const take = () => G2MistMgr.inst().rpcNodeActionSelectBuff(offer.nodeID, index, () => this.destroy());
    if (type === Const.MIST_BUFF_TYPE_EQUIP) takeGear(id, take);
    else take();
  }
  private onBlockClick(): void {
    const isTakeable = (id: number) =>
      typeOf(id) === Const.MIST_BUFF_TYPE_EQUIP ? !!lookupNextGear(id) : !!typeOf(id);
    if (!this.m_userData?.buffs.some(isTakeable)) this.destroy();
  }
}
