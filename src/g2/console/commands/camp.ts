/*
 * Console commands for camps, furniture and quests. The report commands read manager state and
 * build lines of text, which go to the debug log as well as to the caller. The others change
 * something through a manager: some return 'done!' straight after the call, while `furn.set_skin`
 * hands over `done` and waits for the answer. The reports check the role's position or the cached
 * room first, because the data they read belongs to the camp the role is in.
 */
import { Log } from 'g/common/Log';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { bool, command, inGame, numberOr, optional, text } from 'g2/console/command';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RoleMgr } from 'g2/RoleMgr';

const INVALID = { missing: 'invalid params.' };

export const camp = inGame({
  'camp.report_furns': command('打印所在房间的家具', {}, (_values, _done, output) => {
    // Logs the reason and returns it as the reply, so that `return fail(...)` both reports and
    // leaves the handler.
    const fail = (message: string) => {
      Log.error(message);
      return `错误:${message}`;
    };
    // Only POS_TYPE_CAMP passes here, whereas `camp.report_items` also accepts POS_TYPE_FURN.
    if (G2RoleMgr.inst().getMyRolePosType() !== Const.POS_TYPE_CAMP) return fail('角色当前未在营地中!');
    const room = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_CUR_CAMP_NODE);
    if (!room) return fail('null campNodeInfo.');
    for (const [i, furn] of room.getFurnList().entries()) {
      const line = `[${i}] id:${furn.getID()} name:${furn.getName()}`;
      Log.debug(line);
      output.print(line);
    }
  }),
  'camp.report_items': command(
    '打印营地中可用于支付的物品',
    { campID: optional(text, '') },
    (_values, _done, _output, words) => {
      const posType = G2RoleMgr.inst().getMyRolePosType();
      const isInCamp = posType === Const.POS_TYPE_CAMP || posType === Const.POS_TYPE_FURN;
      // The position matters only when no camp is named, because the id then comes from the role's
      // own address. With a word given, the report works from anywhere.
      if (!words.length && !isInCamp) return `invalid posType:${posType}`;
      // Reads the raw word and not the parsed `campID`: that one defaults to a string, which is
      // not null, so `??` would never reach the role's address.
      const campID = words[0] ?? G2RoleMgr.inst().getMyRoleAddr()!.getCampID();
      const report = String(G2CampMgr.inst().getCISSInfoWithCampID(campID));
      Log.debug(report);
      return report;
    },
  ),
  'camp.ignore_confirm': command(
    '当天使用营地物品时不再确认',
    { ignore: bool },
    ({ ignore }) => G2CampMgr.inst().setCissIgnoreConfirm(ignore),
    { missing: 'Invalid params' },
  ),
  'furn.put_item': command('把物品放进家具', { furnID: text, itemID: text }, ({ furnID, itemID }) => {
    G2FurnMgr.inst().furnBoxPutItem(furnID, itemID);
    return 'done!';
  }),
  'furn.put_items': command(
    '把多件物品放进家具',
    { furnID: text, itemID: text },
    (_values, _done, _output, [furnID, ...itemIDs]) => {
      // The shape names a single item, so the further ids come from the raw words: `f1 a b c` puts
      // ['a', 'b', 'c'] into f1.
      G2FurnMgr.inst().furnBoxPutItems(furnID, itemIDs);
      return 'done!';
    },
  ),
  'furn.set_skin': command(
    '设置家具皮肤，0为默认',
    { furnID: text, skinCfgID: numberOr('invalid furnCfgID:') },
    ({ furnID, skinCfgID }, done) => G2FurnSkinMgr.inst().rpcSetSkin(furnID, skinCfgID, done),
    INVALID,
  ),
});

export const quests = inGame({
  'quest.report_daily': command('打印每日任务', {}, (_values, _done, output) => {
    for (const record of G2QuestMgr.inst().listRecordsByCategory(Const.QUEST_CATEGORY_DAILY)) {
      const { configID, active } = record;
      const name = `${G2DataMgr.inst().lookupQuestName(configID)}(${configID})`;
      const status = G2QuestMgr.inst().getQuestStatus(configID);
      const line = `${name} status:${status} active:${active} sortNum:${G2QuestMgr.getSortNum(record)}`;
      Log.debug(line);
      output.print(line);
    }
  }),
  'quest.accept': command(
    '接受任务',
    { questCfgID: numberOr('invalid quest config id:') },
    ({ questCfgID }) => {
      // No callback is passed, so 'done!' says that the call was made and not that the quest was
      // accepted.
      G2QuestMgr.inst().accept(questCfgID);
      return 'done!';
    },
    INVALID,
  ),
});
