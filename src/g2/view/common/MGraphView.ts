import { Dictionary, Label, type Point, Sprite } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';

export interface GraphAxis {
  id: number;
  name: string;
  /** The value that reaches the rim. */
  max: number;
}
export interface GraphScheme {
  /** From the centre to the rim. */
  radius: number;
  dims: GraphAxis[];
  /** Direction of the first axis in degrees: 0 is to the right, and they grow clockwise. */
  startAng: number;
  baseAlpha: number;
  baseColor: string;
  dataAlpha: number;
  dataFillColor: string;
  dataLineColor: string;
  nameColor: string;
  nameSize: number;
  valueColor: string;
  valueSize: number;
  /** Digits after the decimal point. */
  fixPoint?: number;
}

/** A radar chart: one axis for each kind of value, all around a centre. */
export class MGraphView extends Sprite {
  private readonly m_base = this.addChild(new Sprite());
  private readonly m_data = this.addChild(new Sprite());
  private readonly m_values = this.addChild(new Sprite());
  private readonly m_names = this.addChild(new Sprite());

  private m_radius = 0;
  private m_dataAlpha = 1;
  private m_dataFillColor = '';
  private m_dataLineColor = '';
  private m_fixPoint = 0;
  private readonly m_dims = new Dictionary<number, { scheme: GraphAxis; orientation: Point }>();
  private readonly m_valueViews = new Dictionary<number, Label>();

  setScheme(scheme: GraphScheme | null): void {
    if (!scheme) return Log.error('MGraphView.setScheme():null _scheme');
    const { radius, dims, startAng } = scheme;
    this.m_radius = radius;
    this.m_dataAlpha = scheme.dataAlpha;
    this.m_dataFillColor = scheme.dataFillColor;
    this.m_dataLineColor = scheme.dataLineColor;
    this.m_fixPoint = scheme.fixPoint ?? 0;
    this.size(2 * radius, 2 * radius);
    for (const layer of [this.m_base, this.m_data, this.m_values, this.m_names]) layer.pos(radius, radius);

    this.m_dims.clear();
    dims.forEach((axis, i) => {
      const angle = Common.ang2rad(startAng + (i * 360) / dims.length);
      this.m_dims.set(axis.id, { scheme: axis, orientation: { x: Math.cos(angle), y: Math.sin(angle) } });
    });
    this.drawFrame(scheme);
    this.makeLabels(scheme);
  }

  private drawFrame({ baseAlpha, baseColor }: GraphScheme): void {
    const ends = this.m_dims.values.map(({ orientation }) => along(orientation, this.m_radius));
    const { graphics } = this.m_base;
    this.m_base.alpha = baseAlpha;
    graphics.clear();
    for (const { x, y } of ends) graphics.drawLine(0, 0, x, y, baseColor);
    graphics.drawPolyline(ends.length > 2 ? [...ends, ends[0]] : ends, baseColor);
  }

  /** Names stand outside of the frame, values inside. */
  private makeLabels({ nameColor, nameSize, valueColor, valueSize }: GraphScheme): void {
    this.m_names.destroyChildren();
    this.m_values.destroyChildren();
    this.m_valueViews.clear();
    for (const { scheme, orientation } of this.m_dims.values) {
      const { x, y } = along(orientation, this.m_radius);
      const [outX, outY] = [outside(orientation.x), outside(orientation.y)];
      const name = new Label(scheme.name);
      Object.assign(name, { color: nameColor, fontSize: nameSize, x, y, anchorX: outX, anchorY: outY });
      const value = new Label();
      Object.assign(value, { color: valueColor, fontSize: valueSize, anchorX: 1 - outX, anchorY: 1 - outY });
      this.m_names.addChild(name);
      this.m_values.addChild(value);
      this.m_valueViews.set(scheme.id, value);
    }
  }

  /** By the ids of the axes, in their order. */
  setData(values: Dictionary<number, number> | null): void {
    if (!values) return Log.error('MGraphView.setData():null _data');
    const points: Point[] = [];
    for (const [i, id] of values.keys.entries()) {
      const axis = this.m_dims.get(id);
      if (!axis) return Log.error(`MGraphView.setData():can't find dim object with id:${id}`);
      const value = values.values[i];
      const point = along(axis.orientation, (this.m_radius * value) / axis.scheme.max);
      const label = this.m_valueViews.get(id)!;
      label.text = value.toFixed(this.m_fixPoint);
      label.pos(point.x, point.y);
      points.push(point);
    }
    this.m_data.alpha = this.m_dataAlpha;
    this.m_data.graphics.clear().drawPolygon(points, this.m_dataFillColor, this.m_dataLineColor);
  }
}

const along = ({ x, y }: Point, length: number): Point => ({ x: x * length, y: y * length });

/** The anchor that lets a label run away from the centre. Rounding leaves tiny parts in directions that have none. */
function outside(part: number): number {
  if (Math.abs(part) < 0.001) return 0.5;
  return part > 0 ? 0 : 1;
}
