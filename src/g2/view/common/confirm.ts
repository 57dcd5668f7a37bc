import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

const [TITLE, YES, NO] = ['@C_CONFIRM_SURE2', '@C_YES', '@C_NO'];

/** Asks the player. The step follows a yes. */
export function confirm(question: string, step: () => void, title = TITLE, yes = YES, no = NO): void {
  const answered = (isSure: boolean) => isSure && step();
  G2ViewMgr.inst().showConfirmDialog(TEXT(title), TEXT(question), TEXT(yes), TEXT(no), null, answered);
}
