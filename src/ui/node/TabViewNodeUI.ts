/*
 * Lays out the tab of the current place in three layers: the place itself, controls, and the map
 * on top.
 */
import { button, layout, View, view } from 'engine';
import { thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/**
 * m_mapPH lies over ui_fcmBtn, so it needs mouseThrough for taps to reach the button, which starts
 * hidden.
 */
export class TabViewNodeUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_nodeLayer: view({ width: 750, height: 1334, mouseThrough: true }),
    m_ctrlLayer: view(
      { width: 750, height: 33, mouseThrough: true },
      {
        ui_fcmBtn: button(
          {
            x: 7,
            y: 472,
            width: 140,
            height: 33,
            ...stretched('btn_003'),
            label: '防沉迷保护',
            labelSize: 20,
            labelColors: '#ffffff',
            visible: false,
          },
          { ui_fcmArea: thumbArea(32, -27) },
        ),
      },
    ),
    m_mapPH: view({ y: 197, width: 750, height: 992, mouseThrough: true }),
  },
) {}
