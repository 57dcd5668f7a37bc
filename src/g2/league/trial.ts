// A part of `G2LeagueMgr`: the weekly trial, in which leagues compete. Its screens keep the answers.
import { type Callback, call } from 'engine';
import { InfoLeagueSLMember } from 'g2/info/InfoLeagueSLMember';
import { InfoLeagueSLMyData } from 'g2/info/InfoLeagueSLMyData';
import { InfoLeagueSLRecord } from 'g2/info/InfoLeagueSLRecord';
import { ask } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';

/** The server begins the fight by a push, like any other. */
export function rpcSLStart(complete: Callback = null): void {
  // `complete` runs once the server has accepted the start, not when the fight is over;
  // EVENT_ID_BATTLE_END tells of the end.
  ask(G2NetMgr.NET_RPC_LEAGUE_SL_START, null, () => call(complete));
}
export function rpcSLMyData(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_LEAGUE_SL_MYDATA, null, ({ data }) => {
    const mine = new InfoLeagueSLMyData();
    // Without data `complete` still gets an object, with the values it was created with, so
    // callers need no null check.
    if (data) mine.initFromOBJ(data);
    call(complete, mine);
  });
}
export function rpcSLRecords(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_LEAGUE_SL_RECORDS, null, ({ records }) => {
    // A missing list becomes an empty one. The server's order is kept, and readers rely on it: the
    // record of rank 1 is at index 0.
    const list = (records ?? []).map(message => {
      const record = new InfoLeagueSLRecord();
      record.initFromOBJ(message);
      return record;
    });
    call(complete, list);
  });
}
export function rpcSLMembers(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_LEAGUE_SL_MEMBERS, null, ({ members }) => {
    const list = (members ?? []).map(message => {
      const member = new InfoLeagueSLMember();
      member.initFromOBJ(message);
      return member;
    });
    call(complete, list);
  });
}
export function rpcSLFetchReward(complete: Callback = null): void {
  // Nothing of the answer is passed on; a caller that wants the new reward status asks
  // `rpcSLMyData` again.
  ask(G2NetMgr.NET_RPC_LEAGUE_SL_FETCH_REWARD, null, () => call(complete));
}
