import { loop } from './loop';
import type { PointerInfo } from './PointerInfo';
import type { Sprite } from './Sprite';
import { stage } from './stage';

/** The second of two quick taps comes within so many milliseconds, and that close to the first one. */
const [TIME, WAY] = [300, 50];

/** The second of two quick taps was meant for what the first one hit, not for what lies in its place since. */
export class SecondTap {
  private _first = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

  /** To be told when something appears that a finger may be over. */
  expect(): void {
    this._first = { at: loop.now, x: stage.mouseX, y: stage.mouseY };
  }
  /** The node, with all that is in it, doesn't take such taps. */
  keepFrom(node: Sprite): void {
    node.on('down', this, this._ignore);
  }
  private _ignore(tap: PointerInfo): void {
    const { at, x, y } = this._first;
    if (loop.now - at < TIME && Math.hypot(tap.stageX - x, tap.stageY - y) < WAY) tap.noClick();
  }
}
