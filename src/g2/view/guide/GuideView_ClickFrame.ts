import { Image, type Point, TimeLine } from 'engine';
import { grid } from 'ui/skins';

const FADE = 1000;

/**
 * Blinks around the control that the player shall tap. Its position is the control's corner, and it stands out on all
 * sides.
 */
export class GuideView_ClickFrame extends Image {
  static readonly OFFSET = 16;
  private readonly m_blink = new TimeLine();

  constructor() {
    super('ui/guide_click.png');
    this.sizeGrid = grid.guide_click;
    this.pivotX = this.pivotY = GuideView_ClickFrame.OFFSET;
    this.m_blink.add(this, { alpha: 0 }, FADE).add(this, { alpha: 1 }, FADE);
    this.on('display', this, () => this.m_blink.play(true));
    this.on('undisplay', this, () => this.m_blink.stop());
  }

  setSize(width: number, height: number): void {
    this.size(width + 2 * GuideView_ClickFrame.OFFSET, height + 2 * GuideView_ClickFrame.OFFSET);
  }
  getLTPos(): Point {
    return { x: this.x - GuideView_ClickFrame.OFFSET, y: this.y - GuideView_ClickFrame.OFFSET };
  }
}
