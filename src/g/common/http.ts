import { type Callback, call, HttpRequest, timer, untilAnswer } from 'engine';
import { shell } from 'g/shell';

type Method = 'get' | 'post';
type ResponseType = 'json' | 'text';

/**
 * One request, one `handler(success, message, reply)`. After a failure the reply is null and the message is the reason.
 * A timeout of 0 seconds waits for ever.
 */
export function http(
  url: string,
  data: string,
  method: Method,
  responseType: ResponseType,
  headers: string[],
  timeout: number,
  handler: Callback,
): void {
  let answered = false;
  const answer = (success: boolean, message: string, reply: unknown) => {
    if (answered) return;
    answered = true;
    timer.clear(request, expire);
    call(handler, success, message, reply);
  };
  const expire = () => {
    request.abort();
    answer(false, 'timeout', null);
  };
  const request = new HttpRequest();
  request.on('complete', null, reply => answer(true, '', reply));
  request.on('error', null, message => answer(false, message, null));
  if (timeout > 0) timer.once(timeout * 1000, request, expire);
  request.send(url, data, method, responseType, headers);
}

export function httpPostJson(
  url: string,
  postData: object | null,
  timeout = shell.httpTimeoutSec(),
  handler: Callback = null,
): void {
  const body = postData ? JSON.stringify(postData) : '';
  http(url, body, 'post', 'json', ['content-type', 'application/json;charset=UTF-8'], timeout, handler);
}

export function httpGetText(url: string, timeout: number, handler: Callback): void {
  http(url, '', 'get', 'text', [], timeout, handler);
}

/** The present page, past all caches, or the reason why there is none. */
export function getHTML(url: string, complete: Callback): void {
  const answered = untilAnswer();
  httpGetText(`${url}?r=${Math.random()}`, shell.httpTimeoutSec(), (success: boolean, message: string, page: string) =>
    answered(() => call(complete, success ? page : message)),
  );
}
