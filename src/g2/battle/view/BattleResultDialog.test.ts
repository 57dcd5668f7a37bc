import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoBattleResult } from 'g2/info/InfoBattleResult';
import { useShippedTables, useShippedTexts } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { BattleResultDialog } from './BattleResultDialog';
import type { BattleResultStaticItemView } from './BattleResultStaticView';

beforeEach(() => {
  useShippedTables();
  useShippedTexts();
});

const player = (i: number) => ({ roleID: `r${i}`, roleName: `人${i}`, staticDamageCause: 1 });

function shown(message: object): BattleResultDialog {
  const result = new InfoBattleResult();
  result.initFromObj({
    battleType: 0,
    wave: 0,
    tongjiInfo: [player(1)],
    ...message,
  } as unknown as Messages['BattleResult']);
  const dialog = new BattleResultDialog();
  dialog.setUserData(result);
  return dialog;
}

const { BATTLE_TYPE_LEAGUE_S: TRIAL, BATTLE_RESULT_WIN: WON, BATTLE_RESULT_LOSE: LOST } = Const;
it.each([
  [{ resultForRole: WON }, '战斗胜利', null],
  [{ resultForRole: LOST }, '战斗失败', null],
  [{ resultForRole: 0 }, '未分胜负', null],
  [{ resultForRole: LOST, battleType: TRIAL }, '试炼结束', ['0', '0']],
  [{ resultForRole: WON, battleType: TRIAL, wave: 2 }, '试炼结束', ['2', '25']],
  [{ resultForRole: WON, battleType: TRIAL, wave: 9 }, '试炼结束', ['9', '100']],
])('tells how a battle has ended: %o', (message, title, waveAndScore) => {
  const { m_labelResult, ui_waveLabel } = shown(message);
  expect(m_labelResult.text).toBe(title);
  expect(ui_waveLabel.visible ? ui_waveLabel.text.match(/\d+/g) : null).toEqual(waveAndScore);
});

it('grows with what it shows, but never beyond the stage', () => {
  const income = { commands: 'BAG_UPDATE:40001,1,40002,1,40003,1,50001,1,80001,1,10001,1,10002,1' };
  const players = (count: number) => Array.from({ length: count }, (_, i) => player(i));
  const dialogs = [{}, { income }, { income, tongjiInfo: players(40) }].map(shown);
  const bottoms = dialogs.map(({ ui_bottom }) => ui_bottom.y);
  expect(bottoms[1]).toBeGreaterThan(bottoms[0] + 200); // two rows of things
  expect(bottoms[2]).toBe(1200);
  const { ui_staticView } = dialogs[2];
  const [table] = ui_staticView.children;
  expect(ui_staticView.y + table.y + table.height).toBeLessThanOrEqual(1200); // the button covers nothing
});

it('gives each player and pet its share, rounded up, and sums up the players alone', () => {
  const pet = { petName: '阿黄', petStaticDamageCause: 1 };
  const { ui_staticView } = shown({ tongjiInfo: [{ ...player(1), ...pet }, player(2)] });
  const [table] = ui_staticView.children as unknown as [
    { ui_listView: { children: BattleResultStaticItemView[] }; ui_totalDamageCause: { text: string } },
  ];
  const lines = table.ui_listView.children.map(line => [
    line.ui_name.text,
    line.ui_damageCauseP.text,
    line.ui_healP.text,
  ]);
  expect(lines).toEqual([
    ['人1', '34%', '0%'],
    ['阿黄', '34%', '0%'],
    ['人2', '34%', '0%'],
  ]);
  expect(table.ui_totalDamageCause.text).toBe('2');
});
