import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { NodeSpecialAffairDialogUI } from 'ui/node/NodeSpecialAffairDialogUI';

/** A hint that a node still has something special to find. A tap beside it closes it. */
export class NodeSpecialAffairDialog extends NodeSpecialAffairDialogUI {
  private m_userData: number | null = null;

  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('NodeSpecialAffairDialog.refreshView():null userData');
    this.ui_label.text = TEXT_F('@C_NODESPECIAL_REFRESH', G2DataMgr.inst().lookupNodeName(this.m_userData));
  }
}
registerView('g2.view.node.NodeSpecialAffairDialog', NodeSpecialAffairDialog);
