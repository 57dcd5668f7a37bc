import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';

/** One place of a run through the mist. */
export class InfoMistNode {
  /** Rises with time: the highest one is the newest. */
  id = 0;
  configID = 0;
  /** In whole units of the grid; y grows upwards. */
  x = 0;
  y = 0;
  createRound = 0;

  initFormObj(message: Maybe<Messages['MistNode']>): void {
    this.id = message?.id ?? 0;
    this.configID = message?.mistNodeCfgID ?? 0;
    this.x = message?.x ?? 0;
    this.y = message?.y ?? 0;
    this.createRound = message?.createRound ?? 0;
  }

  toString(): string {
    const name = G2DataMgr.inst().lookupMistNodeName(this.configID);
    return `节点ID:${this.id} 节点名:${name}(${this.configID}) 坐标:(${this.x},${this.y}) 创建该节点的回合数：${this.createRound}`;
  }
}
