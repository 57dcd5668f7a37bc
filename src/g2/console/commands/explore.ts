/*
 * Console commands for affairs, battle positions, the speed changer simulation and the neigua
 * settings. Affair commands pass ids to the manager and end through `done`, while the battle
 * report returns text at once. `neigua.set` edits the live settings object directly from the raw
 * words. It and `bsq.set_sim` stand outside `inGame`, and `neigua.set` does its own null check.
 */
import { Log } from 'g/common/Log';
import { G2AffairMgr } from 'g2/AffairMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { G2CacheMgr } from 'g2/CacheMgr';
import { bool, type Commands, command, flag, inGame, number } from 'g2/console/command';
import type { GConsoleOutputInterface } from 'g2/console/GConsoleProcessor';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';

/**
 * One list feeds the `Flag` type, the check in `setNeigua` and the help text of `neigua.set`. A
 * name added here must be a boolean setting, because its word is read with `bool`.
 */
const FLAGS = ['autoExplore', 'nightStopExplore', 'autoRecoverEng'] as const;
type Flag = (typeof FLAGS)[number];

/** The change holds until the settings are next loaded or saved: no listener hears of it. */
function setNeigua(_values: object, _done: () => void, output: GConsoleOutputInterface, [key, word]: string[]): void {
  const settings = G2NeiguaMgr.inst().getRoleNeiguaInfo();
  if (!settings) return output.print('null neiguaRoleInfo.');
  // Tested before the key, so an unknown key without a value is answered with 'invalid params.'
  // and not 'invalid key'.
  if (word === undefined) return output.print('invalid params.');
  const change = (from: unknown, to: boolean | number) => {
    output.print(`${key}:${from} -> ${to}`);
    // Writes into the settings object itself, so code holding the same object sees the new value.
    Object.assign(settings, { [key]: to });
  };
  if (FLAGS.includes(key as Flag)) return change(settings[key as Flag], bool.read(word));
  if (key !== 'engThreshold') return output.print(`invalid key:${key}`);
  // Only `engThreshold` gets this far. With an old value of 20, the word 30 prints
  // 'engThreshold:20 -> 30', while a word read as NaN leaves the setting alone.
  const threshold = number.read(word);
  if (Number.isNaN(threshold)) output.print(`invalid engThreshold:${word}`);
  else change(settings.engThreshold, threshold);
}

export const explore: Commands = {
  ...inGame({
    'affair.interact': command('与事件交互', { affairID: number, index: number }, ({ affairID, index }, done) =>
      G2AffairMgr.inst().interact(affairID, index, (_code: number, clearAffair: boolean) => {
        // The view is closed only if the answer asks for it, but `done` follows in both cases so
        // that the command ends.
        if (clearAffair) G2AffairMgr.inst().closeAffairView(affairID);
        done();
      }),
    ),
    'affair.interact_wait': command(
      '开始需要等待的事件交互',
      { affairID: number, index: number },
      ({ affairID, index }, done) => G2AffairMgr.inst().interactWait(affairID, index, done),
    ),
    'battle.report_positions': command('打印战斗站位', {}, () => {
      const info = G2BattleMgr_V1.getBattlePlayerInst().getBattleInfo();
      if (!info) return 'null';
      const report = info.reportPosTable();
      Log.debug(report);
      return report;
    }),
  }),
  'bsq.set_sim': command(
    '模拟变速器',
    { enable: flag },
    ({ enable }) => {
      G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_BSQ_SIM, enable);
      return `变速器模拟开关被设置为:${enable}`;
    },
    { missing: '非法参数' },
  ),
  'neigua.set': command(`修改内挂设置，命令：neigua.set ${[...FLAGS, 'engThreshold'].join('|')} value`, {}, setNeigua),
};
