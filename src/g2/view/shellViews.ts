import { Button } from 'engine';
import { fillShell } from 'g/shell';
import { G2ViewMgr } from 'g2/ViewMgr';
import { WaitingStrip } from 'ui/common/WaitingStrip';
import 'g2/common/OpenUriUnsupportDialog';
import 'g2/view/common/BlockInfoDialog';
import 'g2/view/common/ConfirmDialog';
import 'g2/view/common/InfoDialog';
import 'g2/view/common/LoadingView';
import 'g2/view/common/NetCloseDialog';
import './TipView';
import 'ui/common/FloatViewUI';
import 'ui/map/MapRegionMovingMaskUI';

/**
 * Gives the lower floors the screens by which they speak to the player. Importing this file also registers the views
 * that the view manager makes.
 */
export function fillShellViews(): void {
  const views = G2ViewMgr.inst();
  Button.waitingSign = () => new WaitingStrip();
  fillShell({
    tip: text => views.tip(text),
    showLoading: text => views.showLoading(text),
    hideLoading: () => views.hideLoading(),
    clearLoading: () => views.clearLoading(),
    showInfoDialog: (...args) => views.showInfoDialog(...args),
    showBlockInfoDialog: (...args) => views.showBlockInfoDialog(...args),
    showOpenUriUnsupportDialog: link => views.showOpenUriUnsupportDialog(link),
    addToSystemLayer: notice => views.showLastingNotice(notice),
  });
}
