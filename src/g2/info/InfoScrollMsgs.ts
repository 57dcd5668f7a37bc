/*
 * A first-in, first-out queue: push appends, peek shows the front and leaves it there, and pop
 * takes it off. Both give null when the queue is empty.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { InfoScrollMsg } from './InfoScrollMsg';

/** Announcements in the order in which they are to come. */
export class InfoScrollMsgs {
  private readonly m_msgs: InfoScrollMsg[] = [];

  push(msg: Maybe<InfoScrollMsg>): void {
    if (!msg) return Log.error('InfoScrollMsgs.push():null _msg');
    this.m_msgs.push(msg);
  }
  length(): number {
    return this.m_msgs.length;
  }
  peek(): InfoScrollMsg | null {
    return this.m_msgs[0] ?? null;
  }
  pop(): InfoScrollMsg | null {
    return this.m_msgs.shift() ?? null;
  }
}
