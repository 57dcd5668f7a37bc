/*
 * Asks for a storage box's new name, on the shared `nameCard`.
 */
import { Dialog, layout } from 'engine';
import { NAME_CARD, nameCard } from 'ui/common/nameCard';

export class FurnChangeNameDialogUI extends layout(Dialog, NAME_CARD, nameCard('储物箱改名', '确 定', 6)) {}
