/*
 * Lays out one log entry as rich text over the full row width.
 */
import { html, layout, View } from 'engine';

export class CampNodeLogItemViewUI extends layout(
  View,
  { width: 622, height: 30 },
  { ui_logHtml: html({ width: 622 }) },
) {}
