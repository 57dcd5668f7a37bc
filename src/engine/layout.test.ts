import { box, createView, Image, image, layout, panel, registerView, type Sprite, View, view } from 'engine';
import { expect, test } from 'vitest';

class RecordUI extends layout(
  View,
  { width: 688, height: 154 },
  {
    m_pic: image({ width: 20, height: 10 }),
    ui_right: box(
      { x: 400, visible: false },
      {
        ui_list: panel({ height: 40, barV: { skin: '' } }, { ui_rows: view() }),
        mask: image(),
      },
    ),
  },
) {
  constructor(readonly title = '') {
    super();
  }
}
class Record extends RecordUI {
  // Without an initialiser a field that is named again does not wipe the control.
  override m_pic!: Image;
}

declare module 'engine' {
  interface Views {
    'test.Record': typeof Record;
  }
}

test('a layout gives its controls, nested ones too, as typed fields', () => {
  registerView('test.Record', Record);
  const record = createView('test.Record', 'gate');
  const rows: View = record.ui_rows;
  expect(record.title).toBe('gate');
  expect([record.width, record.height, record.ui_right.x, record.ui_right.visible]).toEqual([688, 154, 400, false]);
  expect(record.m_pic.parent).toBe(record);
  expect(rows.parent).toBe(record.ui_list);
  expect(record.ui_list.barV.skin).toBe('');
});

test('a control that is called like a member of every node is found by name only', () => {
  const record = new Record();
  const mask: Sprite | null = record.ui_right.childByName('mask');
  expect(mask).toBeInstanceOf(Image);
  expect(record.mask).not.toBe(mask);
});

test('unknown names and wrong arguments do not compile, and throw', () => {
  // @ts-expect-error
  expect(() => createView('test.Nothing')).toThrow('test.Nothing');
  // @ts-expect-error
  createView('test.Record', 5);
});
