/*
 * Checks that the open dialog follows changes from the server, and that closing and showing it
 * again gives three rows and not six.
 */
import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { enterGame } from 'g2/testing/game';
import { expect, it } from 'vitest';
import { setProperties } from '../../../../server/areas/body';
import { RolePropertyDialog } from './RolePropertyDialog';
import type { RolePropertyDialogItemView } from './RolePropertyDialogItemView';

it('follows the three vital properties and their maxima, each time it is shown', async () => {
  const { server } = await enterGame();
  const dialog = new RolePropertyDialog();
  const rows = () =>
    (dialog.ui_listView.children as RolePropertyDialogItemView[]).map(row => `${row.ui_name.text}${row.ui_val.text}`);
  stage.addChild(dialog);
  expect(rows()).toEqual(['生命:300/300', '饱食:160/200', '精力:90/100']);
  // Health goes above its maximum of 300 and is shown as 320/300, uncut. For satiety only the
  // maximum changes, so that row proves that the maxima are followed too.
  setProperties(server.role, [
    [Const.PROPERTY_HP, 320],
    [Const.PROPERTY_MAX_HUG, 250],
  ]);
  await until(() => rows()[1] !== '饱食:160/200');
  expect(rows()).toEqual(['生命:320/300', '饱食:160/250', '精力:90/100']);
  dialog.close();
  stage.addChild(dialog);
  expect(rows()).toHaveLength(3);
  dialog.destroy();
});
