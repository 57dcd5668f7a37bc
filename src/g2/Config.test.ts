import { call, loader } from 'engine';
import { Log } from 'g/common/Log';
import { expect, it, vi } from 'vitest';
import { G2Config, loadSettings } from './Config';

it('takes the settings that an installation gives; starts without them, but says so', () => {
  const complete = vi.fn();
  const log = vi.spyOn(Log, 'error').mockReturnValue();
  vi.spyOn(loader, 'load').mockImplementation((_, done) => call(done, true));
  const file = vi.spyOn(loader, 'get').mockReturnValue(null);
  loadSettings(complete);
  file.mockReturnValue({ CONFIG_ACCOUNT_URL: 'http://a/', CONFIG_RPC_TIME_OUT: 'soon', UNHEARD_OF: 1 });
  loadSettings(complete);
  expect(complete).toHaveBeenCalledTimes(2);
  expect(log).toHaveBeenCalledOnce();
  expect([G2Config.CONFIG_ACCOUNT_URL, G2Config.CONFIG_RPC_TIME_OUT]).toEqual(['http://a/', 5000]);
  expect('UNHEARD_OF' in G2Config).toBe(false);
});
