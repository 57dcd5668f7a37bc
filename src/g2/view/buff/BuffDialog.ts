import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { BuffDialogUI } from 'ui/buff/BuffDialogUI';
import { BuffItemView } from './BuffItemView';

/** All effects on the role, below weather, time and radiation of its place. */
export class BuffDialog extends BuffDialogUI {
  private m_itemViews: BuffItemView[] = [];

  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_cofnrimBtn]) closer.on('click', this, this.close);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_EFFECT_ADD, this.refreshListView);
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_EFFECT_DELETE, this.refreshListView);
    this.listen(hub, G2EventMgr.EVENT_ID_TIME_UPDATE, this.refreshHourView);
    this.listen(hub, G2EventMgr.EVENT_ID_WEATHER_UPDATE, this.refreshWeatherView);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, () => this.timer.clear(this, this.refreshRemainTimes));
  }
  private onEnter(): void {
    this.timer.loop(1000, this, this.refreshRemainTimes);
    this.refreshListView();
    this.refreshHourView();
    this.ui_rad.text = G2WorldMgr.inst().getRad();
    this.refreshWeatherView();
  }

  private refreshListView(): void {
    const effects = G2RoleBuffMgr.inst().listEffects();
    this.ui_calm.visible = !effects.length;
    this.m_itemViews = fillList(this.m_buffListView, {}, effects, (effect, i) => {
      const row = new BuffItemView();
      row.setUserData(effect);
      row.setBG('#000000', i % 2 ? 0.65 : 0.4);
      return row;
    });
  }
  private refreshRemainTimes(): void {
    for (const row of this.m_itemViews) if (row.getUserData()!.getLastTime() > 0) row.refreshRemainTime();
  }

  private refreshHourView(): void {
    const hour = G2TimeWeatherMgr.inst().getTimeWeatherInfo()?.getHour();
    const row = hour === undefined ? null : G2DataMgr.inst().lookupDic('Time', hour);
    if (!row) return Log.error(`BuffDialog:can't find time config with id:${hour}`);
    this.m_hour.text = TEXT(row.Name);
  }
  private refreshWeatherView(): void {
    const weatherID = G2TimeWeatherMgr.inst().getCurrentWeather();
    const row = G2DataMgr.inst().lookupWeather(weatherID);
    if (!row) return Log.error(`BuffDialog:can't find weather config with id:${weatherID}`);
    this.ui_weatherLabel.text = TEXT(row.Name);
    this.ui_weatherIcon.skin = row.Icon;
    this.ui_tempLabel.text = `${row.Temp} C`;
    this.ui_weatherDes.text = TEXT(row.Des);
  }
}
registerView('g2.view.buff.BuffDialog', BuffDialog);
