/*
 * Shows one destination for a pet with its picture, texts, lock and cost in food and time.
 * `setUserData` takes a node id and fills the cell from two tables, the nodes and the outings;
 * `selected` only switches the mark, so the caller has to see to it that one cell at a time is
 * marked.
 */
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { PetGooutSelectNodeItemViewUI } from 'ui/pet/PetGooutSelectNodeItemViewUI';

/**
 * Every status other than unlocked counts as closed.
 */
export const isOpen = (nodeID: number) => G2NodeMgr.inst().getNodeStatus(nodeID) === Const.ROLE_NODE_STATUS_UNLOCKED;

/** A place to which a pet can be sent, if its owner knows the way. */
export class PetGooutSelectNodeItem extends PetGooutSelectNodeItemViewUI {
  private m_userData = 0;

  setUserData(nodeID: number): void {
    // Kept before the lookup, so `getUserData` returns the new id even when a missing row leaves
    // the old texts standing.
    this.m_userData = nodeID;
    const tables = G2DataMgr.inst();
    const [node, goout] = [tables.lookupNode(nodeID), tables.lookupNodePetGoout(nodeID)];
    if (!node || !goout) {
      return Log.error(`PetGooutSelectNodeItem.setUserData():can't find node or petGoout config with id:${nodeID}`);
    }
    this.ui_lock.visible = !isOpen(nodeID);
    this.ui_foodCost.text = TEXT_F('@C_PETGOOUT_FOOD_COST', tables.lookupGame('PetGooutFoodCost'));
    this.ui_timeCost.text = TEXT_F('@C_TIME', Common.formatSeconds(tables.lookupGame('PetGooutTime') ?? 0));
    this.ui_Pic.skin = node.DlgPic;
    this.ui_name.text = TEXT(node.Name);
    this.ui_des.text = TEXT(goout.Des);
  }
  getUserData(): number {
    return this.m_userData;
  }
  selected(isSelected: boolean): void {
    this.ui_select.visible = isSelected;
  }
}
