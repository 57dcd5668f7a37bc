import { G2ViewMgr } from 'g2/ViewMgr';

type Kind<View> = abstract new (...args: any[]) => View;

/** The open dialogs of a kind, the top one last. `openDialogs(Dialog)` are all. */
export function openDialogs<View>(kind: Kind<View>): View[] {
  const [manager] = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_DIALOG).children;
  return manager.children.filter(child => child instanceof kind) as View[];
}
/** The top one of a kind; undefined while none is open. */
export const openDialog = <View>(kind: Kind<View>) => openDialogs(kind).at(-1) as View;
