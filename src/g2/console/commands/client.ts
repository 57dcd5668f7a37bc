/*
 * Console commands for language files, message icon settings, red dots and floating text. Each
 * handler makes direct calls on a manager singleton and takes no `done`, so its reply describes
 * the call and not a later result.
 */
import { type Commands, command, number, text } from 'g2/console/command';
import { G2DataMgr } from 'g2/DataMgr';
import { LangMgr } from 'g2/lang/LangMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/** Texts, red dots and messages. */
export const client: Commands = {
  'lang.load': command('加载语言', { lang: text }, ({ lang }) => {
    LangMgr.inst().load(lang);
    return '加载已发出!';
  }),
  'lang.lookup': command('查找文字', { id: text }, ({ id }) => `${id}=>${LangMgr.inst().lookupString(id)}`),
  'msg_icon.report': command('打印消息图标的配置', { configID: number }, ({ configID }) => {
    // An unknown id gives no row, and the reply then names the id instead.
    const row = G2DataMgr.inst().lookupMsgIcon(configID);
    return row ? JSON.stringify(row) : `can't find msg icon config with id:${configID}`;
  }),
  'red_spot.update': command('更新红点', { id: text }, ({ id }) => {
    G2RedSpotMgr.inst().update(id);
    return 'done';
  }),
  'red_spot.force_hide': command('强制隐藏红点', { id: text }, ({ id }) => {
    G2RedSpotMgr.inst().forceHide(id);
    return 'done';
  }),
  'view.float': command('显示飘字', { text, count: number }, ({ text, count }) => {
    // The loop shows nothing for 0, a negative count or NaN, and rounds a fraction up: 2.5 runs
    // for i = 0, 1 and 2.
    for (let i = 0; i < count; i++) G2ViewMgr.inst().float(text);
  }),
};
