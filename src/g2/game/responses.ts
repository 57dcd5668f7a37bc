import { Dictionary } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Command } from 'g2/define/commands';
import { G2NetMgr, type Result } from 'g2/NetMgr';

/** Handles a server message in place of its manager if it returns true. */
export type ResponseHandler = (message: any) => boolean;

/** Response type -> reason and command -> handler. */
let handlers: Dictionary<string, ResponseHandler>[] = [];

/** The first step with every reply and push. Returns true when the message has been handled, and the caller stops. */
export function commonResponse(netcmd: Command, msg: (Result & { reason?: number | null }) | null): boolean {
  if (G2NetMgr.detectError(msg)) return true;
  const reason = G2NetMgr.getReason(msg);
  const type = G2DataMgr.inst().lookupResponse(reason, netcmd)?.ResponseType ?? Const.RESPONSE_TYPE_NONE;
  return type !== Const.RESPONSE_TYPE_NONE && !!lookupResponseHandler(type, reason, netcmd)?.(msg);
}

export function regResponseHandler(type: number, reason: number, netcmd: Command, method: ResponseHandler): void {
  if (type < 0 || type > Const.RESPONSE_TYPE_MAX) return;
  handlers[type] ??= new Dictionary();
  handlers[type].set(G2DataMgr.makeResponseKey(reason, netcmd), method);
}

export function lookupResponseHandler(type: number, reason: number, netcmd: Command): ResponseHandler | null {
  return handlers[type]?.get(G2DataMgr.makeResponseKey(reason, netcmd)) ?? null;
}

export function forgetResponseHandlers(): void {
  handlers = [];
}
