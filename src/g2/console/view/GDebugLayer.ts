import { Button, registerView, stage, View } from 'engine';

/** Holds the button that opens the console, and lets all other taps through. */
export class GDebugLayer extends View {
  readonly debugBtnUI = this.addChild(new Button());

  constructor() {
    super();
    this.size(stage.designWidth, stage.designHeight);
    this.mouseThrough = true;
    this.debugBtnUI.size(30, 85);
    this.debugBtnUI.pos(this.width - 30, 0);
    Object.assign(this.debugBtnUI, { label: '*', labelSize: 24, labelColors: '#FFFFFF,#FFFFFF,#FFFFFF' });
  }
}
registerView('g2.console.view.GDebugLayer', GDebugLayer);
