import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { CampNodeUpgradeDialogUI } from 'ui/camp/CampNodeUpgradeDialogUI';
import { letUpgrade } from './upgrading';

/**
 * Cost and gains of the next level, for the room where the role is. It goes on to the level after that, up to the
 * highest.
 */
export class CampNodeUpgradeDialog extends CampNodeUpgradeDialogUI {
  private readonly m_requireView = new RoleChangesView(580, ROLE_CHANGES_SCHEME_REQUIRE_CISS(5));

  constructor() {
    super();
    for (const text of [this.m_desHtml1, this.m_desHtml2]) G2Theme.initHtmlDivElement(text);
    const { m_requireView: require, m_costPH: place } = this;
    require.anchorX = require.anchorY = 0.5;
    place.addChild(require).pos(place.width / 2, place.height / 2);
    this.ui_closeBtn.on('click', this, this.onCancelBtnClick);
    this.ui_cancelBtn.on('click', this, this.onCancelBtnClick);
    const onNewLv = letUpgrade(this, lookAtRoom, payment =>
      G2CampMgr.inst().upgradeCampNode(G2CampMgr.inst().curCampNodeInfo()!.getID(), payment),
    );
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_CAMP_NODE_LV_UPDATE, onNewLv);
  }

  refreshView(): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) return Log.error('CampNodeUpgradeDialog.refreshView():null campNodeInfo.');
    const [kind, lv] = [room.getConfigID(), room.getLv()];
    const name = G2DataMgr.inst().lookupCampNodeName(kind);
    this.ui_title.text = `${name} Lv.${lv}`;
    const [now, next] = [lv, lv + 1].map(each => G2DataMgr.inst().campNodeLv(kind, each));
    if (!now || !next)
      return Log.error(`CampNodeUpgradeDialog.refreshView():can't find camp node lv config with id:${kind}`);
    this.m_pic1.skin = now.Thumb;
    this.m_pic2.skin = next.Thumb;
    this.m_desHtml1.innerHTML = TEXT(now.Des);
    this.m_desHtml2.innerHTML = TEXT(next.Des);
    this.m_middleDes.text = TEXT_F('@C_CAMPNODEUPGRADE_REFRESH', name, lv + 1);
    this.m_requireView.displayProgram(new InfoRoleProgram(next.Cost));
  }
  onCancelBtnClick(): void {
    this.close();
  }
}

/** When a push tells of a new level, the room's record has it already. */
function lookAtRoom() {
  const room = G2CampMgr.inst().curCampNodeInfo();
  if (!room) return null;
  const [kind, lv] = [room.getConfigID(), room.getLv()];
  const data = G2DataMgr.inst();
  return { lv, maxLv: data.campNodeMaxLv(kind), next: data.campNodeLv(kind, lv + 1) };
}
registerView('g2.view.camp.CampNodeUpgradeDialog', CampNodeUpgradeDialog);
