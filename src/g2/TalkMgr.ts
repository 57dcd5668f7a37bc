import { createView, type Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Messages } from './define/messages.gen';
import type { InfoRoleProgram } from './info/InfoRoleProgram';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** One line of a talk file. A line without a name is told by nobody. */
export interface TalkFrame {
  Name?: string;
  /** Rich text. */
  Text: string;
  /** The person on show; 0 for none. */
  Outlook: number;
}
/** Gets the talk's user data, one of the events below, and its parameters. */
export type TalkHandler = (userData: any, type: string, params: any) => unknown;

/** Short scripted dialogues. */
export class G2TalkMgr extends Manager {
  /** After each frame, with {`playIndex`, `lastFrame`, `talk`}. */
  static readonly TAKE_EVENT_FRAME = 'event_frame';
  /** After the talk has closed, with the id of the chosen option. */
  static readonly TALK_EVENT_OPTION = 'event_option';

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_PLAY_TALK, this.netpushPlayTalk);
  }
  private netpushPlayTalk({ talkID }: Messages['NetPack_PlayTalk_PUSH']): void {
    this.playTalk(`talks/${talkID}.json`);
  }

  /** A talk with options only ends by one of them. */
  playTalk(
    jsonPath: string | null,
    options: Dictionary<number, string> | null = null,
    reward: InfoRoleProgram | null = null,
    userData: unknown = null,
    handler: TalkHandler | null = null,
  ): void {
    if (!jsonPath) return Log.error('null _talkJson');
    const player = createView('g2.view.talks.TalkPlayer');
    player.setJsonPath(jsonPath);
    player.setOptions(options);
    player.setReward(reward);
    player.setUserData(userData);
    player.setHandler(handler);
    G2ViewMgr.inst().closeAllDialog();
    G2ViewMgr.inst().showNode(player, G2ViewMgr.LAYER_TALK_PLAYER, { urls: [{ url: jsonPath, type: 'json' }] });
  }
}
