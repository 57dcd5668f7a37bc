import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { enterGame } from 'g2/testing/game';
import { expect, it } from 'vitest';
import { carryOut } from '../../../../server/programs';
import { WalletValueView } from './WalletValueView';

it('shows what the role has by now, with the icon on either side', async () => {
  const { server } = await enterGame();
  const [caps, small] = [
    new WalletValueView(Const.WALLET_ID_CAP),
    new WalletValueView(Const.WALLET_ID_CAP, { iconFirst: false, iconScale: 0.5, labelStroke: 0 }),
  ];
  for (const view of [caps, small]) stage.addChild(view);
  const read = ({ m_icon, m_labelValue: { text, x, stroke } }: WalletValueView) => [text, x, stroke, m_icon.x];
  expect([caps, small].map(read)).toEqual([
    ['500', 63, 3, 24],
    ['500', 0, 0, small.m_labelValue.width + 27],
  ]);

  small.removeSelf();
  carryOut(server.role, `UPDATE_WALLET:${Const.WALLET_ID_CAP},-7`);
  await until(() => caps.m_labelValue.text === '493');
  stage.addChild(small);
  expect(small.m_labelValue.text).toBe('493');
});
