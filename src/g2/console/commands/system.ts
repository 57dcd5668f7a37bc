/*
 * Lets typed console lines query and drive the game's managers: wallet, shops, camps, guides,
 * cached values and config tables. Some handlers return text at once, others pass a callback to
 * the manager and print when it is called. Commands about a role are wrapped in inGame; the two
 * that dump raw data, cache.report and config, stand outside it.
 */
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { anyNumber, type Commands, command, inGame, number, numberOr, text, textOrEmpty } from 'g2/console/command';
import { G2DataMgr } from 'g2/DataMgr';
import type { DicId } from 'g2/data/rows';
import { ACCOUNT_TABLES, GAME_TABLES } from 'g2/data/tables';
import { Const } from 'g2/define/Const';
import { G2GuideMgr } from 'g2/GuideMgr';
import { InfoBMartQueryFilter } from 'g2/info/InfoBMart';
import { G2MallMgr } from 'g2/MallMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2ScrollMsgMgr } from 'g2/ScrollMsgMgr';
import { G2WalletMgr } from 'g2/WalletMgr';

/**
 * Derived from the getter's own signature, so the cast in cache.report follows a change of the id
 * type.
 */
type CacheID = Parameters<G2CacheMgr['get']>[0];

/** Cached values with passwords, login tokens or identity numbers are not printed. */
const SECRET: string[] = [
  G2CacheMgr.CACHE_ID_ACCOUNT_INFO,
  G2CacheMgr.CACHE_ID_ACCOUNT_LOGIN_TOKEN,
  G2CacheMgr.CACHE_ID_SMRZ_INFO,
];

/**
 * Ids that the config command accepts: those of keyed tables. flatMap takes an entry's id whether
 * it is a single string or a list of them.
 */
const DIC_IDS: string[] = [...ACCOUNT_TABLES, ...GAME_TABLES]
  .filter(({ configType }) => configType === G2DataMgr.CONFIG_TYPE_DIC)
  .flatMap(({ id }) => id);

export const system: Commands = {
  ...inGame({
    'wallet.report': command('打印钱包', {}, () => {
      const count = Const.WALLET_ID_MAX - Const.WALLET_ID_UNKNOWN;
      // Walks the ids above WALLET_ID_UNKNOWN up to and including WALLET_ID_MAX; with bounds 0 and
      // 2, count is 2 and the ids are 1 and 2.
      const ids = Array.from({ length: count }, (_, i) => Const.WALLET_ID_UNKNOWN + 1 + i);
      return ids.map(id => `${G2DataMgr.inst().lookupWalletName(id)} = ${G2WalletMgr.inst().getValue(id)}\n`).join('');
    }),
    'mall.buy': command(
      '购买商城物品',
      { mallItemID: text },
      ({ mallItemID }, _done, output) =>
        G2MallMgr.inst().buy(mallItemID, (id: string, error: number) => output.print(`购买物品:${id}返回:${error}`)),
      { missing: '参数无效' },
    ),
    'bmart.launch': command(
      '黑市上架物品',
      { itemID: text, price: numberOr('无效的价格:') },
      ({ itemID, price }) => G2BMartMgr.inst().launch(itemID, price),
      { missing: '非法参数' },
    ),
    'bmart.query': command(
      '查询黑市，任意类型为0，任意关键字为_',
      { itemType: number, queryKey: textOrEmpty, pageNum: number },
      (filter, _done, output) =>
        G2BMartMgr.inst().query(Object.assign(new InfoBMartQueryFilter(), filter), result => {
          Log.debug(String(result));
          output.print(String(result));
        }),
      { missing: '非法参数' },
    ),
    'property.report': command(
      '打印角色属性',
      { propertyID: anyNumber },
      ({ propertyID }) => `property:${propertyID}=${G2PropertyMgr.inst().getProperty(propertyID)}`,
    ),
    'node.report_unlocked': command('打印已解锁的节点', {}, () => {
      const ids = G2NodeMgr.inst().getAllUnlockNodeIDS();
      // A node without a config row or a name is listed by its id.
      const lines = ids.map((id, i) => `[${i}] ${G2DataMgr.inst().lookupNode(id)?.Name ?? id}\n`);
      return `共有解锁节点:${ids.length}个\n${lines.join('')}`;
    }),
    'camp.enter': command('进入营地', { campID: text }, ({ campID }) => {
      G2CampMgr.inst().enterCamp(campID);
      return `enter camp:${campID}`;
    }),
    'camp.set_room_skin': command(
      '设置房间皮肤',
      { campNodeID: text, skinCfgID: number },
      ({ campNodeID, skinCfgID }, done) => G2CampNodeSkinsMgr.inst().rpcSetSkin(campNodeID, skinCfgID, done),
    ),
    'guide.start': command('开始引导', { guideID: anyNumber }, ({ guideID }) => G2GuideMgr.inst().startGuide(guideID), {
      logs: 'missing',
    }),
    'scroll_msg.push': command(
      '播放滚动公告',
      { message: text, playCount: number, lastTime: number },
      ({ message, playCount, lastTime }) => G2ScrollMsgMgr.inst().push(message, playCount, lastTime),
      { missing: '非法参数' },
    ),
  }),
  'cache.report': command('把缓存数据写入浏览器的console', { cacheID: text }, ({ cacheID }) => {
    const value = G2CacheMgr.inst().get(cacheID as CacheID);
    if (value === null) return `can't find cache data with id:${cacheID}`;
    // Must stay ahead of console.log, which would write the value out. The test for null comes
    // first, so a secret id with nothing cached gets the same answer as an unknown one.
    if (SECRET.includes(cacheID)) return '该数据含有密码或身份信息，不写入console';
    console.log(value);
    return '数据已写入console';
  }),
  config: command('打印配置表', { tableID: text }, ({ tableID }) => {
    // The cast to DicId below relies on this check: any other word is answered here and doesn't
    // reach getDic.
    if (!DIC_IDS.includes(tableID)) return `can't find config table with:${tableID}`;
    const rows = G2DataMgr.inst().getDic(tableID as DicId);
    // values and keys run in parallel, so index i pairs a row with its key. The row goes to the
    // browser's console as an object and into the answer as text.
    const texts = rows.values.map((row, i) => {
      console.log(row);
      return `----- key:${rows.keys[i]}\n${Common.obj2str(row)}\n`;
    });
    return `records size:${rows.keys.length}\n${texts.join('')}`;
  }),
};
