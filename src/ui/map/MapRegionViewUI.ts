import { layout, View, view } from 'engine';

export class MapRegionViewUI extends layout(
  View,
  { width: 750, height: 992 },
  { m_mapLayer: view({ width: 750, height: 992, mouseThrough: true }) },
) {}
