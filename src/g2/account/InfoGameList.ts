import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { type GameServerObj, InfoGameServer } from './InfoGameServer';

export interface GameListObj {
  gameList?: Partial<GameServerObj>[] | null;
  recommandGameID?: string | null;
}

/** The game servers, in the order of the account server. */
export class InfoGameList {
  private readonly m_gameDic = new Dictionary<string, InfoGameServer>();
  recommandGameID: string | null = null;

  /** Takes only servers that can be chosen. If there are none, the player can ask again. */
  initFromObj(obj: GameListObj | null | undefined): void {
    if (!obj) return Log.error('InfoGameList.initFromObj():null _obj');
    this.m_gameDic.clear();
    for (const gameObj of Array.isArray(obj.gameList) ? obj.gameList : []) {
      const game = new InfoGameServer();
      game.initFromObj(gameObj);
      if (game.id) this.m_gameDic.set(game.id, game);
    }
    this.recommandGameID = obj.recommandGameID ?? null;
  }

  /** The live list, for reading only. */
  getGameList(): readonly InfoGameServer[] {
    return this.m_gameDic.values;
  }
  getGameServerByID(id: string): InfoGameServer | null {
    return this.m_gameDic.get(id) ?? null;
  }
  getGameNameByID(id: string): string {
    const game = this.getGameServerByID(id);
    if (game) return game.name;
    Log.error(`InfoGameList.getGameNameByID():can't find game server info with id:${id}`);
    return '???';
  }
}
