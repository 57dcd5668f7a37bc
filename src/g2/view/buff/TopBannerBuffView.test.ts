import { stage } from 'engine';
import { pass } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleBuff } from 'g2/info/InfoRoleBuff';
import { G2RoleBuffMgr } from 'g2/RoleBuffMgr';
import { afterEach, expect, it, vi } from 'vitest';
import { TopBannerBuffView } from './TopBannerBuffView';

const hub = G2EventMgr.inst();

afterEach(() => {
  stage.destroyChildren();
  vi.restoreAllMocks();
});

it('pulses for the latest effect alone, over a sign of danger that follows the server', () => {
  const isCritical = vi.spyOn(G2RoleBuffMgr.inst(), 'hasCriticalBuff').mockReturnValue(true);
  const { ui_buff, m_imgInc, m_imgDec } = stage.addChild(new TopBannerBuffView());
  const pulses = (ms: number) => {
    pass(ms);
    return [m_imgInc, m_imgDec].map(image => [image.alpha, image.scaleX]);
  };
  const begin = (incDec: number) => {
    const effect = Object.assign(new InfoRoleBuff(), { getIncDec: () => incDec });
    hub.event(G2EventMgr.EVENT_ID_ROLE_EFFECT_ADD, [effect]);
  };
  const none = [0, 1];

  begin(Const.ROLE_BUFF_INC);
  expect(pulses(350)).toEqual([[0.5, 1.25], none]);
  begin(Const.ROLE_BUFF_DEC);
  expect(pulses(350)).toEqual([none, [0.5, 1.25]]);
  expect(pulses(355)).toEqual([none, [1, 1.5]]);
  expect(pulses(2000)).toEqual([none, none]);

  isCritical.mockReturnValue(false);
  expect(ui_buff.skin).toBe('ui/buff_top_dec.png');
  hub.event(G2EventMgr.EVENT_ID_ROLE_BUFF_CHANGED);
  expect(ui_buff.skin).toBe('ui/buff_top.png');
});
