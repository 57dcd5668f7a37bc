import type { Label } from 'engine';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { textColor } from 'ui/textColor';

/** The time left, behind its caption. `now` gives the seconds of the clock that it runs by. */
export function addCountdown(
  label: Label,
  { gap = 10, color = textColor.lit, now = null as (() => number) | null, initial = '' } = {},
): TimeCountdownView {
  const countdown = label.parent!.addChild(new TimeCountdownView(initial, now));
  Object.assign(countdown, { fontSize: 20, bold: true, stroke: 2, color, height: label.height, valign: 'middle' });
  return countdown.pos(label.x + label.width + gap, label.y);
}
