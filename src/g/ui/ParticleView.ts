import { loader, Sprite, Tween, View } from 'engine';

/** Ranges are [from, to]; sizes are pixels, times milliseconds. */
export interface ParticleFile {
  count: number;
  colours: string[];
  radius: [number, number];
  life: [number, number];
  /** The height to which one rises, and the distance by which it may stray sideways. */
  rise: [number, number];
  stray: number;
}

const between = ([from, to]: [number, number]) => from + Math.random() * (to - from);

/** Small lights that rise from the lower half of the view and fade, over and over, while it is on stage. */
export class ParticleView extends View {
  /** Path of the file that describes them. */
  file = '';

  constructor() {
    super();
    this.touch = 'off';
    this.on('display', this, () => loader.load([{ url: this.file, type: 'json' }], () => this.start()));
    this.on('undisplay', this, this.destroyChildren);
  }

  private start(): void {
    const look = loader.get<ParticleFile>(this.file);
    if (!look || !this.displayedInStage || this.children.length) return;
    for (let i = 0; i < look.count; i++) {
      const light = this.addChild(new Sprite());
      light.graphics.drawCircle(0, 0, between(look.radius), look.colours[i % look.colours.length]);
      // The first lights begin in the middle of their way.
      this.fly(light, look, Math.random());
    }
  }

  private fly(light: Sprite, look: ParticleFile, gone = 0): void {
    const rise = between(look.rise);
    const stray = between([-look.stray, look.stray]);
    const [x, y] = [between([0, this.width]), between([this.height / 2, this.height])];
    light.pos(x + stray * gone, y - rise * gone).alpha = 1 - gone;
    const end = { x: x + stray, y: y - rise, alpha: 0 };
    Tween.to(light, end, between(look.life) * (1 - gone), null, () => this.fly(light, look));
  }
}
