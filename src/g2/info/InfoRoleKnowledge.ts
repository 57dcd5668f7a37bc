/** One knowledge that the role has learnt. */
export class InfoRoleKnowledge {
  private m_id = 0;
  private m_lv = 0;
  /** Experience since the level began. */
  private m_exp = 0;

  static valueOf(id: number, lv: number, exp: number): InfoRoleKnowledge {
    const knowledge = new InfoRoleKnowledge();
    knowledge.m_id = id;
    knowledge.m_lv = lv;
    knowledge.m_exp = exp;
    return knowledge;
  }

  getId(): number {
    return this.m_id;
  }
  getLv(): number {
    return this.m_lv;
  }
  setLv(lv: number): void {
    this.m_lv = lv;
  }
  getExp(): number {
    return this.m_exp;
  }
  setExp(exp: number): void {
    this.m_exp = exp;
  }
}
