import { type HtmlText, type Sprite, stage } from 'engine';
import { G2Theme } from 'g2/Theme';

const MARGIN = 20;
/** Above and below the highest dialog: the camera of a phone is there. */
const FREE = 52;

interface Notice {
  ui_middle: Sprite;
  ui_inner: Sprite;
  ui_content: HtmlText;
}

/**
 * Shows the text of a notice and gives the content area its height, `minimum` at least. With a text that leaves no room
 * for the `rest` of the dialog the area is as high as it can be, and the text scrolls.
 */
export function showNoticeText(notice: Notice, text: string, minimum: number, rest: number): void {
  const { ui_middle, ui_inner, ui_content } = notice;
  G2Theme.initHtmlDivElement(ui_content);
  try {
    ui_content.innerHTML = text;
  } catch {
    ui_content.innerHTML = asItStands(text);
  }
  const room = stage.designHeight - 2 * FREE - rest;
  const height = Math.min(ui_content.height, room - 2 * MARGIN);
  ui_inner.height = height;
  ui_middle.height = height < minimum ? minimum : height + 2 * MARGIN;
  ui_inner.y = ui_middle.height / 2;
}

/** Messages of servers are no markup when they hold a lone "<". */
const asItStands = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
