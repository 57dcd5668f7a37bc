import type { HtmlText, Sprite } from 'engine';

const MARGIN = 20;

/** Gives the content area of a dialog the height of its text, `minimum` at least, with the text in its middle. */
export function fitContent(
  { ui_middle, ui_inner, ui_content }: { ui_middle: Sprite; ui_inner: Sprite; ui_content: HtmlText },
  minimum: number,
): void {
  const { height } = ui_content;
  ui_inner.height = height;
  ui_middle.height = height < minimum ? minimum : height + 2 * MARGIN;
  ui_inner.y = ui_middle.height / 2;
}
