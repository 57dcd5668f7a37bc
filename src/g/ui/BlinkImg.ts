import { Image, TimeLine } from 'engine';

/** A picture that fades in and out for as long as it exists. */
export class BlinkImg extends Image {
  private m_timeLine = new TimeLine();

  constructor(
    skin: string,
    private m_interval = 2.0,
  ) {
    super(skin);
    this.alpha = 0;
    const half = this.m_interval * 500;
    this.m_timeLine.add(this, { alpha: 1 }, half).add(this, { alpha: 0 }, half).play(true);
  }

  override destroy(): void {
    this.m_timeLine.destroy();
    super.destroy();
  }
}
