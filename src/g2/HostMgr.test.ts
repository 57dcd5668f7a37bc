import { Common } from 'g/common/Common';
import { expect, it } from 'vitest';
import { G2Config } from './Config';
import { G2HostMgr, HostData } from './HostMgr';

it('tries the hosts in order and stays with the one that answers', () => {
  Object.assign(G2Config, { CONFIG_ACCOUNT_URL: 'a0/', CONFIG_CLIENT_INFO_URL: 'c0/', CONFIG_SMRZ_HOST: 's0/' });
  G2Config.FALLBACK_HOSTS = 'a2/|c2/|s2/|cut off';
  Common.initUrlEncodeDecodeTable();
  HostData.DATA = Common.convertWithTable('a1/|c1/|s1/|cut off', Common.urlEncodeTable!);
  const hosts = G2HostMgr.inst();
  expect([hosts.host('account'), hosts.host('client'), hosts.host('smrz')]).toEqual(['a0/', 'c0/', 's0/']);
  expect([hosts.next(), hosts.host('account')]).toEqual([true, 'a1/']);
  expect([hosts.next(), hosts.host('account')]).toEqual([true, 'a2/']);
  hosts.nail();
  // A later failure, then a later answer: the choice is made.
  expect(hosts.next()).toBe(false);
  hosts.nail();
  expect(hosts.host('client')).toBe('c2/');
  hosts.init();
  for (let i = 0; i < 3; i++) hosts.next();
  expect(hosts.host('account')).toBeNull();
});
