// The same dialog of 100 rows twice: through the engine, and by hand with DOM calls. Runs in the browser.
import {
  Dialog,
  DialogManager,
  html,
  image,
  Label,
  label,
  layout,
  Panel,
  stage,
  textures,
  View,
} from '../../src/engine';
import { fontCss } from '../../src/engine/measure';
import { painted } from './painted';

export * from '../../src/engine';

/**
 * Both ways take count and sizes from here, so they stay comparable: 100 rows of 120 make a list
 * 12000 high in a panel of 1100, which shows about nine of them.
 */
const COUNT = 100;
const WIDTH = 688;
const HEIGHT = 120;
const NAMES = ['木材', '绷带', '生锈的扳手', '罐头', '净水片', '火药', '布料'];
const ICONS = ['#aa3333', '#33aa33', '#3333aa', '#aaaa33', '#33aaaa'];
const name = (i: number) => NAMES[i % NAMES.length];
/**
 * The markup for the engine's rows. `openByHand` builds the same sentence from spans, so a change
 * of the text belongs in both.
 */
const left = (i: number) =>
  `获得<font color="#ffcc00">${name(i)} x${i}</font>，来自<font color="#66ccff">第${i}号营地</font>的补给，耐久 ${i}/100，请尽快返回。`;

/**
 * Data URLs by picture path, filled by `paint` and read by `openByHand`: `prepare` must have run
 * before either way is opened.
 */
const urls: Record<string, string> = {};
const manager = stage.addChild(new DialogManager());

/**
 * Registers the picture for the way by hand and returns the atlas entry for the engine. The stroke
 * is centred on the edge of the canvas, so 3 of its 6 pixels are seen.
 */
function paint(path: string, color: string, size: number) {
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const context = canvas.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, size, size);
  context.strokeStyle = '#ffffff';
  context.lineWidth = 6;
  context.strokeRect(0, 0, size, size);
  urls[path] = canvas.toDataURL();
  // A band is the bare base64 text, without the `data:` prefix before the comma.
  return { path, width: size, height: size, bands: [urls[path].split(',')[1]] };
}

/** Loads pictures and fonts before, so that both ways find them. */
export async function prepare(): Promise<void> {
  textures.addAtlas({
    pictures: [paint('frame', '#333344', 48), ...ICONS.map((color, i) => paint(`icon${i}`, color, 80))],
  });
  const warm = document.body.appendChild(document.createElement('div'));
  // Nearly transparent rather than hidden, because the browser may skip painting and font loading
  // for what is hidden. The element stays in the page afterwards.
  warm.style.cssText = `position:absolute;opacity:0.01;font:${fontCss({ size: 20 })}`;
  warm.textContent = '获得abc';
  for (const url of Object.values(urls)) {
    const picture = warm.appendChild(new Image());
    picture.src = url;
    await picture.decode();
  }
  new Label('获得abc').textWidth.toFixed(); // the engine measures in a canvas, which has fonts of its own
  await painted();
  await painted();
}

/**
 * The two frames before the clock starts let earlier work finish, such as the removal of the
 * former dialog. The time then covers building, layout and paint, and includes the wait for the
 * next frame.
 */
async function timed(open: () => unknown): Promise<number> {
  await painted();
  await painted();
  const start = performance.now();
  open();
  await painted();
  return performance.now() - start;
}

class Row extends layout(
  View,
  { width: WIDTH, height: HEIGHT },
  {
    m_frame: image({ skin: 'frame', sizeGrid: '12,12,12,12', width: WIDTH, height: HEIGHT }),
    m_icon: image({ x: 16, y: 20 }),
    m_gift: image({ x: 592, y: 20 }),
    m_title: label({ x: 110, y: 12, fontSize: 24, color: '#ffffff', stroke: 2 }),
    m_count: label({ x: 400, y: 12, fontSize: 20, color: '#ffcc00', stroke: 2 }),
    m_time: label({ x: 500, y: 12, fontSize: 20, color: '#aaaaaa', stroke: 2 }),
    m_text: html({ x: 110, y: 48, width: 460 }),
  },
) {
  /**
   * Pictures and texts follow from the index alone, so row i is the same in both ways: row 4 gets
   * icon4 on the left and, as (4 + 2) % 5 = 1, icon1 on the right.
   */
  constructor(i: number) {
    super();
    this.m_icon.skin = `icon${i % 5}`;
    this.m_gift.skin = `icon${(i + 2) % 5}`;
    this.m_title.text = `${name(i)}营地 ${i}`;
    this.m_count.text = `x${i * 7}`;
    this.m_time.text = `${i}分钟前`;
    this.m_text.innerHTML = left(i);
  }
}

function openDialog(): Dialog {
  const dialog = new Dialog().size(720, 1200);
  const panel = dialog.addChild(new Panel().pos(16, 60).size(WIDTH, 1100));
  panel.barV.skin = '';
  const list = panel.addChild(new View().size(WIDTH, COUNT * HEIGHT));
  // Rows are placed by hand, not by a layout: row 3 lies at 360.
  for (let i = 0; i < COUNT; i++) list.addChild(new Row(i)).y = i * HEIGHT;
  manager.open(dialog);
  return dialog;
}

/**
 * The former dialog is closed before `timed` is called, so closing isn't part of the result.
 */
export function openOurs(): Promise<number> {
  manager.closeAll();
  return timed(openDialog);
}

/**
 * Waits for a paint before destroying, so that each dialog has really been shown, and for another
 * afterwards, so that its removal has been drawn before the next one opens.
 */
export async function openAndDestroy(times: number): Promise<void> {
  for (let i = 0; i < times; i++) {
    const dialog = openDialog();
    await painted();
    dialog.destroy();
    await painted();
  }
}

const page = document.createElement('style');
// Repeats the positions of `Row` and `openDialog`, and must change with them. The dialog is
// centred in the page: (750 - 720) / 2 = 15 and (1334 - 1200) / 2 = 67. Outlines are eight shadows
// around the text at a distance of 1, the second at 0.71, 0.71.
page.textContent = `
.page, .page div { position: absolute; white-space: pre }
.page { left: 0; top: 0; width: 750px; height: 1334px; background: rgba(0,0,0,.6) }
.dialog { left: 15px; top: 67px; width: 720px; height: 1200px }
.panel { left: 16px; top: 60px; width: ${WIDTH}px; height: 1100px; overflow: hidden }
.list { width: ${WIDTH}px; height: ${COUNT * HEIGHT}px }
.row, .frame { left: 0; width: ${WIDTH}px; height: ${HEIGHT}px }
.frame { border: 0 solid transparent }
.icon { top: 20px; width: 80px; height: 80px; background-size: 100% 100% }
.text { left: 110px; top: 48px; width: 460px; font: ${fontCss({ size: 20 })}; line-height: 25px; color: #fff; white-space: normal !important }
.title { left: 110px; top: 12px; font: ${fontCss({ size: 24 })}; color: #fff }
.count { left: 400px; top: 12px; font: ${fontCss({ size: 20 })}; color: #fc0 }
.time { left: 500px; top: 12px; font: ${fontCss({ size: 20 })}; color: #aaa }
.title, .count, .time { text-shadow: ${[0, 1, 2, 3, 4, 5, 6, 7].map(i => `${Math.cos((i * Math.PI) / 4).toFixed(2)}px ${Math.sin((i * Math.PI) / 4).toFixed(2)}px 0 #000`)} }
`;
document.head.append(page);
let opened: HTMLElement | undefined;

/**
 * Returns the new element, so that calls can be nested from the outside in.
 */
function div(parent: HTMLElement, kind: string, text = ''): HTMLElement {
  const element = document.createElement('div');
  element.className = kind;
  if (text) element.textContent = text;
  return parent.appendChild(element);
}

function span(parent: HTMLElement, color: string, text: string): void {
  const element = document.createElement('span');
  element.style.color = color;
  element.textContent = text;
  parent.append(element);
}

/**
 * Like `openOurs`, it removes the former page outside the measured time.
 */
export function openByHand(): Promise<number> {
  opened?.remove();
  return timed(() => {
    // The whole tree is built detached and joins the document in one step at the end, so no layout
    // is needed in between.
    opened = document.createElement('div');
    opened.className = 'page';
    const list = div(div(div(opened, 'dialog'), 'panel'), 'list');
    for (let i = 0; i < COUNT; i++) {
      const row = div(list, 'row');
      row.style.top = `${i * HEIGHT}px`;
      // The slices of 12 match the `sizeGrid` of the engine's frame.
      div(row, 'frame').style.borderImage = `url("${urls.frame}") 12 fill / 12px`;
      // Left edge and icon number of both pictures, by the same rule as in `Row`.
      for (const [x, icon] of [
        [16, i % 5],
        [592, (i + 2) % 5],
      ]) {
        div(row, 'icon').style.cssText = `left:${x}px;background-image:url("${urls[`icon${icon}`]}")`;
      }
      div(row, 'title', `${name(i)}营地 ${i}`);
      div(row, 'count', `x${i * 7}`);
      div(row, 'time', `${i}分钟前`);
      const text = div(row, 'text', '获得');
      span(text, '#ffcc00', `${name(i)} x${i}`);
      text.append('，来自');
      span(text, '#66ccff', `第${i}号营地`);
      text.append(`的补给，耐久 ${i}/100，请尽快返回。`);
    }
    document.body.append(opened);
  });
}
