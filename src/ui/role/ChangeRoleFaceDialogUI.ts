import { checkBox, Dialog, label, layout, panel } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';

export class ChangeRoleFaceDialogUI extends layout(
  Dialog,
  { width: 660, height: 1030 },
  {
    ...dialogFrame(660, 1030, '角色整容', { ui_confirmBtn: '确定整容' }),
    ui_ground: inset(14, 77, 632, 770),
    m_genderCheck: checkBox({ x: 7, y: 100, skin: 'ui/check_gender.png' }),
    /** The selector is a little smaller than the one for new roles, so that it fits beside the figure. */
    ui_nielianPanel: panel({
      x: 250,
      y: 110,
      width: 420,
      height: 774,
      scaleX: 0.94,
      scaleY: 0.94,
      barV: { skin: 'ui/vscroll.png' },
    }),
    ui_hint: label({
      x: 34,
      y: 862,
      width: 592,
      text: '提示：整容后，角色形象与性别都会根据整容时的选择进行变更，请谨慎操作',
      fontSize: 20,
      color: '#62c92f',
      wordWrap: true,
      leading: 6,
      align: 'center',
    }),
  },
) {}
