import { until } from 'engine/testing/time';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { enterGame } from 'g2/testing/game';
import { GiftcodeView } from 'g2/view/common/GiftcodeView';
import { G2WalletMgr } from 'g2/WalletMgr';
import { expect, it, vi } from 'vitest';
import { G2GiftCodeMgr } from './GiftCodeMgr';
import type { InfoGiftCode } from './info/InfoGiftCode';

const codes = G2GiftCodeMgr.inst();

it('takes each code once, and says why it takes another not at all', async () => {
  const { told } = await enterGame();
  const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
  const before = caps();
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_GIFTCODE_REPAY_CODE, 'LANTERN2026');
  const done = vi.fn();
  const answers = {
    CANGYUAN: '操作成功,礼物已经通过邮件方式发往你的邮箱.',
    cangyuan: '你已经兑换过同类礼包了',
    OLDROAD: '兑换码已失效',
    NOSUCH: '兑换码不存在',
    ' CANGYUAN': '兑换码格式错误',
    LANTERN2026: '操作成功',
  };
  for (const [code, answer] of Object.entries(answers)) {
    codes.consume(code, done);
    await until(() => told.at(-1) === answer);
    expect(codes.getRepayCode()).toBe(code === 'LANTERN2026' ? '' : 'LANTERN2026');
  }
  expect([done.mock.calls.length, caps() - before]).toEqual([2, 100]);
});

it('shows what a code brings', async () => {
  await enterGame();
  const info = await new Promise<InfoGiftCode>(found =>
    codes.queryCode('CANGYUAN', (_error: number, each: InfoGiftCode) => found(each)),
  );
  const card = new GiftcodeView(300, false);
  card.setUserData(info);
  const height = card.height;
  expect([card.ui_name.text, card.ui_code.visible, height > 180]).toEqual(['上路礼包', false, true]);
  info.schemeDes = info.schemeDes.repeat(8);
  card.refreshView();
  expect(card.height).toBeGreaterThan(height);
});
