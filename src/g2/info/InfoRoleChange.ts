import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import type { InfoItem } from './InfoItem';

type Text = (id: number, amount: number) => string | null;

/** The way in which a type of change merges with others, and its texts. */
interface Kind {
  /** Changes of one type with the same id merge, or with "type" all of that type. Without it each stands alone. */
  mergeBy?: 'id' | 'type';
  /** The parameter that is added up in a merge. */
  sum?: number;
  require?: Text;
  reward?: Text;
  /** The text of a change that has just happened. Without it that is the reward's. */
  update?: Text;
}

const property = (id: number) => TEXT(Common.getPropertyDisplayName(id));
const item = (id: number) => G2DataMgr.inst().lookupItemName(id);
const knowledge = (id: number) => TEXT(G2DataMgr.inst().lookupDic('Knowledge', id)?.Name ?? '@C_UNKNOW');
const node = (id: number) => TEXT(G2DataMgr.inst().lookupNode(id)?.Name ?? '@C_UNKNOW');

/** A loss already has its minus. */
const signed = (name: string, amount: number, text: string | number) =>
  amount < 0 ? `${name} ${text}` : `${name} + ${text}`;

const KINDS: Record<string, Kind> = {
  [Const.ROLE_CMD_PROPERTY_UPDATE]: {
    mergeBy: 'id',
    sum: 1,
    require: (id, amount) => (amount < 0 ? TEXT_F('@C_INFOROLECHANGE_REQUIREHTML1', property(id), -amount) : null),
    reward: (id, amount) => (amount > 0 ? signed(property(id), amount, amount) : null),
    update: (id, amount) => signed(property(id), amount, Common.propertyFormat(id, amount)),
  },
  [Const.ROLE_CMD_BAG_UPDATE]: {
    mergeBy: 'id',
    sum: 1,
    require: (id, count) => (count < 0 ? TEXT_F('@C_INFOROLECHANGE_REQUIREHTML2', item(id), -count) : null),
    reward: (id, count) => (count > 0 ? signed(item(id), count, count) : null),
    update: (id, count) => signed(item(id), count, count),
  },
  [Const.ROLE_CMD_PROPERTY_GET_CHK]: {
    require: (id, least) => TEXT_F('@C_INFOROLECHANGE_REQUIREHTML3', property(id), least),
  },
  [Const.ROLE_CMD_CHK_BAG_EQUIP]: {
    mergeBy: 'id',
    require: id => TEXT_F('@C_INFOROLECHANGE_REQUIREHTML4', item(id)),
  },
  [Const.ROLE_CMD_KNOWLEDGE_UNLOCK]: {
    reward: id => TEXT_F('@C_INFOROLECHANGE_REWARDHTML1', knowledge(id)),
  },
  [Const.ROLE_CMD_KNOWLEDGE_INC_EXP]: {
    mergeBy: 'id',
    sum: 1,
    reward: (id, exp) => (exp > 0 ? TEXT_F('@C_INFOROLECHANGE_REWARDHTML2', knowledge(id), exp) : null),
  },
  [Const.ROLE_CMD_NODESTATUS_SET]: {
    reward: (id, status) =>
      status === Const.ROLE_NODE_STATUS_UNLOCKED ? TEXT_F('@C_INFOROLECHANGE_REWARDHTML3', node(id)) : null,
  },
  [Const.ROLE_CMD_DRESS_UNLOCK]: {
    mergeBy: 'id',
    reward: id => TEXT_F('@C_INFOROLECHANGE_REWARDHTML4', G2DataMgr.inst().lookupDressName(id)),
  },
  [Const.ROLE_CMD_SKILL_INC_EXP]: { mergeBy: 'id', sum: 1 },
  [Const.ROLE_CMD_PET_INC_EXP]: { mergeBy: 'type', sum: 0 },
  [Const.ROLE_CMD_UPDATE_WALLET]: { mergeBy: 'id', sum: 1 },
  [Const.ROLE_CMD_RECHARGE_FF]: { mergeBy: 'id', sum: 1 },
};

/** One effect on the role, ready to be shown. The meaning of its parameters depends on its type. */
export class InfoRoleChange {
  type = '';
  private m_params: any[] = [];
  /** The item, where a particular one is given. */
  objParam: InfoItem | null = null;

  static valueOf(type: string, ...params: unknown[]): InfoRoleChange {
    const change = new InfoRoleChange();
    change.init(type, ...params);
    return change;
  }
  init(type: string, ...params: unknown[]): void {
    this.type = type;
    this.m_params = params;
  }
  initFromObj(obj: { type: string; params: any[] } | null): void {
    if (!obj) return Log.error('InfoRoleChange.initFromObj():null _obj');
    this.type = obj.type;
    this.m_params = obj.params;
  }

  getType(): string {
    return this.type;
  }
  getParam(index: number): any {
    if (this.m_params && index < this.m_params.length) return this.m_params[index];
    Log.error(`InfoRoleChange.getParam():invalid index:${index}`);
    return null;
  }
  setParam(index: number, value: unknown): void {
    if (this.m_params && index < this.m_params.length) this.m_params[index] = value;
    else Log.error(`InfoRoleChange.setParam():invalid index:${index}`);
  }

  /** Changes of one set with the same key are one; those with an empty key stay apart. */
  getMergeKey(): string {
    const mergeBy = KINDS[this.type]?.mergeBy;
    if (mergeBy) return mergeBy === 'type' ? this.type : `${this.type}.${this.getParam(0)}`;
    Log.debug(`InfoRoleChange.getMergeKey():unsupported type:${this.type}`);
    return '';
  }
  /** Merges a later change with the same key into this one. */
  merge(other: InfoRoleChange | null): void {
    if (!other) return Log.error('InfoRoleChange.merge():null _other');
    const sum = KINDS[this.type]?.sum;
    if (sum !== undefined) this.setParam(sum, this.getParam(sum) + other.getParam(sum));
  }

  /** Rich text for one of `ROLE_CHANGES_DISPLAY_MODE_...`; null when there is nothing to show. */
  toHTML(mode: number): string | null {
    if (mode === Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE) return this.toRequireHTML();
    if (mode === Const.ROLE_CHANGES_DISPLAY_MODE_REWARD) return this.toRewardHTML();
    return mode === Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE ? this.toUpdateHTML() : null;
  }
  toRequireHTML(): string | null {
    return this.tell(KINDS[this.type]?.require);
  }
  toRewardHTML(): string | null {
    return this.tell(KINDS[this.type]?.reward);
  }
  toUpdateHTML(): string | null {
    const kind = KINDS[this.type];
    return this.tell(kind?.update ?? kind?.reward);
  }
  private tell(text: Text | undefined): string | null {
    return text?.(this.m_params[0], this.m_params[1]) ?? null;
  }
}
