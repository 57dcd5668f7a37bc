import { createView, Dictionary } from 'engine';
import { showOnStage } from './onStage';

type Probe = () => unknown;

/** Values that developers watch while they play, by name. */
export class MonitorMgr {
  private static s_inst: MonitorMgr | null = null;

  private readonly m_handlers = new Dictionary<string, Probe | null>();
  private readonly view = createView('g2.console.view.MonitorView');

  static inst(): MonitorMgr {
    MonitorMgr.s_inst ??= new MonitorMgr();
    return MonitorMgr.s_inst;
  }

  /** A known key keeps its line. */
  setHandler(key: string, probe: Probe | null): void {
    this.m_handlers.set(key, probe);
  }
  show(): void {
    if (!this.view.displayedInStage) showOnStage(this.view);
  }
  hide(): void {
    this.view.removeSelf();
  }
  invoke(key: string): unknown {
    const probe = this.m_handlers.get(key);
    return probe ? probe() : '--';
  }
  collectData(): Dictionary<string, unknown> {
    const data = new Dictionary<string, unknown>();
    for (const key of this.m_handlers.keys) data.set(key, this.invoke(key));
    return data;
  }
}
