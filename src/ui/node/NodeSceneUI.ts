/*
 * Stacks three stage-sized layers for tabs, banners and mist, in that order.
 */
import { layout, View, view } from 'engine';

/**
 * With mouseThrough, a tap that hits nothing in an upper layer reaches the one below.
 */
const layer = () => view({ width: 750, height: 1334, mouseThrough: true });

export class NodeSceneUI extends layout(
  View,
  { width: 750, height: 1334 },
  { m_tabLayer: layer(), m_bannerLayer: layer(), ui_mistLayer: layer() },
) {}
