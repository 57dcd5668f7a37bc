import { View } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CategoryFrame } from './categoryFrame';
import { RoleTalentIconView } from './RoleTalentIconView';

const ICONS = { columns: 5, gapX: 12, gapY: 12, left: 33, top: 17, right: 17, bottom: 17 };

/** All talents of the game. */
export class RoleTalentView extends View {
  private readonly m_frame = this.addChild(new CategoryFrame(TEXT('@C_TALENT')));

  constructor() {
    super();
    this.width = CategoryFrame.WIDTH;
  }
  refreshView(): void {
    const ids = G2DataMgr.inst().getDic('RoleTalent').keys;
    fillList(this.m_frame.list, { ...ICONS, minWidth: CategoryFrame.LIST_WIDTH }, ids, id => {
      const icon = new RoleTalentIconView();
      icon.setUserData(id);
      icon.on('click', this, this.onIconClick, [id]);
      return icon;
    });
    this.m_frame.fit();
    this.height = this.m_frame.height;
  }
  onIconClick(talentID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.node.role.RoleTalentDialog', talentID);
  }
}
