import type { Pack } from './Pack';

export const UNMARSHAL_STATUS_OK = 0;
export const UNMARSHAL_STATUS_ERROR = 1;

export interface GUnmarshalResult {
  status: number;
  /** Null when the status is an error. */
  pack: Pack | null;
}

/** The form of frames on the line. */
export interface GIProtocol {
  marshal(pack: Pack | null): Uint8Array | null;
  unmarshal(bytes: ArrayBuffer | Uint8Array): GUnmarshalResult;
}
