import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleRelation } from 'g2/info/InfoRoleRelation';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { RelationViewUI } from 'ui/friend/RelationViewUI';
import { RelationItemView } from './RelationItemView';
import { ROWS } from './rows';

const TEXTS: Record<number, { name: string; none: string }> = {
  [Const.ROLE_RELATION_FRIEND]: { name: '好友数', none: '还没有好友。点开附近玩家的名片，就能加为好友。' },
  [Const.ROLE_RELATION_BLACK]: { name: '黑名单', none: '黑名单里没有人。' },
};

/** Friends or the blacklist. Each time it is shown, the server tells anew who is online. */
export class RelationView extends RelationViewUI {
  constructor(private readonly m_type: number) {
    super();
    this.ui_relationLabel.text = TEXTS[m_type].name;
    this.ui_noneText.text = TEXTS[m_type].none;
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_RELATION_CREATE, this.onEventRoleRelationCreate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_RELATION_DELETE, this.onEventRoleRelationDelete);
  }

  /** Shows at once what is known already, then asks the server. */
  onEnter(): void {
    this.refreshListView();
    this.list();
  }
  list(): void {
    G2RoleRelationMgr.inst().relationList(this.m_type, () => this.refreshListView());
  }
  refreshListView(): void {
    const info = G2RoleMgr.inst().getMyRoleInfo()?.roleRelationsInfo;
    if (!info) return Log.error('RelationView.refreshListView():null roleRelationsInfo');
    const isOnline = ({ roleID }: InfoRoleRelation) => !!info.getRoleInfo(roleID)?.isOnline;
    const relations = info.listByType(this.m_type);
    const known = relations.filter(({ roleID }) => info.getRoleInfo(roleID)); // others come with the answer
    known.sort((a, b) => Number(isOnline(b)) - Number(isOnline(a)));
    fillList(this.ui_listView, ROWS, known, relation => {
      const row = new RelationItemView();
      row.setUserData(relation);
      return row;
    });
    this.ui_noneText.visible = !relations.length;
    this.m_countLabel.text = `${relations.length}/${G2DataMgr.inst().getRelationMaxCount(this.m_type)}`;
  }

  onEventRoleRelationCreate(relation: InfoRoleRelation): void {
    if (relation.type === this.m_type) this.refreshListView();
  }
  onEventRoleRelationDelete(relation: InfoRoleRelation): void {
    if (relation.type === this.m_type) this.refreshListView();
  }
}
