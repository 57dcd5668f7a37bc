import { type Sprite, stage } from 'engine';
import { pass } from './time';

/** Fingers for tests in Node, in stage coordinates: down at the first point, over the others, up at the last. */
export function drag(...points: [x: number, y: number][]): void {
  const [x, y] = points[0];
  stage.pointer.down(x, y);
  for (const point of points.slice(1)) stage.pointer.move(...point);
  stage.pointer.up(...points[points.length - 1]);
}

/** Taps after a pause, as people do who look first. Without one it is the second of two quick taps. */
export function tap(x: number, y: number, pause = 300): void {
  pass(pause);
  drag([x, y]);
}

/** Taps the middle of a node. */
export function tapOn(node: Sprite, pause?: number): void {
  const { x, y, width, height } = node.stageRect();
  tap(x + width / 2, y + height / 2, pause);
}

/** Logs the node's events: "button click". */
export function record<T extends Sprite>(log: string[], name: string, node: T, ...events: string[]): T {
  for (const event of events) node.on(event, node, () => log.push(`${name} ${event}`));
  return node;
}
