import { Image } from './Image';
import { loader } from './loader';

/** Plays the pictures of an atlas, one after the other. Fires `complete` when a play without repetition has ended. */
export class FrameAnimation extends Image {
  /** Milliseconds for each frame. */
  interval = 100;
  private _atlas = '';
  /** True when the atlas has come, or never will. */
  private _ready = true;
  private _index = 0;
  private _repeats = false;

  constructor(atlas = '') {
    super();
    if (atlas) this.atlas = atlas;
  }

  /** An atlas that isn't loaded yet is fetched; a play waits for it. */
  get atlas(): string {
    return this._atlas;
  }
  set atlas(path: string) {
    this._atlas = path;
    this._ready = !!loader.get(path);
    this.index = 0;
    if (!this._ready) loader.load([{ url: path, type: 'atlas' }], () => this._arrived(path));
  }

  get index(): number {
    return this._index;
  }
  set index(index: number) {
    this._index = index;
    this.skin = this._frames()[index];
  }

  /** Goes on from the present frame. */
  play(repeats = false): void {
    this._repeats = repeats;
    this.timer.loop(this.interval, this, this._next);
  }
  /** Ends the play, without `complete`, and goes back to the first frame. */
  stop(): void {
    this.timer.clear(this, this._next);
    this.index = 0;
  }

  private _frames(): string[] {
    return loader.get<string[]>(this._atlas) ?? [];
  }
  private _arrived(path: string): void {
    if (path !== this._atlas) return;
    this._ready = true;
    this.index = this._index;
  }
  private _next(): void {
    if (!this._ready) return;
    const { length } = this._frames();
    if (this._index + 1 < length) this.index++;
    else if (this._repeats) this.index = 0;
    else {
      this.timer.clear(this, this._next);
      this.event('complete');
    }
  }
}
