import { Byte } from 'engine';
import { type GIProtocol, type GUnmarshalResult, UNMARSHAL_STATUS_ERROR, UNMARSHAL_STATUS_OK } from 'g/net/GIProtocol';
import { Pack } from 'g/net/Pack';

/**
 * The frame of the game server: size of the body, command and sequence number, each 32 bits, then the body.
 * A WebSocket message is exactly one frame.
 */
export class Protocol implements GIProtocol {
  static readonly ENDIAN = 'littleEndian';

  marshal(pack: Pack | null): Uint8Array | null {
    if (!pack) return null;
    const out = new Byte(Pack.HEADER_SIZE + pack.getBodySize());
    out.writeUint32(pack.getBodySize());
    out.writeUint32(pack.getCmd());
    out.writeUint32(pack.getSeqNum());
    out.writeBytes(pack.getBody());
    return out.bytes;
  }

  /** The body is all that follows the header, whatever size the header tells. */
  unmarshal(bytes: ArrayBuffer | Uint8Array): GUnmarshalResult {
    if (bytes.byteLength < Pack.HEADER_SIZE) return { status: UNMARSHAL_STATUS_ERROR, pack: null };
    const input = new Byte(bytes);
    input.readUint32();
    const cmd = input.readUint32();
    const seqNum = input.readUint32();
    return { status: UNMARSHAL_STATUS_OK, pack: new Pack(cmd, input.readRest(), seqNum) };
  }
}
