/*
 * Lays out the screen of an affair: a dark mask over the whole screen and, above it, a band with
 * the scene. The band holds two layers with the same ground, one for an affair and one for when
 * there is none, plus a home button and a search progress view that lie above both. The two layers
 * and the progress view start hidden, so the controlling code has to choose what is shown.
 */
import { box, button, html, image, label, layout, progressBar, View, view } from 'engine';
import { actionButton, shade } from 'ui/common/parts';
import { grid, stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Shared by the content, both layers and their grounds, so that they cover each other exactly. The
 * y of 461 is given to the content alone, since the others sit inside it.
 */
const band = { width: 750, height: 728 };
/**
 * A function, so that each of the two layers gets a ground of its own.
 */
const ground = () => image({ ...band, skin: 'ui/affair_bg.png' });
/**
 * Leaves a margin of 25 at both sides of the text plate: 650 - 2 * 25 = 600.
 */
const text = { x: 25, y: 20, width: 600 };
/** The place of an affair's text, and of the progress bar that replaces it. The team's faces look in above. */
const told = { x: 50, y: 146, width: 650, height: 100 };

/**
 * The wait view takes the same rectangle as the affair's text but is a sibling of the layers, so
 * it can be shown whichever of them is visible. Its background takes just the width and height of
 * that rectangle, because repeating x and y inside the view would shift it twice. In the empty
 * layer y: 270 must follow the spread to win over 146.
 */
export class AffairViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_maskLayer: view({ width: 750, height: 1334, touch: 'on' }, { ui_shade: shade(0.9) }),
    m_content: view(
      { y: 461, ...band },
      {
        m_affairLayer: view(
          { ...band, visible: false },
          {
            ui_affairBg: ground(),
            m_outlookPH: box({ x: 195, y: 692, scaleX: 0.9, scaleY: 0.9 }),
            m_desBg: image({ ...told, ...stretched('common_bg'), alpha: 0.9 }, { m_desHTML: html(text) }),
            m_interactPH: view({ x: 386, y: 314, width: 350, height: 390 }),
          },
        ),
        m_emptyLayer: view(
          { ...band, visible: false },
          {
            ui_emptyBg: ground(),
            ui_emptyDesBg: image(
              { ...told, y: 270, ...stretched('common_bg'), alpha: 0.9 },
              { m_emptyDes: html({ ...text, y: 36 }) },
            ),
            m_exitBtn: actionButton('main', 275, 420, 200, '离开'),
          },
        ),
        m_backHomeBtn: button({ x: 654, y: 24, skin: 'ui/btn_home.png' }),
        m_waitView: view(
          { ...told, visible: false },
          {
            ui_waitBg: image({ width: told.width, height: told.height, ...stretched('common_bg'), alpha: 0.9 }),
            m_waitNameLabel: label({
              x: 20,
              y: 32,
              width: 250,
              height: 36,
              text: '正在搜索',
              fontSize: 24,
              bold: true,
              color: textColor.name,
              align: 'right',
              valign: 'middle',
            }),
            m_waitProgress: progressBar({
              x: 290,
              y: 40,
              width: 330,
              height: 20,
              ...stretched('progress_101_new'),
              barSkin: 'ui/progress_eng_bar2.png',
              barGrid: grid.progress_eng_bar2,
            }),
          },
        ),
      },
    ),
  },
) {}
