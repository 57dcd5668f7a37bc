/*
 * Lays out a building on the camp ground, with its picture, name plate and lock.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/**
 * Plate and name are both anchored at bottom centre, so one point can place both.
 */
export class LeagueBuildingViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ui_pic: image({}),
    ui_labelBg: image({ anchorX: 0.5, anchorY: 1, width: 108, height: 33, ...stretched('common_bg') }),
    ui_name: label({ anchorX: 0.5, anchorY: 1, fontSize: 20, color: '#FFFFFF', stroke: 2, align: 'center' }),
    ui_lock: image({ width: 30, height: 35, skin: 'ui/lock_102.png' }),
  },
) {}
