import { type Args, EventDispatcher, type Fn, type Joined } from './events';
import type { PointerInfo } from './PointerInfo';
import type { Sprite } from './Sprite';
import { Steps } from './Steps';
import { Timer } from './Timer';
import { Tween } from './Tween';

export interface SpriteEvents {
  /** The node is on stage now, itself or with an ancestor. Children hear it before their parent. */
  display: [];
  /** The node is off stage now. */
  undisplay: [];
  down: [pointer: PointerInfo];
  move: [pointer: PointerInfo];
  up: [pointer: PointerInfo];
  out: [pointer: PointerInfo];
  click: [pointer: PointerInfo];
  [name: string]: any[];
}

interface Subscription {
  dispatcher: EventDispatcher;
  name: PropertyKey;
  method: Fn;
  args: unknown[] | undefined;
}

/** The tree of nodes and a node's life: made, `display`, `undisplay` (again and again), destroyed. */
export abstract class TreeNode extends EventDispatcher<SpriteEvents> {
  parent: Sprite | null = null;
  /** In order of adding; later ones stand above. Change it only through the methods. */
  readonly children: Sprite[] = [];
  displayedInStage = false;
  destroyed = false;
  userData: any;
  dataSource: any;
  private _name = '';
  private _timer: Timer | undefined;
  private _subscriptions: Subscription[] | undefined;
  /** The last event that the node has fired: `display` or `undisplay`. */
  private _heardDisplay = false;

  get name(): string {
    return this._name;
  }
  set name(name: string) {
    this._name = name;
    this._named();
  }

  /** Timers of the node's own; they end with `destroy`, not when it leaves the stage. */
  get timer(): Timer {
    if (!this._timer) {
      this._timer = new Timer();
      if (this.destroyed) this._timer.destroy();
    }
    return this._timer;
  }

  /** Adds a child on top, taking it from its former parent. A present child only moves to the top. */
  addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, this.children.length);
  }

  addChildAt<T extends Sprite>(child: T, index: number): T {
    if (child.destroyed || this.destroyed) return child; // late replies may still build what is gone
    if (child.parent === this._self) {
      this.children.splice(this.children.indexOf(child), 1);
      this.children.splice(index, 0, child);
      this._childrenChanged(child);
      return child;
    }
    if (child.contains(this._self)) throw new Error('A node cannot be put into itself');
    if (!child.parent && !child._heardDisplay && !this.displayedInStage) {
      this._link(child, index); // the usual way to build a screen, where nobody has to hear of it
      return child;
    }
    const steps = new Steps();
    if (child.parent || child._heardDisplay) steps.run(() => child._leave());
    // If handlers of `undisplay` have put it somewhere else meanwhile, this call wins.
    child._unlink();
    if (!child.destroyed && !this.destroyed && !child.contains(this._self)) {
      this._link(child, index);
      steps.run(() => child._setStage(this.displayedInStage));
    }
    steps.end();
    return child;
  }

  /** Takes the node from its parent. It can be added again. */
  removeSelf(): this {
    if (this.parent) this._leave();
    return this;
  }

  removeChildren(): void {
    this._forChildren(child => child.removeSelf());
  }

  destroyChildren(): void {
    this._forChildren(child => child.destroy());
  }

  /** Takes the node off stage, then ends its children, listeners, timers and tweens for good. */
  destroy(): void {
    if (this.destroyed) return;
    this.destroyed = true;
    const steps = new Steps();
    steps.run(() => this._leave());
    steps.run(() => this.destroyChildren());
    this.offAll();
    this._timer?.destroy();
    Tween.clear(this);
    this._ended();
    steps.end();
  }

  childByName(name: string): Sprite | null {
    return this.children.find(child => child.name === name) ?? null;
  }

  /** Whether the node is this one or somewhere below it. */
  contains(node: Sprite | null): boolean {
    let at = node;
    while (at && at !== this._self) at = at.parent;
    return !!at;
  }

  /** Listens while this node is on stage: subscribes at every `display`, just before its handlers, and ends at `undisplay`. */
  listen<Events, Name extends keyof Events>(
    dispatcher: EventDispatcher<Events>,
    name: Name,
    method: (...args: Args<Events, Name>) => unknown,
  ): void;
  listen<Events, Name extends keyof Events, Bound extends unknown[]>(
    dispatcher: EventDispatcher<Events>,
    name: Name,
    method: (...args: Joined<Bound, Args<Events, Name>>) => unknown,
    args: [...Bound] | undefined,
  ): void;
  listen(dispatcher: EventDispatcher, name: PropertyKey, method: Fn, args?: unknown[]): void {
    const same = (other: Subscription) =>
      other.dispatcher === dispatcher && other.name === name && other.method === method;
    this._subscriptions = (this._subscriptions ?? []).filter(other => !same(other));
    this._subscriptions.push({ dispatcher, name, method, args });
    if (this._heardDisplay) dispatcher.on(name, this, method, args);
  }

  // Hooks for the engine's own nodes.

  /** The node comes onto the stage or leaves it; no handler has run yet. */
  protected _staged(_on: boolean): void {}
  protected _ended(): void {}
  protected _named(): void {}
  /** A child came, left or changed its place in the order. */
  _childrenChanged(_child: Sprite): void {}

  protected get _self(): Sprite {
    return this as unknown as Sprite;
  }

  /** Calls a function for each child. One that throws must not keep the others from it. */
  private _forChildren(act: (child: Sprite) => void): void {
    const steps = new Steps();
    for (const child of this.children.slice()) {
      if (child.parent === this._self) steps.run(() => act(child));
    }
    steps.end();
  }

  private _link(child: Sprite, index: number): void {
    this.children.splice(index, 0, child);
    child.parent = this._self;
    this._childrenChanged(child);
  }

  private _unlink(): void {
    const parent = this.parent;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this._self), 1);
    this.parent = null;
    parent._childrenChanged(this._self);
  }

  private _leave(): void {
    this._unlink();
    this._setStage(false);
  }

  /** The whole subtree is on or off stage before the first handler runs. */
  private _setStage(on: boolean): void {
    if (this.displayedInStage !== on) this._markStage(on);
    else if (this._heardDisplay === on) return;
    this._tell();
  }

  // These functions run over every node of a screen that opens, when the code is still cold: plain loops make no
  // garbage there.

  private _markStage(on: boolean): void {
    this.displayedInStage = on;
    this._staged(on);
    const { children } = this;
    for (let i = 0; i < children.length; i++) children[i]._markStage(on);
  }

  /** Fires the events of the subtree, children first. The list is made before, since handlers may change the tree. */
  private _tell(): void {
    const list: TreeNode[] = [];
    this._listUntold(list);
    const steps = new Steps();
    for (let i = 0; i < list.length; i++) {
      try {
        list[i]._hear();
      } catch (error) {
        steps.fail(error);
      }
    }
    steps.end();
  }

  private _listUntold(list: TreeNode[]): void {
    const { children } = this;
    for (let i = 0; i < children.length; i++) children[i]._listUntold(list);
    if (this._heardDisplay !== this.displayedInStage) list.push(this);
  }

  private _hear(): void {
    const on = this.displayedInStage;
    if (this._heardDisplay === on) return; // an earlier handler has taken it off again, or has moved it
    this._heardDisplay = on;
    if (this._subscriptions) this._subscribe(this._subscriptions, on);
    this.event(on ? 'display' : 'undisplay');
  }

  private _subscribe(subscriptions: Subscription[], on: boolean): void {
    for (const { dispatcher, name, method, args } of subscriptions) {
      if (on) dispatcher.on(name, this, method, args);
      else dispatcher.off(name, this, method);
    }
  }
}
