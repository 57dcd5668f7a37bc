import { EventDispatcher } from './events';
import { guard } from './guard';

interface HttpEvents {
  /** The decoded body: a parsed value for "json", else a text. */
  complete: [data: unknown];
  error: [message: string];
}

/** One exchange. It ends with one `complete` or one `error`, or silently with `abort`. */
export class HttpRequest extends EventDispatcher<HttpEvents> {
  private readonly _request = new XMLHttpRequest();

  /** `headers` is a flat list: name, value, name, value ... */
  send(
    url: string,
    data: string | null,
    method: 'get' | 'post',
    responseType: 'json' | 'text',
    headers: string[] = [],
  ): void {
    const request = this._request;
    const fail = (message: string) => guard(() => this.event('error', message));
    request.onload = () => {
      if (request.status < 200 || request.status > 299) return fail(`HTTP ${request.status}`);
      let body: unknown = request.responseText;
      try {
        if (responseType === 'json') body = JSON.parse(request.responseText);
      } catch {
        return fail('The answer is not JSON.');
      }
      guard(() => this.event('complete', [body]));
    };
    request.onerror = request.onabort = () => fail('network error');
    try {
      request.open(method.toUpperCase(), url);
      for (let i = 0; i + 1 < headers.length; i += 2) request.setRequestHeader(headers[i], headers[i + 1]);
      request.send(data);
    } catch (error) {
      fail(String(error));
    }
  }

  /**
   * Ends a request whose answer nobody needs any more, and frees one of the few connections that a browser has for a
   * host.
   */
  abort(): void {
    this._request.onabort = null;
    this._request.abort();
  }
}
