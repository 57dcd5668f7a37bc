import { box, button, custom, image, label, layout, View, view } from 'engine';
import { ParticleView } from 'g/ui/ParticleView';
import { blocker, frame, shade } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { announcement } from './parts';

const ADVICE = `抵制不良游戏，拒绝盗版游戏。 注意自我保护，谨防受骗上当。
适度游戏益脑，沉迷游戏伤身。 合理安排时间， 享受健康生活。
批准文号：——　　ISBN：——
APP备案号：——
著作权人：——　　出版单位：——`;

export class AccountViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'account/bg.png', width: 750, height: 1334 }),
    ui_sparks: custom(ParticleView)({ width: 750, height: 640, file: 'account/Part.part' }),
    ui_logo: image({ x: 140, y: 88, skin: 'ui/logo.png' }),
    m_version: label({ x: 24, y: 18, fontSize: 20, color: textColor.label, stroke: 2 }),
    ui_account: box(
      { x: 44, y: 636, width: 662, height: 516 },
      {
        ui_accountBg: frame(662, 462, 54),
        m_phStacks: box({ y: 54, width: 662, height: 462 }),
      },
    ),
    ui_ageRating: image(
      { x: 24, y: 1190, skin: 'ui/age_rating.png' },
      {
        ui_age: label({
          y: 12,
          width: 82,
          text: '16+',
          fontSize: 36,
          bold: true,
          color: textColor.onPaper,
          align: 'center',
        }),
        ui_ageText: label({ y: 74, width: 82, text: '适龄提示', fontSize: 16, color: '#e6dabb', align: 'center' }),
      },
    ),
    ui_adviceTitle: label({
      x: 120,
      y: 1164,
      width: 606,
      text: '《健康游戏忠告》',
      fontSize: 20,
      bold: true,
      color: textColor.label,
      align: 'center',
    }),
    ui_advice: label({
      x: 120,
      y: 1192,
      width: 606,
      text: ADVICE,
      fontSize: 20,
      color: textColor.quiet,
      align: 'center',
    }),
    ui_qrView: view(
      { width: 750, height: 1334, visible: false },
      {
        ui_qrViewMaskBtn: blocker(),
        ui_qrShade: shade(0.4),
        ui_qrLoginBtnsView: box(
          { width: 240, height: 104 },
          {
            ui_qrBtnsBg: image({
              ...stretched('p_004'),
              width: 240,
              height: 104,
              touch: 'on',
            }),
            ui_qrwxLoginBtn: button({ x: 20, y: 20, skin: 'ui/btn_qr_login_1.png' }),
          },
        ),
      },
    ),
    m_annView: view(
      { width: 750, height: 1334, visible: false },
      {
        ui_annBlocker: blocker(),
        ui_annPanel: box({ x: 36, y: 240, width: 678, height: 900 }, announcement(900, 24)),
      },
    ),
  },
) {}
