import { Log } from 'g/common/Log';
import { TEXT } from 'g2/lang/LangMgr';
import { G2DataMgr } from './DataMgr';
import { Manager } from './Manager';

/** Single items: their state, and what can be done with them. */
export class G2ItemMgr extends Manager {
  init(): void {}

  /** Notice that an item is broken, as rich text. */
  getItemBreakHtml(itemCfgID: number): string | null {
    const item = G2DataMgr.inst().lookupItem(itemCfgID);
    if (item) return `<font color='#FF0000'>${TEXT(item.Name)} 已损坏!</font>`;
    Log.error(`ItemMgr.getItemBreakHtml():can't find item config with id:${itemCfgID}`);
    return null;
  }
}
