import { type Sprite, stage } from 'engine';

/** Fingers for tests in Node, in stage coordinates: down at the first point, over the others, up at the last. */
export function drag(...points: [x: number, y: number][]): void {
  const [x, y] = points[0];
  stage.pointer.down(x, y);
  for (const point of points.slice(1)) stage.pointer.move(...point);
  stage.pointer.up(...points[points.length - 1]);
}

export function tap(x: number, y: number): void {
  drag([x, y]);
}

/** Taps the middle of a node. */
export function tapOn(node: Sprite): void {
  const { x, y, width, height } = node.stageRect();
  tap(x + width / 2, y + height / 2);
}

/** Writes the node's events down: "button click". */
export function record<T extends Sprite>(log: string[], name: string, node: T, ...events: string[]): T {
  for (const event of events) node.on(event, node, () => log.push(`${name} ${event}`));
  return node;
}
