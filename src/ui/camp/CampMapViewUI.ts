/*
 * Lays out the camp map with its editing controls. The map scrolls both ways inside m_campPanel,
 * while the status text and the buttons are siblings of that panel and so stay in place.
 */
import { button, hbox, image, label, layout, panel, View } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** Below the name of the map. */
const TOP = 66;

/**
 * ui_editBtns is an empty row that gets its buttons at run time, spaced by 10. ui_editMode starts
 * hidden and has to be shown for players who may edit.
 */
export class CampMapViewUI extends layout(
  View,
  { width: 750, height: 1054 },
  {
    ui_stageLayer: panel({ y: TOP, width: 747, height: 992, mouseThrough: true }),
    m_campPanel: panel({
      y: TOP,
      width: 749,
      height: 987,
      barV: { skin: 'ui/vscroll.png' },
      barH: { skin: 'ui/hscroll.png' },
    }),
    /** It ends above the tabs of the main scene. */
    ui_frame: image({ y: TOP, width: 750, height: 926, ...stretched('mask') }),
    ui_editStatus: label({ x: 20, y: 800, width: 710, fontSize: 20, color: '#ffffff', stroke: 3 }),
    ui_editBtns: hbox({ x: 20, y: 838, space: 10 }),
    ui_editMode: button({
      x: 20,
      y: 912,
      ...plate('main', 160, '编辑模式'),
      labelColors: textColor.label,
      visible: false,
    }),
  },
) {}
