/*
 * Draws one map node from its record and the matching table row. Setting userData stores the
 * record and redraws name, pictures and status badge at once; later, a new round redraws the badge
 * alone. Both redraws find their row through the same lookup, which logs failures, so they simply
 * stop when it yields nothing.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMistNode } from 'g2/info/InfoMistNode';
import { TEXT } from 'g2/lang/LangMgr';
import { MistNodeViewUI } from 'ui/mist/MistNodeViewUI';
import { MistConst } from './MistConst';
import { G2MistMgr } from './MistMgr';

const { MIST_NODE_ICON_TYPE_NONE, MIST_NODE_ICON_TYPE_REFRESHING, MIST_NODE_ICON_TYPE_ROUND_LIMIT } = MistConst;
const BADGES: Record<number, { color: string; skin: string }> = {
  [MIST_NODE_ICON_TYPE_ROUND_LIMIT]: { color: '#e18080', skin: 'ui/icon_mist_node_status_1.png' },
  [MIST_NODE_ICON_TYPE_REFRESHING]: { color: '#acdb8c', skin: 'ui/icon_mist_node_status_2.png' },
};

/** One node of a run, on its map. */
export class MistNodeView extends MistNodeViewUI {
  private m_userData: InfoMistNode | null = null;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_NEXT_ROUND, this.onEventMistNextRound);
  }
  override get userData(): InfoMistNode | null {
    return this.m_userData;
  }
  override set userData(node: InfoMistNode | null) {
    this.m_userData = node;
    this.refreshView();
    this.refreshStatusIconView();
  }

  refreshView(): void {
    const row = this.lookupRow('refreshView');
    if (!row) return;
    this.ui_nameLabel.text = TEXT(row.Name);
    this.ui_pic.skin = G2MistMgr.nodePicPath(row.Pic);
    this.ui_icon.skin = G2MistMgr.nodeIconPath(row.Icon);
    this.ui_id.text = `ID:${this.m_userData!.id}`;
  }
  /** Shows the number of rounds left for nodes that don't stay for ever. */
  refreshStatusIconView(): void {
    const row = this.lookupRow('refreshStatusIconView');
    if (!row) return;
    // A row with LastRound 0 has no countdown, so the badge stays hidden whatever its icon type.
    this.ui_statusView.visible = !!row.LastRound && row.StatusIconType !== MIST_NODE_ICON_TYPE_NONE;
    if (!this.ui_statusView.visible) return;
    // Created in round 3 with LastRound 5, a node shows 2 in round 6: 3 + 5 - 6.
    const remaining = this.m_userData!.createRound + row.LastRound - G2MistMgr.inst().mistRound();
    this.ui_remainRoundLabel.text = `${remaining}`;
    const badge = BADGES[row.StatusIconType];
    // A type without a badge still shows the number, but leaves colour and icon as they were.
    if (!badge) return;
    this.ui_remainRoundLabel.color = badge.color;
    this.ui_statusIcon.skin = badge.skin;
  }
  onEventMistNextRound(_newRound: number): void {
    this.refreshStatusIconView();
  }

  private lookupRow(asker: string) {
    // Without a record there is no lookup, and the error names an undefined id.
    const row = this.m_userData && G2DataMgr.inst().lookupMistNode(this.m_userData.configID);
    if (!row) Log.error(`MistNodeView.${asker}: can't find nodeCfg with id:${this.m_userData?.configID}`);
    return row;
  }
}
