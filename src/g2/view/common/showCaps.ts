import type { Image, Label } from 'engine';

/** An amount of caps, with their picture behind it. */
export function showCaps(label: Label, icon: Image, amount: number): void {
  label.text = `${amount}`;
  icon.x = label.x + label.width + 10;
}
