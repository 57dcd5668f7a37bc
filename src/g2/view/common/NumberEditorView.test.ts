import { expect, test } from 'vitest';
import { NumberEditorView } from './NumberEditorView';

test('what is typed stays until it is read, and is then a number within the bounds', () => {
  const editor = new NumberEditorView(20, 1, 100);
  for (const [typed, read] of [
    ['500', 100],
    ['', 1],
    ["'7", 20],
    ['007', 7],
  ] as const) {
    editor.ui_input.text = typed;
    expect(editor.ui_input.text).toBe(typed);
    expect([editor.getNumberInput(), editor.ui_input.text]).toEqual([read, String(read)]);
  }
});

test('buttons go one step, as far as the bounds', () => {
  for (const [editor, plus, minus] of [
    [new NumberEditorView(), 1, 0],
    [new NumberEditorView(500, 1, 200), 200, 199],
    [new NumberEditorView(5, 1, 9, 50), 9, 1],
    [new NumberEditorView(0, null, null, 3), 3, 0],
    [new NumberEditorView(0, 9, 5), 5, 5],
  ] as const) {
    editor.ui_plusBtn.event('click');
    const up = editor.getNumberInput();
    editor.ui_subBtn.event('click');
    expect([up, editor.getNumberInput()]).toEqual([plus, minus]);
  }
});
