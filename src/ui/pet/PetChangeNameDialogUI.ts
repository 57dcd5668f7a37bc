/*
 * Lays out the dialog for renaming a pet, wholly from nameCard.
 */
import { Dialog, layout } from 'engine';
import { NAME_CARD, nameCard } from 'ui/common/nameCard';

export class PetChangeNameDialogUI extends layout(Dialog, NAME_CARD, nameCard('修改名字', '确 定')) {}
