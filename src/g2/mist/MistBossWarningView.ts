/*
 * Plays a three-second animation on one timeline and takes itself off the stage when that
 * completes. Each call of play rebuilds the timeline from the start, so one instance can serve
 * many warnings.
 */
import { TimeLine } from 'engine';
import { MistBossWarningViewUI } from 'ui/mist/MistBossWarningViewUI';

const DURATION = 3000;
const FADING = 500;
const FLASH = 500;
const DIM = 0.3;

/** The warning of the boss: stripes and his name slide through, and the frame flashes. */
export class MistBossWarningView extends MistBossWarningViewUI {
  private readonly m_timeLine = new TimeLine();

  constructor() {
    super();
    this.m_timeLine.on('complete', this, this.removeSelf);
  }
  override destroy(): void {
    this.m_timeLine.destroy();
    super.destroy();
  }

  play(bossName: string): void {
    const { width } = this.ui_contentView;
    // The text is set before the label's width is read for its starting place below.
    this.ui_tipLabel.text = `${bossName}来袭 ! ! `.repeat(4).trimEnd();
    const ways = [
      { target: this.ui_topLine1, from: 0, to: width },
      { target: this.ui_topLine2, from: -width, to: 0 },
      { target: this.ui_bottomLine1, from: 0, to: -width },
      { target: this.ui_bottomLine2, from: width, to: 0 },
      { target: this.ui_tipLabel, from: width - this.ui_tipLabel.width, to: 0 },
    ];
    // Tweens of an earlier play must go first, or they would run along with the new ones.
    this.m_timeLine.reset();
    for (const { target, from, to } of ways) {
      // The last play left the targets at alpha 0, so both place and alpha are restored.
      Object.assign(target, { x: from, alpha: 1 });
      this.m_timeLine.add(target, { x: to }, DURATION, 0);
      // The fade covers the end of the slide, from 2500 to 3000.
      this.m_timeLine.add(target, { alpha: 0 }, FADING, DURATION - FADING);
    }
    this.ui_warningBox.alpha = DIM;
    // Cycles start at 0, 1000 and 2000; the third one dims again from 2500 to 3000, just as the
    // slide ends.
    for (let start = 0; start < DURATION; start += 2 * FLASH) {
      this.m_timeLine.add(this.ui_warningBox, { alpha: 1 }, FLASH, start);
      this.m_timeLine.add(this.ui_warningBox, { alpha: DIM }, FLASH, start + FLASH);
    }
    this.m_timeLine.play();
  }
}
