import { host } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { G2Config } from './Config';

/** Milliseconds. A callback of every frame may fail in every frame: two reports within this time are enough. */
const REPEAT_MS = 1000;
const MOST_REPEATS = 2;

/** Cause -> number of errors in a row. */
const repeats = new Map<string, { count: number; last: number }>();

/**
 * Reports an error that nobody caught, and tells the player, once for each cause, because an alert stops everything.
 * The game goes on as well as it can.
 */
export function reportError(message: string, url: string, line: number, column: number, error: unknown): void {
  // The cause without offsets and ids, which differ from time to time.
  const cause = `${message.replace(/\d+/g, '')} ${url}:${line}:${column}`;
  const known = repeats.get(cause);
  const now = host.now();
  const count = known && now - known.last < REPEAT_MS ? known.count + 1 : 1;
  repeats.set(cause, { count, last: now });
  if (count > MOST_REPEATS) return;

  const id = Common.uuid();
  const stack = (error instanceof Error && error.stack) || 'no stack data';
  ClientInfo.exception(id, `msg:${message}\nurl:${url}\nline:${line}\ncolumn:${column}\nstack:\n${stack}`);
  if (!known) tell(id);
}

function tell(id: string): void {
  const lines = [
    'X_X ',
    '很抱歉,我们检查到游戏客户端发生错误.',
    `错误编号:${id}`,
    '请重新启动客户端程序.',
    '如该问题反复出现,请截图反馈给开发者.',
  ];
  if (G2Config.OFFICIAL_QQ_GROUP) lines.push(`(官方QQ群:${G2Config.OFFICIAL_QQ_GROUP})`);
  host.alert(lines.join('\n'));
}
