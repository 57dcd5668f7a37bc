import { Button, View } from 'engine';
import { Common } from 'g/common/Common';
import { GDefine } from 'g/define/GDefine';

/** A row or column of equal buttons. Fires "button_click" with the button's index. */
export class ButtonGroup extends View {
  static readonly EVENT_BUTTON_CLICK = 'button_click';

  private m_buttons: Button[] = [];
  private m_columns: number;
  private m_paddingX: number;
  private m_paddingY: number;
  private m_marginLeftRight: number;
  private m_marginTopBottom: number;

  constructor(
    private m_btnWidth: number,
    private m_btnHeight: number,
    private m_btnSkin: string,
    orientation = GDefine.ORIENTATION_H,
    padding = 0,
    margin = 0,
    private m_labelColors = '#000000,#000000,#000000,#000000',
    private m_labelSize = 24,
  ) {
    super();
    const horizontal = orientation === GDefine.ORIENTATION_H;
    this.m_columns = horizontal ? 0 : 1;
    this.m_paddingX = horizontal ? padding : 0;
    this.m_paddingY = horizontal ? 0 : padding;
    this.m_marginLeftRight = horizontal ? margin : 0;
    this.m_marginTopBottom = horizontal ? 0 : margin;
  }

  setButtonLabels(labels: string[]): void {
    for (const button of this.m_buttons) button.destroy();
    const { poss, width, height } = Common.tableLayout(
      this.m_marginLeftRight,
      this.m_marginTopBottom,
      this.m_marginLeftRight,
      this.m_marginTopBottom,
      this.m_paddingX,
      this.m_paddingY,
      this.m_btnWidth,
      this.m_btnHeight,
      this.m_columns,
      labels.length,
    );
    this.m_buttons = labels.map((label, index) => {
      const button = this.addChild(new Button(this.m_btnSkin, label));
      button.size(this.m_btnWidth, this.m_btnHeight).pos(poss[index].x, poss[index].y);
      button.labelColors = this.m_labelColors;
      button.labelSize = this.m_labelSize;
      button.on('click', this, () => this.event(ButtonGroup.EVENT_BUTTON_CLICK, index));
      return button;
    });
    this.size(width, height);
  }
}
