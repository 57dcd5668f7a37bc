/*
 * Turns a dictionary of property values, plus optional ready-made lines, into a grid of name and
 * value cells. Setting the data rebuilds the cells and remembers those of properties by id. A
 * comparison then looks up these cells, subtracts the number kept in them and hangs a coloured
 * label on each one that differs, so it has to come after the data.
 */
import { Dictionary, Label, View } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Common } from 'g2/common/Common';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { PropertyView } from './PropertyView';

type Values = Dictionary<number, number>;
/** A line with a text of its own, shown unchanged. */
export interface ExtraLine {
  name: string;
  value: string;
}
interface Line extends ExtraLine {
  /**
   * Missing for extra lines, which keeps them out of m_itemViews and so out of comparisons.
   */
  id?: number;
  valueNum?: number;
}

const GAP = 10;

/**
 * Properties with their values in a grid, and after them lines of another kind. It can also show how values would
 * change.
 */
export class PropertiesView extends View {
  private m_userData: [Values, ...ExtraLine[]] | null = null;
  private readonly m_itemViews = new Dictionary<number, PropertyView>();
  /**
   * The labels of the last comparison. They are children of the cells, not of this view.
   */
  private m_compareViews: Label[] = [];

  constructor(
    private readonly m_paddingX: number,
    private readonly m_paddingY: number,
    private readonly m_columns: number,
    private readonly m_minWidth: number,
    private readonly m_minHeight: number,
    private readonly m_cellW = PropertyView.DEFAULT_WIDTH,
    private readonly m_cellH = PropertyView.DEFAULT_HEIGHT,
  ) {
    super();
  }

  setUserData(data: [Values, ...ExtraLine[]]): void {
    this.m_userData = data;
    // The labels go first, while the cells that hold them still exist: refreshView destroys those
    // cells.
    this.clearCompareView();
    this.refreshView();
  }
  getUserData(): [Values, ...ExtraLine[]] | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (!this.m_userData) return;
    this.clearView();
    const [properties, ...extras] = this.m_userData;
    // Keys and values of the dictionary are read in parallel, so the same index must mean the same
    // property in both.
    const lines: Line[] = properties.keys.map((id, i) => ({
      id,
      name: `${TEXT(Common.getPropertyDisplayName(id))}:`,
      value: Common.propertyFormat(id, properties.values[i]),
      valueNum: properties.values[i],
    }));
    const shape = {
      width: this.m_cellW,
      height: this.m_cellH,
      columns: this.m_columns,
      gapX: this.m_paddingX,
      gapY: this.m_paddingY,
      minWidth: this.m_minWidth,
      minHeight: this.m_minHeight,
    };
    fillList<Line, PropertyView>(this, shape, [...lines, ...extras], ({ id, name, value, valueNum = 0 }) => {
      const cell = new PropertyView(this.m_cellW, this.m_cellH);
      cell.setName(name);
      cell.setValue(value);
      cell.setValueNum(valueNum);
      if (id !== undefined) this.m_itemViews.set(id, cell);
      return cell;
    });
  }
  clearView(): void {
    this.destroyChildren();
    this.m_itemViews.clear();
  }

  /** Shows beside each property how much it would rise or fall with these values: from `offsetX`, or behind its end. */
  compare(offsetX: number, properties: Values | null): void {
    if (!properties) return Log.error('PropertiesView.compare():null _properties');
    this.clearCompareView();
    for (const [i, id] of properties.keys.entries()) {
      const cell = this.m_itemViews.get(id);
      // The new values are totals, not changes: 340 against a shown 40 gives 300. An id without a
      // cell counts as no difference.
      const difference = cell ? properties.values[i] - cell.getValueNum() : 0;
      if (!cell || !difference) continue;
      // The sign is written here, so the formatter gets the bare amount.
      const label = new Label(`${difference > 0 ? '+' : '-'} ${Common.propertyFormat(id, Math.abs(difference))}`);
      const color = difference > 0 ? G2Theme.COLOR_FULLFILL : G2Theme.COLOR_UNFULLFILL;
      // With an offset of 150, a name and value 160 wide push the label to 170, while one 100 wide
      // leaves it at 150, in line with its neighbours.
      const x = Math.max(offsetX, cell.m_label.width + GAP);
      Object.assign(label, { color, fontSize: 20, bold: true, anchorY: 0.5, x, y: cell.height / 2 });
      this.m_compareViews.push(cell.addChild(label));
    }
  }
  clearCompareView(): void {
    // splice(0) empties the list while handing out its labels, so a second call destroys nothing
    // twice.
    for (const label of this.m_compareViews.splice(0)) label.destroy();
  }
}
