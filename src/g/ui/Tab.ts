/*
 * Builds a bar of push buttons from a list of schemes and keeps track of the selected one. `init`
 * stores the schemes and the shared look, then makes the buttons and places them one after
 * another. Taps and calls from outside meet in `select`, which asks the pre-select handler,
 * updates the looks and then reports the change. A button has the same index in the scheme list,
 * in the button list and in its click argument, so these have to stay in step.
 */
import { type Callback, call, type Rect, type Sprite, View } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { PushButton } from './PushButton';

export interface TabButton {
  label?: string | null;
  skin: string;
  /** Without a size the button is as large as its picture. */
  width?: number | null;
  height?: number | null;
  /** "top,right,bottom,left" */
  labelPadding?: string | null;
  /**
   * Handed to the icon handler when the button is made, and given back by `getBtnUserData`.
   */
  userData?: unknown;
}

/** A row or column of buttons of which at most one is selected. */
export class Tab extends View {
  static readonly HORIZONTAL = 0;
  static readonly VERTICAL = 1;

  private m_buttons: PushButton[] = [];
  private m_preSelectHandler: Callback = null;
  private m_selectHandler: Callback = null;
  /**
   * Null while nothing is selected, so that a first `select(0)` counts as a change.
   */
  private m_selectedIndex: number | null = null;
  private m_btnSchemes: TabButton[] = [];
  private m_direction = Tab.HORIZONTAL;
  private m_space = 0;
  private m_labelColors: Maybe<string>;
  private m_labelSize: Maybe<number>;
  private m_labelStroke: Maybe<number>;
  private m_labelStrokeColor: Maybe<string>;
  private m_labelBold = true;
  private m_iconHandler: ((userData: any) => Sprite) | null = null;
  private m_iconOffsetX: number | null = null;
  private m_iconOffsetY: number | null = null;

  /** Its argument is the new index, after a change. */
  get selectHandler(): Callback {
    return this.m_selectHandler;
  }
  set selectHandler(handler: Callback) {
    this.m_selectHandler = handler;
  }
  /** Its argument is the new index, before a change. It refuses the change by returning false. */
  get preSelectHandler(): Callback {
    return this.m_preSelectHandler;
  }
  set preSelectHandler(handler: Callback) {
    this.m_preSelectHandler = handler;
  }
  get selectedIndex(): number | null {
    return this.m_selectedIndex;
  }

  /** Builds new buttons; none is selected then. */
  init(
    btnSchemes: TabButton[],
    direction: number,
    space: number,
    labelColors?: Maybe<string>,
    labelSize?: Maybe<number>,
    labelStroke?: Maybe<number>,
    labelStrokeColor?: Maybe<string>,
    iconHandler: ((userData: any) => Sprite) | null = null,
    iconOffsetX: number | null = null,
    iconOffsetY: number | null = null,
    labelBold = true,
  ): void {
    // Also forgets the old index. Otherwise selecting the same index on the new buttons would end
    // at the first line of `select`.
    this.clear();
    this.m_btnSchemes = btnSchemes;
    this.m_direction = direction;
    this.m_space = space;
    this.m_labelColors = labelColors;
    this.m_labelSize = labelSize;
    this.m_labelStroke = labelStroke;
    this.m_labelStrokeColor = labelStrokeColor;
    this.m_iconHandler = iconHandler;
    this.m_iconOffsetX = iconOffsetX;
    this.m_iconOffsetY = iconOffsetY;
    this.m_labelBold = labelBold;
    // Reads the fields set above. `layout` comes last because it needs the sizes of the finished
    // buttons.
    this.makeButtons();
    this.layout();
  }

  /** Without `event` only the looks change. */
  select(index: number, event = true): void {
    if (index === this.m_selectedIndex) return;
    // Only an explicit false refuses; a handler that returns nothing lets the change through. It
    // is asked even when `event` is false.
    if (this.m_preSelectHandler && call(this.m_preSelectHandler, index) === false) return;
    // Set before anyone is told, so that listeners who read `selectedIndex` get the new value.
    this.m_selectedIndex = index;
    this.m_buttons.forEach((button, i) => {
      button.setStatus(i === index);
    });
    if (!event) return;
    this.event('change', index);
    call(this.m_selectHandler, index);
  }

  getBtnBound(index: number): Rect | undefined {
    // Written as a negated range so that NaN is refused too: each comparison with it is false.
    if (!(index >= 0 && index < this.m_buttons.length)) {
      Log.error(`Tab.getBtnBound():invalid _index:${index}`);
      return undefined;
    }
    const button = this.m_buttons[index];
    // A fraction such as 1.5 passes the range check but finds no button.
    if (!button) {
      Log.error(`Tab.getBtnBound():can't find btn with _index:${index}`);
      return undefined;
    }
    const { x, y, width, height } = button;
    return { x, y, width, height };
  }
  countBtn(): number {
    return this.m_buttons.length;
  }
  /**
   * Gives -1 when no button has this label, and the first one when several do.
   */
  getIndexByLabel(text: string): number {
    return this.m_buttons.findIndex(button => button.getLabel() === text);
  }
  getBtnUserData(index: number): any {
    return this.m_btnSchemes[index]?.userData ?? null;
  }

  clear(): void {
    this.clearBtns();
    this.m_selectedIndex = null;
  }
  clearBtns(): void {
    const buttons = this.m_buttons;
    // The list is emptied first, so that code run by a `destroy` finds no dying buttons in it.
    this.m_buttons = [];
    for (const button of buttons) button.destroy();
  }

  /**
   * Appends to the buttons already there while its indexes start at 0, so the old ones have to be
   * cleared first.
   */
  makeButtons(): void {
    this.m_btnSchemes.forEach((scheme, index) => {
      const button = new PushButton();
      button.init(
        scheme.skin,
        scheme.label,
        this.m_labelColors,
        this.m_labelSize,
        this.m_labelStroke,
        this.m_labelStrokeColor,
        scheme.width,
        scheme.height,
        scheme.labelPadding,
        this.m_labelBold,
      );
      button.name = `tab${index}`;
      // Comes after `button.init`, because the icon is centred by the button's final size.
      if (this.m_iconHandler) this.addIcon(button, this.m_iconHandler(scheme.userData));
      button.on('click', this, this.onBtnClick, [index]);
      this.m_buttons.push(this.addChild(button));
    });
  }
  layout(): void {
    layoutButtons(this, this.m_buttons, this.m_direction === Tab.HORIZONTAL, this.m_space);
  }
  onBtnClick(index: number): void {
    this.select(index, true);
  }

  private addIcon(button: PushButton, icon: Sprite): void {
    icon.anchorX = icon.anchorY = 0.5;
    // The anchor is the icon's middle, so this places its centre: on a 100 by 40 button with an x
    // offset of 5 it lies at 55, 20.
    icon.pos(button.width / 2 + (this.m_iconOffsetX ?? 0), button.height / 2 + (this.m_iconOffsetY ?? 0));
    icon.touch = 'off';
    button.addChild(icon);
  }
}

/** Puts buttons behind one another. The bar becomes as long as all of them and as broad as the first. */
export function layoutButtons(bar: View, buttons: readonly View[], horizontal: boolean, space: number): void {
  let cursor = 0;
  buttons.forEach((button, i) => {
    // The gap goes before each button but the first, so none trails. Three buttons 100 wide with a
    // space of 10 start at 0, 110 and 220, and the bar is 320 long.
    if (i > 0) cursor += space;
    button.pos(horizontal ? cursor : 0, horizontal ? 0 : cursor);
    cursor += horizontal ? button.width : button.height;
  });
  // Undefined for an empty list, which gives a bar of 0 by 0.
  const [first] = buttons;
  if (horizontal) bar.size(cursor, first?.height ?? 0);
  else bar.size(first?.width ?? 0, cursor);
}
