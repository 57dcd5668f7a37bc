import { box, button, image, label, layout, panel, View, view } from 'engine';
import { actionButton, blocker, closeButton, plate, shade } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { announcement, newTag, titledFrame } from './parts';

export class GameListViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'account/game_list_bg.png', width: 750, height: 1334 }),
    ui_logo: image({ x: 140, y: 88, skin: 'ui/logo.png' }),
    m_btnGameList: button(
      { x: 95, y: 930, width: 560, height: 76, ...stretched('btn_007') },
      {
        ui_defaultGameStatus: image({ x: 24, y: 26 }),
        m_defaultGameName: label({
          x: 62,
          width: 290,
          height: 76,
          text: '--',
          fontSize: 24,
          bold: true,
          color: textColor.name,
          stroke: 2,
          valign: 'middle',
          overflow: 'hidden',
        }),
        ui_selectedGameNewTag: newTag(360, 22),
        ui_gameListHint: label({
          x: 420,
          width: 116,
          height: 76,
          text: '选择服务器',
          color: textColor.label,
          align: 'right',
          valign: 'middle',
        }),
      },
    ),
    m_btnEnterGame: button({ x: 195, y: 1030, ...plate('main', 360, '开始游戏', 84), labelSize: 30 }),
    m_btnLogin: actionButton('other', 95, 1200, 170, '切换账号'),
    m_bindMobileBtn: actionButton('other', 290, 1200, 170, '绑定手机'),
    m_btnAnno: actionButton('other', 485, 1200, 170, '公告'),
    m_gameListView: view(
      { width: 750, height: 1334, visible: false },
      {
        ui_gameListShade: shade(),
        ui_gameListBlocker: blocker(),
        ui_gameListFrame: box(
          { x: 36, y: 240, width: 678, height: 800 },
          {
            ...titledFrame(800, '选择服务器'),
            ui_gameListPanel: panel(
              { x: 9, y: 91, width: 660, height: 672, barV: { skin: 'ui/vscroll.png' } },
              { m_gameItemsView: view({ width: 660, height: 672 }) },
            ),
            ui_noGame: label({
              y: 400,
              width: 678,
              text: '暂时没有开放的服务器，请稍后再来',
              fontSize: 24,
              color: textColor.quiet,
              align: 'center',
              visible: false,
            }),
            m_btnCloseGameList: closeButton(608),
          },
        ),
      },
    ),
    m_annoView: view(
      { width: 750, height: 1334, visible: false },
      {
        ui_annoShade: shade(),
        ui_annoBlocker: blocker(),
        ui_annoFrame: box(
          { x: 36, y: 240, width: 678, height: 800 },
          { ...announcement(800, 20), m_btnCloseAnno: closeButton(608) },
        ),
      },
    ),
  },
) {}
