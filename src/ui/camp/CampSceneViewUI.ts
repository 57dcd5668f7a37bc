/*
 * Lays out the screen inside a camp room. Background, mask, furniture layer and frame all lie on
 * the same band, and buttons, map and team are placed in coordinates of the whole screen.
 */
import { button, image, label, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';

/**
 * The band ends at 461 + 728 = 1189. UNDER_BUTTONS subtracts its y because furniture is placed
 * relative to the band: 1098 - 461 = 637.
 */
const band = { y: 461, width: 750, height: 728 };
/** The strip of the room below the row of buttons. Furniture there could be neither seen nor lifted. */
export const UNDER_BUTTONS = { x: 484, y: 1098 - band.y };
/**
 * Covers the full stage to hold two buttons, so mouseThrough is needed to keep it from catching
 * touches meant for the room.
 */
const screen = { width: 750, height: 1334, mouseThrough: true };

/**
 * Create, exit and setting buttons are outside m_ctrlLayer, so hiding that layer leaves them
 * visible.
 */
export class CampSceneViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    /** The furniture stands on it. */
    m_bgImg: image({ ...band, x: 375, anchorX: 0.5 }),
    m_bgMask: image({ ...band, ...stretched('bg_black'), alpha: 0.68, visible: false }),
    m_nodeObjLayer: view({ ...band, mouseThrough: true }),
    ui_frame: image({ ...band, ...stretched('mask') }),
    ui_namePlate: image({ x: 16, y: 503, skin: 'ui/camp_node_name.png' }),
    ui_nameLabel: label({ x: 26, y: 512, width: 134, fontSize: 18, color: '#ffffff' }),
    m_ctrlLayer: view(screen, {
      m_backHomeBtn: button({ x: 118, y: 1098, skin: 'ui/btn_home.png' }),
      m_nearbyRolesBtn: button({ x: 10, y: 1098, skin: 'ui/btn_nearby_roles.png', visible: false }),
    }),
    m_mapPH: view({ y: 197, width: 750, height: 1012, mouseThrough: true }),
    ui_teamPH: view({ x: 140, y: 490, width: 412, height: 105, mouseThrough: true }),
    m_createFurnBtn: button({ x: 574, y: 1098, skin: 'ui/btn_create.png' }),
    m_exitBtn: button({ x: UNDER_BUTTONS.x, y: 1098, skin: 'ui/btn_exit.png' }),
    m_settingBtn: button({ x: 662, y: 1098, skin: 'ui/btn_setting.png' }),
  },
) {}
