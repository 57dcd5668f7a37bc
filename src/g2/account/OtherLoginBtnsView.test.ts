import { type Button, stage, textures } from 'engine';
import { Set } from 'g/common/Set';
import { GDevice } from 'g/device/GDevice';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, vi } from 'vitest';
import { OtherLoginBtnsView } from './OtherLoginBtnsView';
import { OtherLoginMgr } from './OtherLoginMgr';

const picture = (kind: number, width: number) => ({
  path: `ui/btn_other_login${kind}.png`,
  width,
  height: width,
  bands: [''],
});

it('offers what the device does, in a row of its own size, and only to players who agreed', () => {
  textures.addAtlas({ pictures: [picture(3, 70), picture(6, 90)] });
  vi.spyOn(GDevice, 'getOtherLogins').mockReturnValue(Set.valueOfArray([3, 6]));
  const tip = vi.spyOn(G2ViewMgr.inst(), 'tip').mockReturnValue();
  const wxLogin = vi.spyOn(OtherLoginMgr, 'wxLogin').mockReturnValue();
  const onQR = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_OTHER_QR_LOGIN_BTN_CLICK, null, onQR);

  let agreed = false;
  const row = new OtherLoginBtnsView(() => agreed);
  row.pos(100, 200);
  const tapAll = () => {
    for (const button of row.children as Button[]) button.event('click', null as never);
  };
  stage.addChild(row);
  tapAll();
  expect([tip.mock.calls.length, wxLogin.mock.calls.length, onQR.mock.calls.length]).toEqual([2, 0, 0]);

  row.removeSelf();
  stage.addChild(row);
  expect([row.children.length, row.width, row.height]).toEqual([2, 170, 90]);
  agreed = true;
  tapAll();
  expect([tip.mock.calls.length, wxLogin.mock.calls.length]).toEqual([2, 1]);
  expect(onQR.mock.calls).toEqual([[{ x: 225, y: 200 }]]);
});
