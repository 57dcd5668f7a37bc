import { Label } from 'engine';
import { Common } from 'g2/common/Common';

/** A role's name. Its colour warns of roles that attack others. */
export class RoleNameView extends Label {
  static readonly DEFAULT_FONT_SIZE = 20;

  private m_name: string | null = null;
  private m_pk: number | null = null;

  constructor(fontSize = RoleNameView.DEFAULT_FONT_SIZE) {
    super();
    this.fontSize = fontSize;
  }

  setName(name: string): void {
    if (name === this.m_name) return;
    this.m_name = name;
    this.text = name;
  }
  setPK(pk: number): void {
    if (pk === this.m_pk) return;
    this.m_pk = pk;
    Common.setRoleNameLabelColor(this, pk);
  }
}
