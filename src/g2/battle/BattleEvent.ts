/** An event of a battle. */
export class BattleEvent {
  private m_time = 0;

  constructor(private readonly m_eventType: string) {}

  getEventType(): string {
    return this.m_eventType;
  }
  /** Seconds since the battle began. */
  getTime(): number {
    return this.m_time;
  }
  setTime(time: number): void {
    this.m_time = time;
  }
  /** Reads the event in the servers' form. */
  initFromObj(obj: Record<string, any>): void {
    this.setTime(obj.Time ?? 0);
  }
}
