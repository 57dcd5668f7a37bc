import type { Point, Rect } from './geometry';
import type { Texture } from './Texture';
import { textures } from './textures';

type Colour = string | null;
interface Shape {
  tag: string;
  attributes: Record<string, string | number>;
  /** The edge of a shape that can mask a node. */
  outline?: () => Point[];
  /** Shapes inside a clipped or repeated part. */
  inner?: Shape[];
}

const SVG = 'http://www.w3.org/2000/svg';
const ROUND_CORNERS = 64;
/**
 * Pixels of a picture's edges that stay outside: there the browser mixes them with the opposite ones, as if the picture
 * was repeated.
 */
const RIM = 1;
let tileCount = 0;

/** A drawing by code in a node, under its children. Colours are "#rrggbb". */
export class Graphics {
  private shapes: Shape[] = [];
  /** The list for the next shape: the drawing itself or its clipped part. */
  private target = this.shapes;

  constructor(private readonly changed: () => void) {}

  clear(): this {
    this.shapes = [];
    this.target = this.shapes;
    this.changed();
    return this;
  }
  get empty(): boolean {
    return this.shapes.length === 0;
  }

  drawRect(x: number, y: number, width: number, height: number, fill: Colour, border?: Colour, borderWidth = 1): this {
    const corners = [
      { x, y },
      { x: x + width, y },
      { x: x + width, y: y + height },
      { x, y: y + height },
    ];
    return this.drawPolygon(corners, fill, border, borderWidth);
  }
  drawPolygon(points: readonly Point[], fill: Colour, border?: Colour, borderWidth = 1): this {
    return this.add('polygon', { points: pointList(points), ...paint(fill, border, borderWidth) }, () => [...points]);
  }
  drawLine(x1: number, y1: number, x2: number, y2: number, colour: string, width = 1): this {
    return this.add('line', { x1, y1, x2, y2, ...paint(null, colour, width) });
  }
  drawPolyline(points: readonly Point[], colour: string, width = 1): this {
    return this.add('polyline', { points: pointList(points), ...paint(null, colour, width) });
  }
  drawCircle(x: number, y: number, radius: number, fill: Colour, border?: Colour, borderWidth = 1): this {
    const look = paint(fill, border, borderWidth);
    return this.add('circle', { cx: x, cy: y, r: Math.max(0, radius), ...look }, () => arc(x, y, radius, 0, 360));
  }
  /** A sector between two angles in degrees: 0 is to the right, and they grow clockwise. */
  drawPie(x: number, y: number, radius: number, start: number, end: number, fill: Colour): this {
    return this.drawPolygon([{ x, y }, ...arc(x, y, radius, start, end)], fill);
  }
  /** A quadratic curve. It begins in the direction of the control point and ends coming from there. */
  drawCurve(from: Point, control: Point, to: Point, colour: string, width = 1): this {
    const d = `M${from.x} ${from.y}Q${control.x} ${control.y} ${to.x} ${to.y}`;
    return this.add('path', { d, ...paint(null, colour, width) });
  }

  /** A loaded picture, stretched when a size is given. One that isn't loaded draws nothing. */
  drawTexture(picture: string | Texture, x = 0, y = 0, width?: number, height?: number): this {
    const texture = find(picture);
    if (!texture) return this;
    const box = { x, y, width: width ?? texture.width, height: height ?? texture.height };
    const tile = { x: x - RIM, y: y - RIM, width: box.width + 2 * RIM, height: box.height + 2 * RIM };
    return this.addTiles(texture, tile, box);
  }
  /** A loaded picture, repeated at its own size. */
  fillTexture(picture: string | Texture, x: number, y: number, width: number, height: number): this {
    const texture = find(picture);
    if (!texture) return this;
    return this.addTiles(texture, { x, y, width: texture.width, height: texture.height }, { x, y, width, height });
  }

  /** Shapes drawn from now on only show inside the rectangle, until `endClip` or `clear`. */
  clip(x: number, y: number, width: number, height: number): this {
    const inner: Shape[] = [];
    const attributes = { x, y, width, height, viewBox: `${x} ${y} ${width} ${height}`, overflow: 'hidden' };
    this.shapes.push({ tag: 'svg', attributes, inner });
    this.target = inner;
    this.changed();
    return this;
  }
  endClip(): this {
    this.target = this.shapes;
    return this;
  }

  /** The edge of its first closed shape; null when there is none. */
  get outline(): Point[] | null {
    return this.shapes.find(shape => shape.outline)?.outline?.() ?? null;
  }

  /** Writes the drawing into a new element. */
  toElement(): SVGElement {
    const root = toElement({ tag: 'svg', attributes: {}, inner: this.shapes });
    root.style.cssText = 'position:absolute;left:0;top:0;width:1px;height:1px;overflow:visible;pointer-events:none';
    return root;
  }

  private add(tag: string, attributes: Shape['attributes'], outline?: () => Point[]): this {
    this.target.push({ tag, attributes, outline });
    this.changed();
    return this;
  }
  /** Draws the picture as shapes with crisp edges: these leave no line where they meet between two pixels. */
  private addTiles(texture: Texture, tile: Rect, box: Rect): this {
    const id = `tile${++tileCount}`;
    const { width, height } = tile;
    const picture = { width, height, href: texture.url(), preserveAspectRatio: 'none' };
    this.target.push({
      tag: 'pattern',
      attributes: { id, ...tile, patternUnits: 'userSpaceOnUse' },
      inner: [{ tag: 'image', attributes: picture }],
    });
    return this.add('rect', { ...box, fill: `url(#${id})`, 'shape-rendering': 'crispEdges' });
  }
}

function toElement({ tag, attributes, inner }: Shape): SVGElement {
  const element = document.createElementNS(SVG, tag) as SVGElement;
  for (const name in attributes) element.setAttribute(name, String(attributes[name]));
  for (const shape of inner ?? []) element.append(toElement(shape));
  return element;
}

function paint(fill: Colour, border: Colour | undefined, width: number): Shape['attributes'] {
  return border ? { fill: fill ?? 'none', stroke: border, 'stroke-width': width } : { fill: fill ?? 'none' };
}
const find = (picture: string | Texture) => (typeof picture === 'string' ? textures.get(picture) : picture);
const pointList = (points: readonly Point[]) => points.map(({ x, y }) => `${x},${y}`).join(' ');

function arc(x: number, y: number, radius: number, start: number, end: number): Point[] {
  const steps = Math.max(1, Math.ceil((Math.abs(end - start) / 360) * ROUND_CORNERS));
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((start + ((end - start) * i) / steps) * Math.PI) / 180;
    return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
  });
}
