/*
 * Holds one run through the mist as a server message describes it, and can write it out as text.
 * initFormObj takes the message apart: plain fields are copied, flat arrays become dictionaries,
 * and each node message becomes an InfoMistNode stored under its id. toString joins these with
 * names looked up through G2DataMgr and ends with the text from reportBuff.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import { InfoMistNode } from './InfoMistNode';

/** A run through one zone of the mist. */
export class InfoMist {
  mistCfgID = 0;
  difficulty = 0;
  round = 0;
  /** Sanity, 0 to 100. */
  san = 0;
  /** Points that the merchant takes. */
  explorePoint = 0;
  /** The role's properties in the mist; those outside don't count here. */
  roleProperties = new Dictionary<number, number>();
  /** Slot -> buff; empty ones have no entry. */
  skillSlots = new Dictionary<number, number>();
  bossNodeID = 0;
  isNewPlayer = false;
  readonly nodes = new Dictionary<number, InfoMistNode>();
  /** Buff -> level. The first of a kind counts. */
  buffs = new Dictionary<number, number>();

  /**
   * Without a message it logs an error and leaves the run as it was.
   */
  initFormObj(message: Maybe<Messages['Mist']>): void {
    if (!message) return Log.error('InfoMist.initFromObj null _obj');
    this.mistCfgID = message.mistCfgID;
    this.difficulty = message.difficulty;
    this.round = message.round;
    this.san = message.san;
    this.explorePoint = message.explorePoint;
    // Key and value take turns in the array: [3, 40, 5, 2] becomes 3 -> 40 and 5 -> 2.
    this.roleProperties = Common.convertArray2Dictionary(message.properties);
    this.skillSlots = Common.convertArray2Dictionary(message.skillSlots);
    this.bossNodeID = message.bossNodeID;
    this.isNewPlayer = message.isNewPlayer;
    this.buffs = Common.convertArray2Dictionary(message.buffs);
    // The dictionary is readonly, so it is emptied instead of replaced; otherwise nodes from an
    // earlier message would stay among the new ones.
    this.nodes.clear();
    for (const nodeMessage of message.nodes) {
      const node = new InfoMistNode();
      node.initFormObj(nodeMessage);
      this.nodes.set(node.id, node);
    }
  }

  toString(): string {
    const { mistCfgID, difficulty, round, san, explorePoint, bossNodeID, isNewPlayer } = this;
    const nodeName = (node: InfoMistNode) => G2DataMgr.inst().lookupMistNodeName(node.configID);
    return [
      `${G2DataMgr.inst().lookupMistName(mistCfgID)}(${mistCfgID}) => difficulty:${difficulty} round:${round} san:${san} explorePoint:${explorePoint} bossNodeID:${bossNodeID} isNewPlayer:${isNewPlayer}`,
      `节点数一共有${this.nodes.values.length}个:`,
      ...this.nodes.values.map(node => `${nodeName(node)}(${node.configID}) => ${node}`),
      this.reportBuff(),
    ].join('\n');
  }
  reportBuff(): string {
    // Both lists run in the same order, so values[i] is the level of the buff keys[i].
    const { keys, values } = this.buffs;
    return [
      `角色身上的buff一共有${keys.length}个：`,
      ...keys.map((id, i) => `${G2DataMgr.inst().lookupMistBuffName(id)}(${id}) => Lv:${values[i]}`),
      '',
    ].join('\n');
  }
}
