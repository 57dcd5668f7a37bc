import { registerView } from 'engine';
import { Const } from 'g2/define/Const';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { FurnFuncDecomposeAllDialogUI } from 'ui/furn/FurnFuncDecomposeAllDialogUI';
import { closeWithFurn } from './closeWithFurn';

/** Takes apart all gear of some qualities. */
export class FurnFuncDecomposeAllDialog extends FurnFuncDecomposeAllDialogUI {
  constructor(private readonly m_furn: InfoCampFurn) {
    super();
    for (const button of [this.ui_closeBtn, this.ui_cancelBtn]) button.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.OnComfirmBtnClick);
    closeWithFurn(this, () => this.m_furn.getID());
  }

  OnComfirmBtnClick(): void {
    const choices = [
      { box: this.ui_whiteEquipsChk, quality: Const.QUALITY_1, name: '@C_FURNFUNCDECOMPOSE_ONBTN' },
      { box: this.ui_greenEquipsChk, quality: Const.QUALITY_2, name: '@C_FURNFUNCDECOMPOSE_ONBTN2' },
      { box: this.ui_blueEquipsChk, quality: Const.QUALITY_3, name: '@C_FURNFUNCDECOMPOSE_ONBTN3' },
    ].filter(({ box }) => box.selected);
    if (!choices.length) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCDECOMPOSE_ONBTN4'));
    const qualities = choices.map(({ quality }) => quality);
    const names = choices.map(({ name }) => TEXT(name)).join('');
    const done = () => {
      G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCDECOMPOSE_ONBTN6'));
      this.close();
    };
    const decompose = () => G2ItemMgr.inst().decomposeAll(qualities, this.m_furn.getID(), done);
    const [question, sure] = [TEXT_F('@C_FURNFUNCDECOMPOSE_ONBTN5', names), '@C_CONFIRM_SURE2'];
    confirm(question, decompose, sure, sure, '@C_CONFIRM_CANCAL');
  }
}
registerView('g2.view.furn.FurnFuncDecomposeAllDialog', FurnFuncDecomposeAllDialog);
