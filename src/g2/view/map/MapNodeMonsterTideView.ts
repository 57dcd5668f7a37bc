import { timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { MapNodeMonsterTideViewUI } from 'ui/map/MapNodeMonsterTideViewUI';

/** Marks a node with a tide on the map. The map makes it anew when the tide changes. */
export class MapNodeMonsterTideView extends MapNodeMonsterTideViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    this.on('display', this, () => timer.loop(1000, this, this.refreshTimeView));
    this.on('undisplay', this, () => timer.clear(this, this.refreshTimeView));
  }
  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
    this.refreshTimeView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }

  refreshView(): void {
    const tide = this.getTide('refreshView');
    const row = tide?.lookupConfig();
    if (!tide || !row) return;
    this.ui_icon.skin = G2MonsterTideMgr.makePicFullPath(row.MapIconPic);
    const names: Record<number, string> = {
      [Const.MONSTER_TIDE_STATUS_WAITTING]: row.WaitStrShort,
      [Const.MONSTER_TIDE_STATUS_RUNNING]: row.LastStrShort,
    };
    const name = names[tide.getStatus()];
    if (name) this.m_labelName.text = TEXT(name);
  }
  refreshTimeView(): void {
    if (!G2MonsterTideMgr.inst().getInfo()) return; // logged out
    const tide = this.getTide('refreshTimeView');
    if (!tide?.lookupConfig()) return;
    this.m_labelTime.text = Common.formatSeconds(tide.getRemainTime());
  }

  private getTide(method: string): InfoMonsterTide | null {
    const tide = G2MonsterTideMgr.inst().lookupMonsterTide(this.m_userData);
    if (!tide) Log.error(`MapNodeMonsterTideView.${method}():no monster tide in node:${this.m_userData}`);
    return tide;
  }
}
