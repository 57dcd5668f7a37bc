/*
 * Lays out one perk row: reward, name, place, description and a button to collect it.
 */
import { box, button, html, label, layout, View } from 'engine';
import { band, rowButton, rowRefusal } from './shopRow';

/**
 * Sets no x: ui_nodeName follows ui_name, whose width depends on its text, so its x must be set
 * once the name is known.
 */
const name = { y: 12, fontSize: 24, bold: true } as const;

export class LeaguePerkItemViewUI extends layout(
  View,
  { width: 656, height: 120 },
  {
    ui_band: band(),
    ui_rewardPH: box({ x: 10, y: 10, width: 100, height: 100 }),
    ui_name: label({ x: 126, ...name, color: '#ffffff' }),
    ui_nodeName: label({ ...name, color: '#e1a507' }),
    ui_desHTML: html({ x: 126, y: 52, width: 343, height: 50 }),
    ui_fetchBtn: button({ ...rowButton, label: '领取' }),
    ui_fetched: rowRefusal('今日已领'),
  },
) {}
