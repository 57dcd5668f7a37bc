/*
 * Lays out one request to join: the applicant, a line of HTML, and buttons to ignore or agree.
 */
import { button, html, layout, View } from 'engine';
import { roleRow } from 'ui/common/roleRow';

/**
 * The HTML ends at 152 + 300 = 452, before the first button at 492.
 */
export class RequestItemViewUI extends layout(
  View,
  { width: 654, height: 125 },
  {
    ...roleRow(125, 11),
    ui_desHTML: html({ x: 152, y: 85, width: 300 }),
    m_ignoreBtn: button({ x: 492, y: 32, scaleX: 0.8, scaleY: 0.8, skin: 'ui/btn_no.png' }),
    m_agreeBtn: button({ x: 570, y: 32, scaleX: 0.8, scaleY: 0.8, skin: 'ui/btn_yes.png' }),
  },
) {}
