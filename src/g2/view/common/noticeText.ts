import { type HtmlText, type Panel, type Sprite, stage } from 'engine';
import { Common } from 'g2/common/Common';
import { G2Theme } from 'g2/Theme';

const MARGIN = 20;
/** The greatest height of a dialog: the camera of a phone is above it. */
export const HIGHEST = stage.designHeight - 2 * 52;

interface Notice {
  ui_middle: Sprite;
  ui_inner: Sprite;
  ui_content: HtmlText;
}

/**
 * Shows the text of a notice and gives the content area its height, `minimum` at least. If the text leaves no room for
 * the `rest` of the dialog, the area is as high as it can be, and the text scrolls.
 */
export function showNoticeText(notice: Notice, text: string, minimum: number, rest: number): void {
  const { ui_middle, ui_inner, ui_content } = notice;
  G2Theme.initHtmlDivElement(ui_content);
  ui_content.innerHTML = text;
  const height = Math.min(ui_content.height, HIGHEST - rest - 2 * MARGIN);
  ui_inner.height = height;
  ui_middle.height = height < minimum ? minimum : height + 2 * MARGIN;
  ui_inner.y = ui_middle.height / 2;
}

/** Nobody reads a longer one. A large page, sent by mistake, would keep the client busy for seconds. */
const LONGEST_ANNOUNCEMENT = 30_000;

interface Announcement {
  m_annoPanel: Panel;
  m_annoDiv: HtmlText;
  ui_annoBg: Sprite;
  ui_annoGround: Sprite;
}

/** Shows the text of an announcement in the middle of the stage, in a frame of its height. */
export function showAnnouncement(view: Announcement, markup: string): void {
  const { m_annoPanel, m_annoDiv, ui_annoBg, ui_annoGround } = view;
  const dialog = m_annoPanel.parent;
  if (!dialog) return; // the screen has gone while the text was on its way
  Common.safeSetInnerHTML(m_annoDiv, beginning(markup));
  const height = Math.min(Math.max(m_annoDiv.height, 200) + 128, HIGHEST);
  m_annoPanel.height = height - 128;
  ui_annoBg.height = height;
  ui_annoGround.height = height - 100;
  dialog.height = height;
  dialog.y = (stage.designHeight - height) / 2;
}

/** The beginning of a long text. It never ends inside a tag. */
function beginning(markup: string): string {
  if (markup.length <= LONGEST_ANNOUNCEMENT) return markup;
  const start = markup.slice(0, LONGEST_ANNOUNCEMENT);
  const tag = start.lastIndexOf('<');
  return `${tag > start.lastIndexOf('>') ? start.slice(0, tag) : start}……`;
}
