import type { Image, Label, Sprite } from 'engine';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { textColor } from 'ui/textColor';

/** Shows rewards in a place of the layout: `view.displayProgram(new InfoRoleProgram(row.Reward))`. */
export const addRewardView = (place: Sprite): RoleChangesView =>
  place.addChild(new RoleChangesView(place.width, ROLE_CHANGES_SCHEME_REWARD(), place));

interface RewardRow {
  ui_light: Image;
  ui_name: Label;
  ui_progress?: Label;
  ui_rewardPH: Sprite;
  ui_fetched: Label;
}
/** Lights rows whose reward can be claimed, and shades those whose reward was claimed. */
export function lightRow(row: RewardRow, isFetched: boolean, isReached: boolean): void {
  const waits = isReached && !isFetched;
  row.ui_fetched.visible = isFetched;
  row.ui_light.visible = waits;
  row.ui_rewardPH.alpha = isFetched ? 0.45 : 1;
  row.ui_name.color = isFetched ? textColor.off : waits ? textColor.accent : textColor.title;
  if (row.ui_progress) row.ui_progress.color = isFetched ? textColor.off : waits ? textColor.done : '#ffffff';
}
