/*
 * Checks that a role built from an encoded message gives the right answers, part by part. roleOf
 * sends plain objects through the real encoding and decoding, so the role sees what it would get
 * from the network, including whatever the decoder gives for fields left out. The table puts one
 * question to two roles, one with the part and one with nothing at all. A last test covers the
 * outlook, which draws on several parts at once.
 */
import { GProtobuf } from 'g/net/GProtobuf';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { PROTO_FILE } from 'g2/define/commands';
import type { Messages } from 'g2/define/messages.gen';
import { useShippedMessages, useTables } from 'g2/testing/tables';
import { beforeAll, expect, it } from 'vitest';
import { InfoMyRole } from './InfoMyRole';

// Runs once before the tests. The message definitions must be there before roleOf can encode
// anything, and the rows give the numbers that the cases rely on: node 5 lies in region 2, and
// item 7 goes into slot 1.
beforeAll(() => {
  useShippedMessages();
  useTables({ Node: [{ ID: 5, Region: 2 }], ItemEquip: [{ ID: 7, Slot: 1 }] }, G2DataMgr.inst());
});

/**
 * Makes a separate role at each call, so a test may change its role without touching another's.
 */
function roleOf(parts: object): InfoMyRole {
  const role = new InfoMyRole();
  const bytes = GProtobuf.encode(PROTO_FILE, 'game.Role', parts);
  role.initFromPb(GProtobuf.decode(PROTO_FILE, 'game.Role', bytes) as Messages['Role']);
  return role;
}

/**
 * The question is a function because the table is built while tests are being collected, before
 * beforeAll has run; it is asked only inside the test. The last entry is the answer of a role made
 * from an empty message.
 */
type Case = [part: object, ask: (role: InfoMyRole) => unknown, answer: unknown, withoutThePart: unknown];
const { ROLE_BATTLE_STATUS_FIGHTING, ROLE_BATTLE_STATUS_IDEL, ROLE_NODE_STATUS_HIDE, ROLE_NODE_STATUS_LOCKED } = Const;

// Several parts travel as flat lists of pairs: npcRss [3, 40] means 40 for NPC 3, and wallet [1,
// 100, 2, 5] means 100 of value 1 and 5 of value 2. Other cases pin down a rule: a stack with
// configId 100000007 counts as item 7, one locked node is enough to unlock its region, and the
// doubled 3 in funcs is kept once.
it.each<Case>([
  [{ npcRss: [3, 40] }, role => role.getNpcRS(3), 40, 0],
  [{ nodeSpecialAffairs: [5] }, role => role.isSpecialAffairComplete(5), true, false],
  [{ items: [{ configId: 100_000_007, count: 3 }] }, role => role.getRoleBagInfo().countItemByItemCfgID(7), 3, 0],
  [{ mails: [{ id: 'm1' }] }, role => role.getRoleMailsInfo().hasUneadMail(), true, false],
  [{ relations: [{ type: 2, roleID: 'r2' }] }, role => role.roleRelationsInfo.exist(2, 'r2'), true, false],
  [
    { knowledges: { knowledgeIds: [1], knowledgeLvs: [12], knowledgeExps: [0] } },
    role => role.getRoleKnowledgesInfo().get(1)?.getLv(),
    12,
    undefined,
  ],
  [
    { nodeStatus: { nodeIdList: [5], nodeStatusList: [ROLE_NODE_STATUS_LOCKED] } },
    role => [role.getRoleNodeStatusInfo().getNodeStatus(5), role.getRoleNodeStatusInfo().getIsRegionUnlock(2)],
    [ROLE_NODE_STATUS_LOCKED, true],
    [ROLE_NODE_STATUS_HIDE, false],
  ],
  [{ quest: { counts: [3, 8] } }, role => role.getRoleQuestInfo().getCompleteCount(3), 8, 0],
  [
    { battle: { battleStatus: ROLE_BATTLE_STATUS_FIGHTING } },
    role => role.getRoleBattleInfo().getBattleStatus(),
    ROLE_BATTLE_STATUS_FIGHTING,
    ROLE_BATTLE_STATUS_IDEL,
  ],
  [
    { enterFurn: { changes: { commands: 'BAG_UPDATE:7,1' } } },
    r => r.getEnterFurnInfo().getChanges().isEmpty(),
    false,
    true,
  ],
  [
    { wallet: { values: [1, 100, 2, 5] } },
    role => [1, 2, 3].map(id => role.getWalletInfo().getValue(id)),
    [100, 5, 0],
    [0, 0, 0],
  ],
  [{ buffs: { buffs: [{ configID: 1 }] } }, role => role.getRoleBuffsInfo().getBuffList().length, 1, 0],
  [{ dress: { dressEquips: [1, 9] } }, role => role.roleDressInfo.getEquipedDress(1), 9, Const.SLOT_DISPLAY_EQUIP],
  [{ zaijus: { unlocks: [{ configID: 4 }] } }, role => role.roleZaijusInfo.isZaijuUnlock(4), true, false],
  [{ gene: { slots: [{ configID: 1, lv: 2 }] } }, role => role.roleGeneInfo.slots.get(1)?.lv, 2, undefined],
  [{ skills: { skillPlans: [{ data: [2, 11, 1] }] } }, role => role.roleSkillsInfo.getSkillEquipedSlot(11), 2, 0],
  [
    { pets: { pets: [{ id: 'p1', lv: 5 }], activePet: 'p1' } },
    role => role.rolePetsInfo.getActivePet()?.lv,
    5,
    undefined,
  ],
  [{ qc: { qcStatus: 2 } }, role => role.roleQCInfo.qcStatus, 2, Const.QC_STATUS_NONE],
  [{ recharge: { recharges: [6, 2] } }, role => role.roleRechargeInfo.getRechargeCount(6), 2, 0],
  [{ monthCard: { expireTime: 90 } }, role => role.roleMonthCardInfo.expireTime, 90, 0],
  [{ activity: { lvRewardFetched: [10] } }, role => role.roleActivityInfo.isLvRewardFetched(10), true, false],
  [{ furnSkins: { unlocks: [31] } }, role => role.roleFurnSkinsInfo.toString(), '已解锁家具皮肤:\n31\n', 'null'],
  [
    { campNodeSkins: { unlocks: [41] } },
    role => role.roleCampNodeSkinsInfo.toString(),
    '已解锁营地房间皮肤:\n41\n',
    'null',
  ],
  [{ secondPwds: { funcs: [3, 3] } }, role => role.roleSecondPwdInfo.funcs.array(), [3], []],
  [{ league: { leagueName: '守灯人' } }, role => role.roleLeagueInfo.getLeagueName(), '守灯人', '未加入'],
  [{ tbattle: { status: 2 } }, role => role.roleTBattleInfo.status, 2, Const.TBATTLE_ROLE_STATUS_NONE],
  [
    { tbattleMyTeamStatus: { strongHoldExitTime: 7 } },
    r => r.tbattleMyTeamStatusInfo?.strongHoldExitTime,
    7,
    undefined,
  ],
  [{ mist: { statusMap: [1, 2] } }, role => role.roleMistInfo.statusMap.get(1), 2, undefined],
  [{ neigua: { hugThreshold: 60 } }, role => role.roleNeiguaInfo.hugThreshold, 60, 0],
])('reads %j, and does without', (part, ask, answer, withoutThePart) => {
  // Asking the empty role as well proves that the answer comes from the part and is no default,
  // and that initFromPb copes when the part is missing. toEqual compares by content, which the
  // answers that are arrays need.
  expect([ask(roleOf(part)), ask(roleOf({}))]).toEqual([answer, withoutThePart]);
});

it('shows the figure in what it wears at that moment', () => {
  const worn = { id: 'a', configId: Const.getItemCfgIDBinding(7) };
  // The plan names its gear by the item's own id, a, while the outlook is expected to answer with
  // the configId of that item.
  const plan = { equips: ['a'], selectSpecialWeapon: 21 };
  const role = roleOf({
    equips: { equipedItems: [worn], planIndices: [0], plans: [plan] },
    dress: { dressEquips: [1, 9] },
  });
  const outlook = role.getOutlook(null);
  // Changes the dress after the outlook was made, to tell a copy from a live view.
  role.roleDressInfo.dressEquips.set(1, 8);
  expect([outlook.getEquips(), outlook.getWeaponSlot(), outlook.getSpecialWeapon()]).toEqual([
    [worn.configId],
    null,
    21,
  ]);
  // The first outlook still shows dress 9, and one made now shows 8: an outlook does not follow
  // later changes of dress.
  expect([outlook.getDressID(1), role.getOutlook(null).getDressID(1)]).toEqual([9, 8]);
});
