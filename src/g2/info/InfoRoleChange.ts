import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';

/** One effect on the role, ready to be shown. What its parameters mean depends on its type. */
export class InfoRoleChange {
  type = '';
  private m_params: any[] = [];

  static valueOf(type: string, ...params: unknown[]): InfoRoleChange {
    const change = new InfoRoleChange();
    change.init(type, ...params);
    return change;
  }
  init(type: string, ...params: unknown[]): void {
    this.type = type;
    this.m_params = params;
  }

  getType(): string {
    return this.type;
  }
  getParam(index: number): any {
    if (index < this.m_params.length) return this.m_params[index];
    Log.error(`InfoRoleChange.getParam():invalid index:${index}`);
    return null;
  }

  /** Rich text for one of `ROLE_CHANGES_DISPLAY_MODE_...`; null when there is nothing to say. */
  toHTML(mode: number): string | null {
    if (mode === Const.ROLE_CHANGES_DISPLAY_MODE_REWARD) return this.toRewardHTML();
    return mode === Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE ? this.toUpdateHTML() : null;
  }
  toRewardHTML(): string | null {
    switch (this.type) {
      case Const.ROLE_CMD_PROPERTY_UPDATE:
      case Const.ROLE_CMD_BAG_UPDATE:
        return this.m_params[1] > 0 ? `${this.subject()} + ${this.m_params[1]}` : null;
      case Const.ROLE_CMD_KNOWLEDGE_INC_EXP:
        return this.m_params[1] > 0 ? TEXT_F('@C_INFOROLECHANGE_REWARDHTML2', this.subject(), this.m_params[1]) : null;
      default:
        return null;
    }
  }
  toUpdateHTML(): string | null {
    const [id, amount] = this.m_params;
    switch (this.type) {
      case Const.ROLE_CMD_PROPERTY_UPDATE:
        return signed(this.subject(), amount, Common.propertyFormat(id, amount));
      case Const.ROLE_CMD_BAG_UPDATE:
        return signed(this.subject(), amount, `${amount}`);
      default:
        return this.toRewardHTML();
    }
  }

  /** What changes, by name. */
  private subject(): string {
    const id = this.m_params[0];
    if (this.type === Const.ROLE_CMD_PROPERTY_UPDATE) return TEXT(Common.getPropertyDisplayName(id));
    if (this.type === Const.ROLE_CMD_BAG_UPDATE) return G2DataMgr.inst().lookupItemName(id);
    return TEXT(G2DataMgr.inst().lookupDic('Knowledge', id)?.Name ?? '@C_UNKNOW');
  }
}

/** A loss brings its own sign. */
function signed(name: string, amount: number, text: string): string {
  return amount < 0 ? `${name} ${text}` : `${name} + ${text}`;
}
