import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';

/** Shows a cost that the bag and the camp's stores pay together. Without a width (null) it is as wide as its cells. */
export function makeCampCostView(width: number | null, columns: number): RoleChangesView {
  const scheme = ROLE_CHANGES_SCHEME_REQUIRE_CISS();
  scheme.layout.groups[0].columns = columns;
  return new RoleChangesView(width, scheme);
}
