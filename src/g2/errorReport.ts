import { host } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Common } from 'g/common/Common';
import { G2Config } from './Config';

/** A callback of every frame may fail in every frame: twice within this time is enough to know. */
const REPEAT_MS = 1000;
const MOST_REPEATS = 2;

/** How often each error came in a row, by its report. */
const repeats = new Map<string, { count: number; last: number }>();

/** Reports an error that nobody caught, and tells the player. The game goes on as well as it can. */
export function reportError(message: string, url: string, line: number, column: number, error: unknown): void {
  const stack = (error instanceof Error && error.stack) || 'no stack data';
  const data = `msg:${message}\nurl:${url}\nline:${line}\ncolumn:${column}\nstack:\n${stack}`;
  const { count, last } = repeats.get(data) ?? { count: 0, last: 0 };
  const repeat = host.now() - last < REPEAT_MS ? count + 1 : 1;
  if (repeat <= MOST_REPEATS) tell(data);
  // The alert holds everything up.
  repeats.set(data, { count: repeat, last: host.now() });
}

function tell(data: string): void {
  const id = Common.uuid();
  ClientInfo.exception(id, data);
  host.alert(
    [
      'X_X ',
      '很抱歉,我们检查到游戏客户端发生错误.',
      `错误编号:${id}`,
      '请重新启动客户端程序.',
      '如该问题反复出现,请截图反馈给开发者.',
      `(官方QQ群:${G2Config.OFFICIAL_QQ_GROUP})`,
    ].join('\n'),
  );
}
