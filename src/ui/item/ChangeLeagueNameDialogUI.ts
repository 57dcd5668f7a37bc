/*
 * A dialog for renaming a league, with size and content from nameCard.
 */
import { Dialog, layout } from 'engine';
import { NAME_CARD, nameCard } from 'ui/common/nameCard';

export class ChangeLeagueNameDialogUI extends layout(Dialog, NAME_CARD, nameCard('修改联盟名称', '确 认')) {}
