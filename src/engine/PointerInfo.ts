import type { Sprite } from './Sprite';

/** The last argument of pointer listeners. */
export class PointerInfo {
  constructor(
    /** The pressed node; its ancestors get the same event. */
    readonly target: Sprite,
    readonly stageX: number,
    readonly stageY: number,
    private readonly press: { givesClick: boolean },
  ) {}

  /** This press gives no `click` any more, as after a long press. */
  noClick(): void {
    this.press.givesClick = false;
  }
}
