/*
 * Lays out a fixed table of key and value cells over striped rows, and later fills in the values
 * alone. The constructor builds everything from the list of display ids: rows first, then cells,
 * then a common left edge for the values of a column. New data goes through a check and is then
 * written into the existing cells, which are found again by their position in m_itemViews.
 */
import { Dictionary, Sprite, View } from 'engine';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { KVPairView } from './KVPairView';

/** A row behind the cells. */
export class PropertyTableLineView extends Sprite {
  static readonly HEIGHT = 36;
  private readonly m_bg = this.addChild(new Sprite());

  constructor(width: number) {
    super();
    this.size(width, PropertyTableLineView.HEIGHT);
    this.m_bg.size(width, PropertyTableLineView.HEIGHT);
  }
  setBG(color: string, alpha: number): void {
    // Clears the old rectangle first, so that repeated calls don't paint over each other.
    this.m_bg.graphics.clear().drawRect(0, 0, this.width, this.height, color);
    this.m_bg.alpha = alpha;
  }
}

/** The main properties of a fighter, always at the same places. Those of the weapon go by its type. */
export class PropertyTableView extends View {
  static readonly ITEM_CELL_WIDTH = 140;
  static readonly ITEM_CELL_HEIGHT = 18;
  static readonly LINE_COLOR_1 = '#FFFFFF';
  static readonly LINE_ALPHA_1 = 0.05;
  static readonly LINE_COLOR_2 = '#000000';
  static readonly LINE_ALPHA_2 = 0;
  // biome-ignore format: three a row, as they are shown
  static readonly DEFAULT_DISPLAY_PROPERTIES: readonly number[] = [
    Const.PROPERTY_DISPLAY_MAX_HP, Const.PROPERTY_DISPLAY_MEL_PRO, Const.PROPERTY_DISPLAY_EXT_ATK,
    Const.PROPERTY_DISPLAY_DEF, Const.PROPERTY_DISPLAY_BOW_PRO, Const.PROPERTY_DISPLAY_EXT_HIT,
    Const.PROPERTY_DISPLAY_MOV_SPD, Const.PROPERTY_DISPLAY_PST_PRO, Const.PROPERTY_DISPLAY_EXT_CRIT,
    Const.PROPERTY_DISPLAY_MIS, Const.PROPERTY_DISPLAY_RIF_PRO, Const.PROPERTY_DISPLAY_EXT_ATK_SPD,
    Const.PROPERTY_DISPLAY_THR_PRO, Const.PROPERTY_DISPLAY_HEV_PRO, Const.PROPERTY_DISPLAY_EXT_ATK_RAG,
  ];

  private m_userData: [properties: Dictionary<number, number>, weaponType: number] | null = null;
  /**
   * Cells by display id. Their order matters, too: the constructor derives the column from the
   * index.
   */
  private readonly m_itemViews = new Dictionary<number, KVPairView>();

  constructor(
    width: number,
    _height: number,
    marginLeft = 60,
    _marginTop = 30,
    marginRight = 60,
    columns = 3,
    displayProperties = PropertyTableView.DEFAULT_DISPLAY_PROPERTIES,
  ) {
    super();
    const { ITEM_CELL_WIDTH: cellW, ITEM_CELL_HEIGHT: cellH } = PropertyTableView;
    const { HEIGHT } = PropertyTableLineView;
    const rows = Math.ceil(displayProperties.length / columns);
    // Rows are added before the cells, so that they lie behind them. 15 properties in 3 columns
    // make 5 rows.
    for (let i = 0; i < rows; i++) this.addLine(width, i);
    // What the cells and margins leave is shared among the gaps: (660 - 3 * 140 - 60 - 60) / 2 =
    // 60. A single column has no gap, and the test avoids dividing by zero.
    const space = columns > 1 ? (width - columns * cellW - marginLeft - marginRight) / (columns - 1) : 0;
    for (const [i, displayID] of displayProperties.entries()) {
      const cell = new KVPairView(cellW, cellH, '#c6c1bd', '#ffffff');
      cell.setKey(TEXT(Common.getPropertyDisplayName(displayID)));
      // Index 4 of 3 columns is column 1 in row 1: x = 60 + 1 * (140 + 60) = 260 and y = 36.
      cell.pos(marginLeft + (i % columns) * (cellW + space), Math.floor(i / columns) * HEIGHT);
      this.m_itemViews.set(displayID, this.addChild(cell));
    }
    for (let column = 0; column < columns; column++) {
      // The value label furthest to the right sets the edge for its column. This has to wait until
      // all keys are set and the cells are in the map.
      const values = this.m_itemViews.values.filter((_, i) => i % columns === column).map(cell => cell.m_valueLabel);
      const left = Math.max(...values.map(({ x }) => x));
      for (const value of values) value.x = left;
    }
    // With several columns this gives back the requested width. A single column takes just its
    // cell and the two margins, whatever width was asked for.
    this.size(marginLeft + columns * cellW + (columns - 1) * space + marginRight, rows * HEIGHT);
  }
  private addLine(width: number, index: number): void {
    const line = this.addChild(new PropertyTableLineView(width));
    line.y = index * PropertyTableLineView.HEIGHT;
    if (index % 2) line.setBG(PropertyTableView.LINE_COLOR_2, PropertyTableView.LINE_ALPHA_2);
    else line.setBG(PropertyTableView.LINE_COLOR_1, PropertyTableView.LINE_ALPHA_1);
  }

  setUserData(data: [properties: Dictionary<number, number>, weaponType: number]): void {
    this.m_userData = data;
    this.refreshView();
  }
  getUserData(): [properties: Dictionary<number, number>, weaponType: number] | null {
    return this.m_userData;
  }
  /**
   * Checks the length at run time as well, since a cast can pass a tuple without its weapon type.
   * On failure it logs, and refreshView leaves the old values standing.
   */
  checkUserData(): boolean {
    if (!this.m_userData) Log.error('PropertyTableView:null user data');
    else if (this.m_userData.length < 2) Log.error('PropertyTableView:wrong length of user data');
    else return true;
    return false;
  }
  refreshView(): void {
    if (!this.checkUserData()) return;
    const [properties, weaponType] = this.m_userData!;
    for (const [i, displayID] of this.m_itemViews.keys.entries()) {
      // Keys and values of the map run in the same order, so index i names the cell of this
      // display id.
      this.m_itemViews.values[i].setValue(Common.getPropertyDisplayValueEx(displayID, properties, weaponType));
    }
  }
}
