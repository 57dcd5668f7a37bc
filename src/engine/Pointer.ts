import type { Point } from './geometry';
import { guard } from './guard';
import { loop } from './loop';
import { shrink } from './motion';
import { Panel } from './Panel';
import { PointerInfo } from './PointerInfo';
import type { Aim, Sprite } from './Sprite';
import { asks } from './untilAnswer';

/** Pixels after which a finger scrolls a panel. A trembling thumb moves less during a tap. */
const SCROLL_AFTER = 10;

/** Quick taps follow each other within so many milliseconds, this close to the first one. */
const [QUICK, NEAR] = [300, 35];
/** A player who still taps after this many milliseconds has seen the present screen. */
const SEEN = 1000;

/** The aim of taps after a request: further quick ones must not send it again. */
const NOTHING: Aim = [null, 'asked'];

/** A tap, or several quick ones at the same place. */
interface Tap extends Point {
  /** The node that the player means. */
  aim: Aim;
  /** Time of the latest tap that counted. */
  counted: number;
  /** Time when the finger let go. */
  ended: number;
}

interface Press {
  /** The pressed node and its ancestors: they get all events of this press. */
  path: Sprite[];
  /** Nodes of the path that the finger is over. */
  over: Set<Sprite>;
  start: Point;
  last: Point;
  scrolling: Panel | null;
  givesClick: boolean;
  /** Null where there is nothing to tap. */
  tap: Tap | null;
  answer: Answer | null;
}

/** A node that looks pressed while the finger may still tap it. */
interface Answer {
  node: Sprite;
  end: () => void;
}
/** Share of the stage up to which a node looks pressed. Larger ones, such as maps, talks and blockers, don't. */
const LARGEST_ANSWER = 0.5;

/** Turns the way of one finger over the stage into events of nodes and scrolling of panels. */
export class Pointer {
  x = 0;
  y = 0;
  /** The node that the last press began on, unless that was meant for what lay there before. */
  target: Sprite | null = null;
  private press: Press | null = null;
  private lastTap: Tap = { x: 0, y: 0, aim: [null, ''], counted: 0, ended: Number.NEGATIVE_INFINITY };

  constructor(
    private readonly stage: Sprite,
    private readonly scrolls = true,
  ) {}

  /** `touched` is the time when the finger came down, for a busy page hears of it later. */
  down(x: number, y: number, touched = loop.now): void {
    this.cancel(); // the end of the last press got lost
    this.x = x;
    this.y = y;
    this.target = this.stage._hit({ x, y });
    if (!this.target) return;
    const start = { x, y };
    const path = pathOf(this.target);
    const tap = this.tapOn(path, touched);
    const givesClick = !tap || path.some(node => isSame(node._aim(), tap.aim));
    if (!givesClick) this.target = null;
    const answer = givesClick ? this.answer(path) : null;
    const press: Press = { path, over: new Set(), start, last: start, scrolling: null, givesClick, tap, answer };
    this.press = press;
    this.send('down', press, node => {
      if (node.displayedInStage) press.over.add(node);
      return node.displayedInStage;
    });
    press.path = press.path.filter(node => press.over.has(node));
  }

  move(x: number, y: number): void {
    this.x = x;
    this.y = y;
    const press = this.press;
    if (!press) return;
    this.send('move', press, node => node.displayedInStage);
    this.scroll(press, x, y);
    press.last = { x, y };
    this.leave(press); // after the move, or a node that follows a fast finger would be left behind
  }

  up(x: number, y: number): void {
    if (!this.press) return;
    if (x !== this.press.last.x || y !== this.press.last.y) this.move(x, y);
    const press = this.press;
    this.press = null;
    endAnswer(press);
    const onTop = press.path[0]?.contains(this.stage._hit({ x, y })); // before the handlers change the tree
    this.send('up', press, node => press.over.has(node));
    if (onTop && press.givesClick) {
      for (const node of press.path) if (node.displayedInStage) guard(() => node._tapped());
      const hasAsked = asks(() => this.send('click', press, node => node.displayedInStage));
      if (hasAsked && press.tap && !takerOf(press.path)?.repeats) press.tap.aim = NOTHING;
    }
    const { tap } = press;
    if (!tap || press.scrolling) return;
    this.lastTap = tap;
    if (press.givesClick) this.renewTap();
    else tap.ended = loop.now;
  }

  /** For changes that come late, such as an answer: they are as new to the finger as changes right after a tap. */
  renewTap(): void {
    this.lastTap.counted = this.lastTap.ended = loop.now;
  }

  /** The press has become more than a tap: nothing looks pressed any longer. */
  hold(): void {
    if (this.press) endAnswer(this.press);
  }

  /** Ends the press when the system takes the finger away. */
  cancel(): void {
    const press = this.press;
    this.press = null;
    if (!press) return;
    endAnswer(press);
    this.send('out', press, node => press.over.has(node));
  }

  /** A listener that throws keeps no event from the others. */
  private send(event: 'down' | 'move' | 'up' | 'out' | 'click', press: Press, gets: (node: Sprite) => boolean): void {
    const info = new PointerInfo(press.path[0], this.x, this.y, press);
    for (const node of press.path) {
      if (!gets(node)) continue;
      if (event !== 'move') node._press(event === 'down');
      guard(() => node.event(event, info));
    }
  }

  /** Quick taps were all meant for what the first one hit, not for what lies in its place since. */
  private tapOn(path: Sprite[], touched: number): Tap | null {
    const { x, y, lastTap: last } = this;
    const isQuick = touched - last.ended < QUICK && touched - last.counted < SEEN;
    if (isQuick && Math.hypot(x - last.x, y - last.y) < NEAR) return last;
    const taker = takerOf(path);
    return taker ? { x, y, aim: taker._aim(), counted: touched, ended: touched } : null;
  }

  /** The innermost node that takes the tap, or the cell whose hit area it is. */
  private answer(path: Sprite[]): Answer | null {
    let node = takerOf(path);
    if (!node || node._holdsPress()) return null;
    if (node._isBlank() && node.parent && area(node) > area(node.parent) / 2) node = node.parent;
    if (!node._element || area(node) > area(this.stage) * LARGEST_ANSWER) return null;
    return { node, end: shrink(node) };
  }

  private scroll(press: Press, x: number, y: number): void {
    if (!press.scrolling) {
      const way = { x: x - press.start.x, y: y - press.start.y };
      if (Math.hypot(way.x, way.y) < SCROLL_AFTER) return;
      const panel = panelToScroll(press.path, way);
      if (!panel) return;
      press.givesClick = false;
      endAnswer(press);
      if (!this.scrolls) return;
      press.scrolling = panel;
    }
    if (press.scrolling.displayedInStage) press.scrolling._drag(press.last, { x, y });
  }

  /** A node that was taken off stage gets its `out` too: every press ends. */
  private leave(press: Press): void {
    const left = new Set<Sprite>();
    for (const node of press.path) {
      const over = node.displayedInStage && node._isUnder(node.toLocal(press.last));
      if (over) press.over.add(node);
      else if (press.over.delete(node)) left.add(node);
    }
    if (press.answer && left.has(press.answer.node)) endAnswer(press);
    if (left.size) this.send('out', press, node => left.has(node));
  }
}

function endAnswer(press: Press): void {
  press.answer?.end();
  press.answer = null;
}

function takerOf(path: Sprite[]): Sprite | undefined {
  return path.find(node => node._takesTap() || node._holdsPress());
}

const isSame = (one: Aim, other: Aim) => one[0] === other[0] && one[1] === other[1];

function area(node: Sprite): number {
  const { width, height } = node.stageRect();
  return width * height;
}

function pathOf(target: Sprite): Sprite[] {
  const path: Sprite[] = [];
  for (let node: Sprite | null = target; node; node = node.parent) path.push(node);
  return path;
}

/** The innermost panel that has more to show that way; if all are at their end, the innermost that scrolls along it. */
function panelToScroll(path: Sprite[], way: Point): Panel | null {
  let atEnd: Panel | null = null;
  for (const node of path) {
    if (node._holdsPress()) return null;
    if (!(node instanceof Panel)) continue;
    if (node._canDrag(way, false)) return node;
    if (!atEnd && node._canDrag(way, true)) atEnd = node;
  }
  return atEnd;
}
