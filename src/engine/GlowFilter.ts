/** A glow around everything that a node shows. */
export class GlowFilter {
  constructor(
    readonly color: string,
    readonly blur = 4,
    readonly offsetX = 0,
    readonly offsetY = 0,
  ) {}
}
