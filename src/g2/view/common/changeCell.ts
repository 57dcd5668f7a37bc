import { HtmlText, type Label, View } from 'engine';
import { Log } from 'g/common/Log';
import type { InfoRoleChange } from 'g2/info/InfoRoleChange';
import { G2Theme } from 'g2/Theme';

/** A cell in a view of role changes. */
export interface ChangeCell {
  setUserData(change: InfoRoleChange): void;
  getUserData(): InfoRoleChange | null;
  refreshView(): void;
}

type Layout = new () => View;
type CellOf<Base extends Layout> = Omit<Base, 'prototype'> & (new () => InstanceType<Base> & ChangeCell);

/** Turns a layout into the cell of one change. The cell draws it once and follows nothing later. */
export function changeCell<Base extends Layout>(
  base: Base,
  draw: (view: InstanceType<Base>, change: InfoRoleChange) => void,
): CellOf<Base> {
  class Cell extends (base as Layout) implements ChangeCell {
    private m_userData: InfoRoleChange | null = null;

    setUserData(change: InfoRoleChange): void {
      this.m_userData = change;
      this.refreshView();
    }
    getUserData(): InfoRoleChange | null {
      return this.m_userData;
    }
    refreshView(): void {
      if (this.m_userData) draw(this as View as InstanceType<Base>, this.m_userData);
      else Log.error(`${this.constructor.name}.refreshView():null userData`);
    }
  }
  return Cell as unknown as CellOf<Base>;
}

/** Makes a text smaller when it is too long for its cell: the count of a full store, the name of a strange beast. */
export function showFitting(label: Label, text: string, fontSize: number, width: number): void {
  label.text = text;
  label.fontSize = fontSize;
  if (label.textWidth > width) label.fontSize = Math.floor((fontSize * width) / label.textWidth);
}

/** A cell with one line of rich text; null when a table row is missing. */
export function lineCell(width: number, tell: (change: InfoRoleChange) => string | null) {
  class Line extends View {
    static readonly CELL_WIDTH = width;
    static readonly CELL_HEIGHT = 18;
    readonly m_text = this.addChild(new HtmlText());

    constructor() {
      super();
      this.size(Line.CELL_WIDTH, Line.CELL_HEIGHT);
      G2Theme.initHtmlDivElement(this.m_text);
      Object.assign(this.m_text.style, { fontSize: 18, stroke: 3, strokeColor: '#000000' });
      this.m_text.size(Line.CELL_WIDTH, Line.CELL_HEIGHT);
    }
  }
  return changeCell(Line, (view, change) => {
    view.m_text.innerHTML = tell(change) ?? '';
  });
}
