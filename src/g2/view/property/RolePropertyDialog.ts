/*
 * Lists the vital properties one below the other and builds the rows anew at every display. Each
 * row fills itself and follows later changes, so the dialog only creates and places them.
 */
import { Const } from 'g2/define/Const';
import { RolePropertyDialogUI } from 'ui/property/RolePropertyDialogUI';
import { RolePropertyDialogItemView } from './RolePropertyDialogItemView';

const GAP = 15;

/** Explains the bars at the top of every scene. */
export class RolePropertyDialog extends RolePropertyDialogUI {
  static readonly DISPLAY_PROPERTIES = [Const.PROPERTY_HP, Const.PROPERTY_HUG, Const.PROPERTY_ENG];

  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    // Destroys the rows of the last display; otherwise the new ones would be added on top of them.
    this.ui_listView.destroyChildren();
    for (const [i, id] of RolePropertyDialog.DISPLAY_PROPERTIES.entries()) {
      const row = this.ui_listView.addChild(new RolePropertyDialogItemView(id));
      row.y = i * (row.height + GAP);
    }
  }
}
