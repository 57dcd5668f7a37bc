import { DEP_Tab } from 'g/ui/DEP_Tab';
import { TestGTabSceneUI } from 'ui/test/TestGTabSceneUI';

/** The present tab bar beside the older one. */
export class TestGTabScene extends TestGTabSceneUI {
  constructor() {
    super();
    const tab = this.ui_oldTabPH.addChild(new DEP_Tab());
    tab.skins = ['ui/tb_mobile_reg.png', 'ui/tb_login.png'];
    tab.space = 3;
    tab.selectHandler = this.onSelected;
  }
  onSelected(_index: number): void {}
}
