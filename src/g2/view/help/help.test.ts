import { stage } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2HelpMgr } from 'g2/HelpMgr';
import { useTables } from 'g2/testing/tables';
import { afterEach, expect, it, vi } from 'vitest';
import { HelpBtn } from './HelpBtn';
import { HelpDialog } from './HelpDialog';

afterEach(() => stage.destroyChildren());

it('offers help only where there is some', () => {
  const show = vi.spyOn(G2HelpMgr.inst(), 'showHelpDialog').mockImplementation(() => {});
  const button = new HelpBtn();
  const shown = [0, 3, null, 4].map(id => {
    button.setUserData(id);
    return button.visible;
  });
  expect(shown).toEqual([false, true, false, true]);
  button.m_btn.event('click');
  expect(show.mock.calls).toEqual([[4]]);
  show.mockRestore();
});

it('grows with its text around the middle of a box', () => {
  const Help = [3, 4].map(lines => ({ ID: lines, DesHtml: Array(lines).fill('字').join('<br>') }));
  useTables({ Help }, G2DataMgr.inst());
  const dialog = stage.addChild(new HelpDialog());
  const heights = Help.map(({ ID }) => {
    dialog.setUserData(ID);
    return [dialog.ui_content.height, dialog.ui_middle.height, dialog.ui_inner.y, dialog.height];
  });
  expect(heights).toEqual([
    [95, 120, 60, 318],
    [130, 170, 85, 368],
  ]);
  dialog.ui_confirmBtn.event('click');
  expect(dialog.displayedInStage).toBe(false);
});
