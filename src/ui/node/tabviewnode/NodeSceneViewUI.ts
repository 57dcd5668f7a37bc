/*
 * Lays out the scene of a node in layers, later ones drawn over earlier ones: picture, weather,
 * dark mask, objects and frame within one band, then controls, affairs and a few single buttons.
 * The object, control and affair layers pass touches through where they hold nothing, so that the
 * parts beneath them stay usable.
 */
import { button, image, label, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';

/**
 * The strip from y 461 to 1189 that the scene fills. Picture, weather, mask, objects and frame all
 * take it and so stay aligned. Its height of 728 is also the way that rain and snow go in
 * weatherDrift.
 */
const band = { y: 461, width: 750, height: 728 };
/**
 * Shared by the layers over the whole screen. Without mouseThrough, m_affairLayer would catch the
 * touches meant for the controls below it.
 */
const screen = { width: 750, height: 1334, mouseThrough: true };

/**
 * Children of m_nodeObjLayer are placed from the band's corner: ui_specialAffairBtn at (27, 38)
 * stands at (27, 499) on the screen, almost where ui_guajiBtn lies at (31, 498). Both start
 * hidden, and they overlap if shown together.
 */
export class NodeSceneViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_bgImg: image(band),
    ui_weatherImg: image(band),
    m_bgMask: image({ ...band, ...stretched('bg_black'), alpha: 0.68, visible: false }),
    m_nodeObjLayer: view(
      { ...band, mouseThrough: true },
      { ui_specialAffairBtn: button({ x: 27, y: 38, skin: 'ui/btn_special_affair.png', visible: false }) },
    ),
    ui_frame: image({ ...band, ...stretched('mask') }),
    m_ctrlLayer: view(screen, {
      /** The battlefield lies below all buttons. */
      ui_tbattleView: view({ ...screen, visible: false }),
      ui_tbattleBannerPH: view({ x: -22, y: 648, width: 330, height: 44, mouseThrough: true }),
      m_viewMonsterTide: image(
        { x: -22, y: 648, width: 330, height: 44, skin: 'ui/p_111.png', touch: 'on', visible: false },
        {
          ui_statusImg: image({ x: 32, y: 2 }),
          m_labelMonsterTideShort: label({
            x: 76,
            y: 11,
            text: '1级尸潮即将爆发',
            fontSize: 20,
            bold: true,
            stroke: 2,
          }),
          m_labelMonsterTideTime: label({ x: 232, y: 11, text: '20:34', fontSize: 20, bold: true, stroke: 2 }),
        },
      ),
      m_nearRolesBtn: button({ x: 10, y: 1075, skin: 'ui/btn_nearby_roles.png' }),
      m_backHomeBtn: button({ x: 118, y: 1075, skin: 'ui/btn_home.png' }),
      m_campBtn: button({ x: 653, y: 1075, skin: 'ui/btn_camp.png' }),
      m_questBtn: button(
        { x: 565, y: 1075, skin: 'ui/btn_mission.png' },
        { m_questRedSpotPH: view({ x: 50, y: -12, width: 41, height: 41, touch: 'off' }) },
      ),
    }),
    m_affairLayer: view(screen),
    /** In the place of the special affair's button. Players may leave an affair to auto-play. */
    ui_guajiBtn: button({ x: 31, y: 498, skin: 'ui/btn_guaji.png', visible: false }),
    ui_LMSLEnterBtn: button({ y: 635, skin: 'ui/btn_lmsl.png', visible: false }),
    ui_teamPH: view({ x: 140, y: 490, width: 412, height: 105, mouseThrough: true }),
  },
) {}
