import { Dictionary, stage } from 'engine';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useShippedTables } from 'g2/testing/tables';
import { afterEach, expect, it } from 'vitest';
import { RoleTopProperty } from './RoleTopProperty';
import { TopProperty } from './TopProperty';

afterEach(() => stage.destroyChildren());

it('fills by the value, which the text never cuts', () => {
  const bar = new TopProperty();
  const look = () => [bar.ui_count.text, bar.ui_progressBar.width];
  bar.setVal(85);
  expect(look()).toEqual(['---/---', 125]);
  bar.setMax(100);
  expect(look()).toEqual(['85/100', 110.5]);
  const cases: [val: number, max: number, text: string, width: number][] = [
    [50, 200, '50/200', 32.5],
    [7, 0, '7/0', 130],
    [120, 100, '120/100', 130],
    [-5, 100, '-5/100', 0],
  ];
  for (const [val, max, ...expected] of cases) {
    bar.setValAndMax(val, max);
    expect(look()).toEqual(expected);
  }
});

it('follows its property and the maximum of it, and no other', () => {
  useShippedTables();
  const { PROPERTY_HUG: food, PROPERTY_MAX_HUG: maxFood, PROPERTY_HP: health } = Const;
  G2RoleMgr.inst().installMyRolePb({ id: 'r1', properties: [food, 30, maxFood, 200] } as unknown as Messages['Role']);
  const role = G2RoleMgr.inst().getMyRoleInfo()!;
  const bar = stage.addChild(new RoleTopProperty(food));
  const change = (id: number, newValue: number) => {
    role.setProperty(id, newValue);
    const changes = new Dictionary<number, { oldValue: number; newValue: number }>();
    changes.set(id, { oldValue: 0, newValue });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, [changes, 0, false]);
    return bar.ui_count.text;
  };
  expect([bar.ui_count.text, change(food, 29), change(maxFood, 100)]).toEqual(['30/200', '29/200', '29/100']);
  bar.setValAndMax(1, 2);
  expect(change(health, 5)).toBe('1/2');
});
