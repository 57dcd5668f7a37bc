import { View } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoRoleChanges } from 'g2/info/InfoRoleChanges';
import type { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import {
  ROLE_CHANGES_SCHEME_REQUIRE,
  ROLE_CHANGES_SCHEME_REWARD,
  ROLE_CHANGES_SCHEME_UPDATE,
  type RoleChangesScheme,
} from './roleChangesSchemes';

const SCHEME_OF_MODE: Record<number, () => RoleChangesScheme> = {
  [Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE]: ROLE_CHANGES_SCHEME_REQUIRE,
  [Const.ROLE_CHANGES_DISPLAY_MODE_REWARD]: ROLE_CHANGES_SCHEME_REWARD,
  [Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE]: ROLE_CHANGES_SCHEME_UPDATE,
};

/**
 * Costs, requirements, rewards and events of the whole game, cell by cell. Its size is final when a call returns.
 *
 *     const cost = this.ui_costPH.addChild(new RoleChangesView(700, ROLE_CHANGES_SCHEME_REQUIRE()));
 *     cost.displayProgram(new InfoRoleProgram(row.Cost)); // and again when the bag has changed
 */
export class RoleChangesView extends View {
  private m_userData: InfoRoleChanges | null = null;
  private m_itemViews: View[] = [];

  /** Without a width (null) the view is as wide as its cells. In a room that is too small for them it shrinks. */
  constructor(
    private readonly m_width: number | null = 700,
    private m_scheme: RoleChangesScheme | null = null,
    private readonly m_room: { width: number; height: number } | null = null,
  ) {
    super();
    this.size(m_width ?? 0, 300);
  }

  setUserData(changes: InfoRoleChanges): void {
    this.m_userData = changes;
    this.refreshView();
  }
  /** Shows a program in the given mode, or else in that of the view's scheme. */
  displayProgram(program: InfoRoleProgram, mode = this.m_scheme?.mode ?? 0): void {
    this.setUserData(program.toRoleChanges(mode));
  }
  /** Shows a program in the scheme of the mode, and drops the view's own. */
  DEP_displayProgram(program: InfoRoleProgram, mode: number): void {
    this.m_scheme = SCHEME_OF_MODE[mode]?.() ?? this.m_scheme;
    this.displayProgram(program, mode);
  }

  clearView(): void {
    for (const view of this.m_itemViews.splice(0)) view.destroy();
  }
  refreshView(): void {
    this.clearView();
    if (!this.m_userData || !this.m_scheme) return Log.error('RoleChangesView.refreshView():null userData or scheme');
    const { layout, creators } = this.m_scheme;
    let [right, top] = [0, 0];
    for (const { types, paddingX, paddingY, cellSize, columns } of layout.groups) {
      const changes = this.m_userData.listByTypes(types);
      if (!changes.length) continue;
      const { width: cellW, height: cellH } = cellSize;
      const grid = Common.tableLayout(0, 0, 0, 0, paddingX, paddingY, cellW, cellH, columns, changes.length);
      let bottom = top + grid.height;
      for (const [i, change] of changes.entries()) {
        const view = this.addChild(creators[change.getType()](change));
        view.pos(grid.poss[i].x, top + grid.poss[i].y);
        this.m_itemViews.push(view);
        right = Math.max(right, view.x + cellW);
        // A tall icon among lines must not lie over the next group.
        if (view.height > 2 * cellH) bottom = Math.max(bottom, view.y + view.height);
      }
      top = bottom + layout.paddingY;
    }
    this.size(this.m_width ?? right, top);
    const room = this.m_room;
    if (room && right)
      this.scaleX = this.scaleY = Math.min(1, room.width / right, room.height / (top - layout.paddingY));
  }
}
