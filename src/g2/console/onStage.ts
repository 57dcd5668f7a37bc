import { type Sprite, stage } from 'engine';
import { G2ViewMgr } from 'g2/ViewMgr';

/** Shows a node above every layer of the view manager, dialogs and the loading overlay included. */
export function showOnStage<Node extends Sprite>(node: Node): Node {
  node.zOrder = G2ViewMgr.LAYER_SYSTEM + 1;
  return stage.addChild(node);
}
