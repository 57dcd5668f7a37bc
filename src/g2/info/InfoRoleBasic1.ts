import type { Maybe } from 'g/common/Maybe';

/** The least that the server tells of any role. */
export class InfoRoleBasic1 {
  private m_id = '';
  private m_name = '';

  initFromPb(message: Maybe<{ id: string; name: string }>): void {
    if (!message) return;
    this.m_id = message.id;
    this.m_name = message.name;
  }

  get id(): string {
    return this.m_id;
  }
  get name(): string {
    return this.m_name;
  }
}
