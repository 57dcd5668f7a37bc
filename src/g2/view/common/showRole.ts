import type { Label } from 'engine';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import type { RoleFaceView1 } from './RoleFaceView1';

interface RoleRow {
  m_faceView: RoleFaceView1;
  ui_name: Label;
  ui_background: Label;
  ui_mainLV: Label;
}

/** Fills a `roleRow`. */
export function showRole({ m_faceView, ui_name, ui_background, ui_mainLV }: RoleRow, role: InfoRoleBrief): void {
  m_faceView.setOutlook(role.getOutlook());
  ui_name.text = role.name;
  Common.setRoleNameLabelColor(ui_name, role.getProperty(Const.PROPERTY_PK));
  ui_background.text = role.getBackgroundName();
  ui_mainLV.text = `Lv.${role.getMainKnowledgeLv()}`;
}
