/*
 * Lays out one choice of an affair as a button with an arrow and rich text. The container on the
 * button has touch off, so that taps go to the button itself and not to its contents.
 */
import { box, button, html, image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class AffairInteractButtonUI extends layout(
  View,
  { width: 350, height: 80 },
  {
    m_btn: button(
      { width: 350, height: 80, ...stretched('btn_007') },
      {
        ui_container: box(
          { y: 10, width: 350, height: 60, touch: 'off' },
          { ui_arrow: image({ x: 10, y: 16, skin: 'ui/arrow_002.png' }), ui_html: html({ x: 38, width: 304 }) },
        ),
      },
    ),
  },
) {}
