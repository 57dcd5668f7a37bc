/*
 * Console commands for the mist mode and for genes. Nearly all the work is done by two managers,
 * reached through the short helpers `mgr` and `genes`. Commands that change something mostly pass
 * `done` as the callback, those that open a view just call the manager, and the reports return
 * text or print it from a callback. Node commands take a node id, and those that choose a buff or
 * an item take an index as well.
 */
import { command, inGame, number, optional, text } from 'g2/console/command';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GeneMgr } from 'g2/gene/GeneMgr';
import { G2MistMgr } from 'g2/mist/MistMgr';

/**
 * A function and not a constant, so the singleton is asked for when a command runs and not while
 * this module loads.
 */
const mgr = () => G2MistMgr.inst();
const genes = () => G2GeneMgr.inst();
const INVALID = { missing: 'invalid params.' };
/**
 * Used by the gene slot commands, whose text for missing words differs from the one above.
 */
const SLOT = { missing: 'invalid params count' };
/**
 * Copies the `number` reader and replaces its `invalid` text, leaving the shared reader untouched.
 * Four gene commands use this one shape, so a change here affects them all.
 */
const slotCfgID = { slotCfgID: { ...number, invalid: () => 'invalid params:' } };

/**
 * Values are handed over by key, so the spelling `diffculty` has to match in the shape and the
 * handler. `mist.status` and `mist.node_get_buffs` print from their own callbacks and do not call
 * `done`. `mist.play_story` may be given without `sanCost`, which is then 0.
 * `mist.display_delay_fog` only raises an event, so what appears depends on the listeners.
 */
export const mist = inGame({
  'mist.enter': command(
    '进入迷雾之境',
    { mistCfgID: number, diffculty: number },
    ({ mistCfgID, diffculty }, done) => mgr().start(mistCfgID, diffculty, done),
    INVALID,
  ),
  'mist.show_main_view': command('显示迷雾主界面，命令：mist.show_main_view', {}, () => mgr().showMistMainView()),
  'mist.hide_main_view': command('隐藏迷雾主界面，命令：mist.hide_main_view', {}, () => mgr().hideMistMainView()),
  'mist.exit': command('离开迷雾之境，命令：mist.exit', {}, () => mgr().exit()),
  'mist.report_info': command('打印迷雾之境信息， 命令：mist.report_info', {}, () => String(mgr().mistInfo())),
  'mist.report_node': command(
    '打印迷雾之境节点信息， 命令：mist.report_node mistNodeCfgID',
    { mistNodeID: number },
    ({ mistNodeID }) => mgr().reportMistNode(mistNodeID),
  ),
  'mist.status': command(
    '迷雾.获取迷雾之境的状态，命令：mist.status mistCfgID',
    { mistCfgID: number },
    ({ mistCfgID }, _done, output) =>
      mgr().rpcStatus(mistCfgID, (completed: number, active: number) =>
        output.print(`已完成难度:${completed} 当前攻略难度:${active}`),
      ),
  ),
  'mist.play_story': command(
    '迷雾.播放故事，命令：mist.play_story storyCfgID',
    { storyCfgID: number, sanCost: optional(number, 0) },
    ({ storyCfgID, sanCost }, done) =>
      mgr().playStory(storyCfgID, sanCost, () => {
        // Wrapped and not passed directly as in the rpc commands, because this callback also
        // returns a value.
        done();
        return false;
      }),
    INVALID,
  ),
  'mist.node_action_update': command(
    '发起节点Update请求，命令：mist.node_action_update nodeID',
    { nodeID: number },
    ({ nodeID }, done) => mgr().rpcNodeActionUpdate(nodeID, done),
    INVALID,
  ),
  'mist.node_action_battle': command(
    '发起节点战斗请求，命令：mist.node_action_battle nodeID',
    { nodeID: number },
    ({ nodeID }, done) => mgr().rpcNodeActionBattle(nodeID, done),
    INVALID,
  ),
  'mist.report_buffs': command('打印迷雾之境角色身上的buff，命令：mist.report_buffs', {}, () => {
    // Outside a mist run the info may be null; `?.` then leaves `buffs` undefined and the reply is
    // 'null'.
    const buffs = mgr().mistInfo()?.buffs;
    // Gives one line per buff: ids 3 and 7 at levels 1 and 2 become '3 lv:1' and '7 lv:2'. Each
    // piece carries its own line end, hence the empty separator. A role without buffs gives an
    // empty text, which differs from 'null'.
    return buffs ? buffs.keys.map(id => `${id} lv:${buffs.get(id)}\n`).join('') : 'null';
  }),
  'mist.node_get_buffs': command(
    '获取迷雾之境 节点的可选择buff，命令：mist.node_get_buffs nodeID',
    { nodeID: number },
    ({ nodeID }, _done, output) =>
      mgr().rpcNodeGetBuffs(nodeID, (buffIds: number[]) => output.print(`buffIds:${buffIds.join(',')}`)),
  ),
  'mist.show_select_buff_view': command(
    '显示迷雾节点选择buff对话框,命令：mist.show_select_buff_view MistNodeID',
    { nodeID: number },
    ({ nodeID }) => mgr().showSelectBuffView(nodeID),
  ),
  'mist.node_action_select_buff': command(
    '迷雾之境.节点操作 选择buff，命令：mist.node_action_select_buff nodeID index',
    { nodeID: number, index: number },
    ({ nodeID, index }, done) => mgr().rpcNodeActionSelectBuff(nodeID, index, done),
    INVALID,
  ),
  'mist.node_get_shop_items': command(
    '获取商店节点商品数据，命令：mist.node_get_shop_items nodeID',
    { nodeID: number },
    ({ nodeID }, done) => mgr().rpcNodeGetShopItems(nodeID, done),
    { ...INVALID, logs: 'all', done: 'done' },
  ),
  'mist.node_shop_purchase': command(
    '迷雾.购买商店节点 物品，命令：mist.node_shop_purchase nodeID index',
    { nodeID: number, index: number },
    ({ nodeID, index }, done) => mgr().rpcNodeShopPurchase(nodeID, index, done),
    INVALID,
  ),
  'mist.show_node_shop_dialog': command(
    '显示节点商品对话框， 命令：mist.show_node_shop_dialog nodeID',
    { nodeID: number },
    ({ nodeID }) => mgr().showNodeShopDialog(nodeID),
    INVALID,
  ),
  'mist.node_action_close_shop': command(
    '迷雾.节点操作.商店结束，命令：mist.node_action_close_shop nodeID',
    { nodeID: number },
    ({ nodeID }, done) => mgr().rpcNodeActionCloseShop(nodeID, done),
    INVALID,
  ),
  'mist.display_delay_fog': command('迷雾.显示延迟战争迷雾，命令：mist.display_delay_fog', {}, () =>
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_NEXT_ROUND_VIEW_DESTROY),
  ),
  'mist.report_role_properties': command('迷雾.打印角色属性，命令：mist.report_role_properties', {}, () =>
    mgr().reportRoleProperties(),
  ),
  'mist.report_special_properties': command('迷雾.打印特殊属性，命令：mist.report_special_properties', {}, () =>
    mgr().reportSpecialProperties(),
  ),
  'mist.show_role_property_dialog': command('显示角色属性对话框， 命令：mist.show_role_property_dialog', {}, () =>
    mgr().showRolePropertyDialog(),
  ),
  'mist.show_boss_warning': command(
    '迷雾.显示boss警告， 命令：mist.show_boss_warning bossName',
    { bossName: text },
    ({ bossName }) => mgr().showBossWarning(bossName),
  ),
});

/**
 * The dialogs take a slot id and open at once. `gene.active_slot` ends through `done`, but
 * `gene.upgrade_slot` passes no callback, so its result has to be looked up, for instance with
 * `gene.report_role_info`.
 */
export const gene = inGame({
  'gene.report_role_info': command('基因.打印角色基因数据，命令：gene.report_role_info', {}, () =>
    String(genes().roleGeneInfo()),
  ),
  'gene.show_slot_dialog': command(
    '基因.显示基因插槽对话框， 命令：gene.show_slot_dialog geneSlotCfgID',
    { geneSlotCfgID: number },
    ({ geneSlotCfgID }) => genes().showSlotDialog(geneSlotCfgID),
  ),
  'gene.active_slot': command(
    '基因.激活插槽 命令：gene.active_slot slotCfgID',
    slotCfgID,
    ({ slotCfgID }, done) => genes().rpcActiveSlot(slotCfgID, done),
    SLOT,
  ),
  'gene.show_upgrade_dialog': command(
    '基因.显示基因进阶对话框， 命令：gene.show_upgrade_dialog geneSlotCfgID',
    slotCfgID,
    ({ slotCfgID }) => genes().showGeneUpgradeDialog(slotCfgID),
    SLOT,
  ),
  'gene.show_mutate_dialog': command(
    '基因.显示基因突变对话框， 命令：gene.show_mutate_dialog geneSlotCfgID',
    slotCfgID,
    ({ slotCfgID }) => genes().showGeneMutateDialog(slotCfgID),
    SLOT,
  ),
  'gene.upgrade_slot': command(
    '基因.升级插槽 命令：gene.upgrade_slot slotCfgID',
    slotCfgID,
    ({ slotCfgID }) => genes().rpcUpgradeSlot(slotCfgID),
    SLOT,
  ),
});
