import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { GameItemViewUI } from 'ui/account/GameItemViewUI';
import { textColor } from 'ui/textColor';
import type { InfoGameServer } from './InfoGameServer';

/** One game server in the list. */
export class GameItemView extends GameItemViewUI {
  setUserData(game: InfoGameServer | null): void {
    this.userData = game;
    this.refreshView();
  }
  getUserData(): InfoGameServer | null {
    return this.userData;
  }

  refreshView(): void {
    const game = this.getUserData();
    if (!game) return Log.error('GameItemView.refreshView():null userData');
    this.m_name.text = game.name;
    this.ui_status.skin = Const.getGameStatusIconPath(game.status);
    this.ui_newTag.visible = game.isNew;
    const isOpen = game.status !== Const.GAME_STATUS_WH;
    this.m_name.color = isOpen ? textColor.name : textColor.off;
    this.ui_bg.alpha = isOpen ? 1 : 0.55;
  }
  select(chosen: boolean): void {
    this.ui_chosen.visible = chosen;
  }
}
