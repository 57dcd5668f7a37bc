import { Dictionary, stage } from 'engine';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useShippedTables } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { MyRoleNameView } from './MyRoleNameView';

it('warns by the colour of the name as soon as the role has attacked somebody', () => {
  useShippedTables();
  G2RoleMgr.inst().installMyRolePb({ id: 'r1', name: '阿梨', properties: [] } as unknown as Messages['Role']);
  const role = G2RoleMgr.inst().getMyRoleInfo()!;
  const view = new MyRoleNameView();
  view.color = '#123456';
  stage.addChild(view);
  const change = (id: number, newValue: number) => {
    role.setProperty(id, newValue);
    const changes = new Dictionary<number, { oldValue: number; newValue: number }>();
    changes.set(id, { oldValue: 0, newValue });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, 0, false]);
    return view.color;
  };
  expect([view.text, view.color]).toEqual(['阿梨', '#ffffff']);
  expect([change(Const.PROPERTY_PK, 100), change(Const.PROPERTY_PK, 101)]).toEqual(['#f2a900', '#d44f4f']);
  view.destroy();
});
