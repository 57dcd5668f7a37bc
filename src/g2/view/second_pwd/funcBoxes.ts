import type { CheckBox } from 'engine';
import { Const } from 'g2/define/Const';
import type { SecondPwdSensitiveDialogUI } from 'ui/second_pwd/SecondPwdSensitiveDialogUI';

type Boxes = Pick<
  SecondPwdSensitiveDialogUI,
  'ui_funcBmart' | 'ui_funcPetRelease' | 'ui_funcFurnDestory' | 'ui_funcCampNodeDesTory' | 'ui_funcItemUnlock'
>;

/** Boxes in the order in which the server gets their actions. */
export const funcBoxes = (dialog: Boxes): [box: CheckBox, func: number][] => [
  [dialog.ui_funcBmart, Const.SECOND_PWD_FUNC_BMART],
  [dialog.ui_funcPetRelease, Const.SECOND_PWD_FUNC_PET_RELEASE],
  [dialog.ui_funcFurnDestory, Const.SECOND_PWD_FUNC_FURN_DESTROY],
  [dialog.ui_funcCampNodeDesTory, Const.SECOND_PWD_FUNC_CAMPNODE_DESTROY],
  [dialog.ui_funcItemUnlock, Const.SECOND_PWD_FUNC_ITEM_UNLOCK],
];
export const chosenFuncs = (dialog: Boxes): number[] =>
  funcBoxes(dialog).flatMap(([box, func]) => (box.selected ? func : []));
