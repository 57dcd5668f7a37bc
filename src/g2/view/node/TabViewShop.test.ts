import { until } from 'engine/testing/time';
import type { Tab } from 'g/ui/Tab';
import type { ViewStack } from 'g/ui/ViewStack';
import { Const } from 'g2/define/Const';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BMartView } from 'g2/view/bmart/BMartView';
import { MallVeiw } from 'g2/view/mall/MallVeiw';
import { RechargeView } from 'g2/view/recharge/RechargeView';
import { expect, it } from 'vitest';
import { setPaymentMode } from '../../../../server/areas/recharge';
import { TabViewShop } from './TabViewShop';

it('sells for money only while that is open, and leads a jump to the market there', async () => {
  const { server } = await enterGame();
  const shop = new TabViewShop();
  const tabs = () => shop.ui_tabPH.children[0] as Tab | undefined;
  const page = () => (shop.m_viewStackPH.children[0] as ViewStack).children[0];
  const visit = async () => {
    shop.removeSelf();
    expect(page()).toBeUndefined();
    G2ViewMgr.inst().showNode(shop, G2ViewMgr.LAYER_GAME);
    await until(page);
    return [tabs()!.countBtn(), page().constructor];
  };
  expect(await visit()).toEqual([3, RechargeView]);
  G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_BMART);
  expect(await visit()).toEqual([3, BMartView]);
  setPaymentMode(server.world, 'closed');
  expect(await visit()).toEqual([2, MallVeiw]);
});
