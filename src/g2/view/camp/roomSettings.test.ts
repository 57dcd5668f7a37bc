import { Dialog } from 'engine';
import { until } from 'engine/testing/time';
import { tap } from 'engine/testing/touch';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { Addr } from 'g2/common/Addr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RPC } from 'g2/RPC';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { answer, enterHome } from 'g2/testing/home';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, onTestFinished, vi } from 'vitest';
import { walletOf } from '../../../../server/areas/wallet';
import { roomOf } from '../../../../server/camp/camps';
import { playNeighbour } from '../../../../server/camp/neighbours';
import { carryOut } from '../../../../server/programs';
import { FurnFuncSkinView } from '../furn/FurnFuncSkinView';
import { FurnSkinUnlockDialog } from '../furn/FurnSkinUnlockDialog';
import { CampMoveSelectDialog } from './CampMoveSelectDialog';
import type { CampMoveSelectItemView } from './CampMoveSelectItemView';
import { CampNodeAuthSetDialog } from './CampNodeAuthSetDialog';
import { CampNodeLogDialog } from './CampNodeLogDialog';
import { CampNodeSettingDialog } from './CampNodeSettingDialog';
import { CampNodeSkinDialog } from './CampNodeSkinDialog';
import { CampNodeSkinUnlockDialog } from './CampNodeSkinUnlockDialog';
import { CampNodeUpgradeDialog } from './CampNodeUpgradeDialog';

const [PLACE, HUT, TENT] = [103, 1, 101];
const [PINE, DUSK] = [10020, 10030];
const [BED, SOFA, HAMMOCK] = [10, 1001, 1002];

const room = () => G2CampMgr.inst().curCampNodeInfo()!;

async function enterHut() {
  const game = await enterGame();
  game.server.role.addr = `${Const.POS_TYPE_NODE}:${PLACE}`;
  carryOut(game.server.role, 'BAG_UPDATE:40001,200;BAG_UPDATE:40002,200;BAG_UPDATE:40003,20;BAG_UPDATE:40005,20');
  const [{ campID }] = await answer(done => G2CampMgr.inst().createCamp(HUT, done));
  G2CampMgr.inst().enterCamp(campID);
  await until(room);
  return game;
}

it('gives a room a look once it is unlocked, for caps or for items', async () => {
  const { server, told } = await enterHut();
  G2ViewMgr.inst().showDialog(new CampNodeSettingDialog());
  G2CampNodeSkinsMgr.inst().showCampNodeSkinDialog();
  const dialog = openDialog(CampNodeSkinDialog);
  const cells = dialog.ui_listView.children as unknown as {
    ui_lock: { visible: boolean };
    ui_select: { visible: boolean };
  }[];
  const marks = (mark: 'ui_lock' | 'ui_select') => cells.map(cell => Number(cell[mark].visible)).join('');
  expect([marks('ui_lock'), marks('ui_select')]).toEqual(['01111', '10000']);

  walletOf(server.role).set(1, 100);
  dialog.onItemClick(PINE);
  openDialog(CampNodeSkinUnlockDialog).onUnlockBtnClick();
  await until(() => told.includes('瓶盖不足'));
  openDialog(CampNodeSkinUnlockDialog).close();
  dialog.onItemClick(DUSK);
  const unlock = openDialog(CampNodeSkinUnlockDialog);
  await until(() => unlock.ui_unlockByCost.visible);
  unlock.onUnlockBtnClick();
  await until(() => told.includes('解锁成功'));
  expect([marks('ui_lock'), marks('ui_select')]).toEqual(['01101', '10000']);

  dialog.onItemClick(DUSK);
  dialog.onSaveBtnClick();
  await until(() => !dialog.parent);
  expect([room().skinID, openDialog(CampNodeSettingDialog).ui_skinName.text]).toEqual([DUSK, '房间风格：晚霞']);
});

it('gives furniture a skin, and the look of its level back', async () => {
  const { furnish, told } = await enterHome();
  const bed = await furnish(BED);
  const page = new FurnFuncSkinView();
  page.setUserData(bed);
  G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_DIALOG).addChild(page);
  onTestFinished(() => page.destroy());
  const wear = async (skinID: number) => {
    page.onItemViewClick({ skinID });
    page.saveBtnClick();
    await until(() => told.pop() === '修改成功');
    return bed.skinID;
  };
  expect(await wear(HAMMOCK)).toBe(0); // locked: its dialog opens, and the choice stays
  openDialog(FurnSkinUnlockDialog).close();
  await answer(done => G2FurnSkinMgr.inst().rpcUnlockSkin(SOFA, null, done));
  expect([await wear(SOFA), await wear(0)]).toEqual([SOFA, 0]);
});

it('asks the server for rights only when they change', async () => {
  await enterHut();
  const ask = vi.spyOn(G2RPC.inst(), 'rpcGate');
  onTestFinished(() => ask.mockRestore());
  const settle = async (...steps: ((dialog: CampNodeAuthSetDialog) => void)[]) => {
    const dialog = new CampNodeAuthSetDialog();
    G2ViewMgr.inst().showDialog(dialog);
    ask.mockClear();
    for (const step of steps) step(dialog);
    dialog.onConfirmBtnClick();
    await until(() => !dialog.parent);
    return [ask.mock.calls.length, room().leagueAuth, room().leagueEntry];
  };
  const tick = (dialog: CampNodeAuthSetDialog) => dialog.ui_entrySelect.event('click');
  expect(await settle(tick, tick)).toEqual([0, 0, false]);
  expect(await settle(tick)).toEqual([1, 0, true]);
  expect(await settle(dialog => dialog.ui_listView.children[2].event('click'))).toEqual([1, 2, true]);
});

it('leaves the home where it is when two quick taps confirm the rights', async () => {
  await enterHut();
  const settings = new CampNodeSettingDialog();
  G2ViewMgr.inst().showDialog(settings);
  settings.onAuthSetBtnClick();
  const setHome = vi.spyOn(G2HomeMgr.inst(), 'setHome').mockReturnValue();
  onTestFinished(() => setHome.mockRestore());
  const { x, y } = openDialog(CampNodeAuthSetDialog).ui_confirmBtn.stageRect();
  tap(x + 50, y + 30);
  tap(x + 50, y + 30, 100);
  expect([openDialog(CampNodeAuthSetDialog), setHome.mock.calls.length]).toEqual([undefined, 0]);
});

it('tells what has happened in the room, the latest first', async () => {
  const { server, furnish } = await enterHome();
  await furnish(BED);
  playNeighbour(server.role, 'upgrade');
  const settings = new CampNodeSettingDialog();
  G2ViewMgr.inst().showDialog(settings);
  settings.onLogBtnClick();
  await until(() => openDialog(CampNodeLogDialog));
  const lines = openDialog(CampNodeLogDialog).ui_listView.children as unknown as {
    ui_logHtml: { innerHTML: string };
  }[];
  const deeds = lines.map(line => line.ui_logHtml.innerHTML.replace(/<.*?>/g, '').split('&nbsp;').pop());
  const me = server.role.name;
  expect(deeds).toEqual(['禾嫂 升级了床', `${me} 添了床`, `${me} 建好了这个房间`]);
});

it('improves a room up to the highest level', async () => {
  const { server, told, trials } = await enterHut();
  const materials = [40003, 40004, 40008].map(item => `BAG_UPDATE:${item},50`).join(';');
  carryOut(server.role, `BAG_UPDATE:40001,200;BAG_UPDATE:40002,230;${materials}`);
  room().setLv((roomOf(server.role).lv = 3));
  trials.set('NET_RPC_CAMP_SYNC_CISS', { error: -1 });
  G2CampMgr.inst().showCampNodeUpgradeDialog();
  const blank = openDialog(CampNodeUpgradeDialog);
  await until(() => !blank.parent); // nobody pays what isn't shown
  trials.clear();

  G2CampMgr.inst().showCampNodeUpgradeDialog();
  const dialog = openDialog(CampNodeUpgradeDialog);
  const upgrade = () => dialog.ui_upgradeBtn.event('click');
  await until(() => dialog.ui_title.text === '木屋 Lv.3');
  upgrade();
  await until(() => told.includes('知识等级不足'));
  carryOut(server.role, 'KNOWLEDGE_INC_EXP:1,999999');
  upgrade();
  await until(() => dialog.ui_title.text === '木屋 Lv.4');
  const top = G2DataMgr.inst().campNodeLv(room().getConfigID(), 5)!;
  const asked = vi.spyOn(G2CampMgr.inst(), 'upgradeCampNode').mockReturnValueOnce();
  vi.spyOn(G2DataMgr.inst(), 'campNodeLv').mockReturnValueOnce({ ...top, Cost: undefined });
  upgrade();
  expect(asked).toHaveBeenCalledTimes(1); // a level may cost nothing
  upgrade();
  await until(() => !dialog.parent);
  expect(room().getLv()).toBe(5);
});

it('closes the settings of a room that the role has left', async () => {
  await enterHut();
  G2HomeMgr.inst().back();
  G2ViewMgr.inst().showDialog(new CampNodeSettingDialog()); // before the answer
  await until(() => !openDialog(Dialog));
  expect(room().getConfigID()).toBe(TENT);
});

it('brings the tent along to a better place, where it becomes a hut', async () => {
  const { server, told } = await enterGame();
  server.role.addr = `${Const.POS_TYPE_NODE}:${PLACE}`;
  G2RoleMgr.inst().updateRoleAddr(Addr.valueOfString(server.role.addr)!.getTable());
  const open = async () => {
    G2CampMgr.inst().showCampMoveSelectDialog();
    await until(() => openDialog(CampMoveSelectDialog));
    return openDialog(CampMoveSelectDialog).ui_listView.children as unknown as CampMoveSelectItemView[];
  };
  const [tent, ...others] = await open();
  expect([tent.getUserData().getNodeID(), others.length]).toEqual([101, 0]);
  tent.onMoveBtnClickConfirm(true);
  await until(() => told.includes('搬家完成') && !openDialog(Dialog));
  expect((await open()).length).toBe(0);
  G2CampMgr.inst().enterCamp(tent.getUserData().getCampID());
  await until(room);
  expect([room().getConfigID(), room().name, room().skinID]).toEqual([HUT, '木屋', 1]);
});
