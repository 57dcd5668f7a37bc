import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { FurnFuncEnterView_ItemEmptyUI, FurnFuncEnterView_ItemRoleUI } from 'ui/furn/FurnFuncEnterViewItemsUI';
import { FurnFuncEnterViewUI } from 'ui/furn/FurnFuncEnterViewUI';

const PLACES = { width: 640, height: 143, gapY: 10, top: 10, minWidth: 640, minHeight: 485 };

/** Places inside a piece of furniture, to lie down or to train. The server decides who may send others out. */
export class FurnFuncEnterView extends FurnFuncEnterViewUI {
  private m_userData!: InfoCampFurn;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_INFO_RSP, furn => {
      if (furn.getID() === this.m_userData.getID()) this.refreshListView();
    });
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
    this.refreshListView();
  }
  refreshListView(): void {
    const furn = this.m_userData;
    const room = furn.level?.FuncParamEnterST;
    if (!room) Log.error(`FurnInfoEnterDialog.refreshListView():nobody fits into furnCfgID:${furn.getConfigID()}`);
    const roles = furn.getRoles();
    const places = Array.from({ length: room?.Space ?? 0 }, (_, i) => roles[i] ?? null);
    fillList(this.m_listView, PLACES, places, role =>
      role ? this.makeRoleView(role) : this.makeEmptyView(TEXT(room!.EnterBtnName ?? '')),
    );
    if (room) this.checkBUG_CanYin();
  }
  private makeRoleView(role: InfoRoleBrief): FurnFuncEnterView_ItemRole {
    const place = new FurnFuncEnterView_ItemRole();
    place.setUserData(role);
    place.m_kick.on('click', null, () => G2FurnMgr.inst().kick(this.m_userData.getID(), role.getID()));
    return place;
  }
  private makeEmptyView(label: string): FurnFuncEnterView_ItemEmptyUI {
    const place = new FurnFuncEnterView_ItemEmptyUI();
    place.m_btnEnter.label = label;
    place.m_btnEnter.on('click', null, () => G2FurnMgr.inst().enter(this.m_userData.getID()));
    return place;
  }

  /**
   * A player who sees this page stands in the room. If the server still has the role inside, the developers want to
   * know.
   */
  private checkBUG_CanYin(): void {
    const [role, furn] = [G2RoleMgr.inst().getMyRoleInfo(), this.m_userData];
    if (!role || !furn.getRoles().some(inside => inside.getID() === role.getID())) return;
    const lines = [
      '---------- BUG CANYIN ----------',
      `角色ID:${role.getID()}`,
      `角色名:${role.name}`,
      `位置:${role.getAddr()}`,
      '角色BUFF数据:',
      G2RoleBuffMgr.inst().report(),
      `家具:${G2DataMgr.inst().lookupCampFurnLvName(furn.getConfigID(), furn.getLv())}(${furn.getID()})`,
    ];
    ClientInfo.send(`${lines.join('\n')}\n\n\n\n`);
  }
}

export class FurnFuncEnterView_ItemRole extends FurnFuncEnterView_ItemRoleUI {
  private m_userData: InfoRoleBrief | null = null;
  private readonly m_faceView = this.addChild(new RoleFaceView1());

  constructor() {
    super();
    this.m_faceView.anchorY = 0.5;
    this.m_faceView.pos(13, this.height / 2);
  }
  setUserData(role: InfoRoleBrief): void {
    this.m_userData = role;
    this.m_faceView.setOutlook(role.getOutlook());
    this.m_name.text = role.getName();
  }
  getUserData(): InfoRoleBrief | null {
    return this.m_userData;
  }
}
