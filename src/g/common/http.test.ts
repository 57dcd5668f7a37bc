import { HttpRequest, loop } from 'engine';
import { expect, it, vi } from 'vitest';
import { Common } from './Common';

const requests: HttpRequest[] = [];
const send = vi.spyOn(HttpRequest.prototype, 'send').mockImplementation(function (this: HttpRequest) {
  requests.push(this);
});
const abort = vi.spyOn(HttpRequest.prototype, 'abort').mockReturnValue();

it('answers once: with the reply or, when that is late, with "timeout", and gives the request up', () => {
  const [quick, slow] = [vi.fn(), vi.fn()];
  Common.httpPostJson('http://a/', { n: 1 }, 10, quick);
  Common.httpPostJson('http://a/', null, 10, slow);
  expect(send.mock.calls.map(([, body]) => body)).toEqual(['{"n":1}', '']);
  requests[0].event('complete', [[1, 2]]);
  loop.frame(loop.now + 10_000);
  expect(abort.mock.contexts).toEqual([requests[1]]);
  requests[1].event('complete', [{}]);
  expect(quick.mock.calls).toEqual([[true, '', [1, 2]]]);
  expect(slow.mock.calls).toEqual([[false, 'timeout', null]]);
});

it('a page that fails gives its reason in its place', () => {
  const complete = vi.fn();
  Common.getHTML('http://a/notice', complete);
  expect(send.mock.lastCall![0]).toMatch(/^http:\/\/a\/notice\?r=0\.\d+/);
  requests.at(-1)!.event('error', 'HTTP 404');
  expect(complete.mock.calls).toEqual([['HTTP 404']]);
});
