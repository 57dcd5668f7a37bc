/** Reads and writes binary data, little-endian, from `pos` on. */
export class Byte {
  pos = 0;
  private m_bytes: Uint8Array<ArrayBuffer>;
  private m_view: DataView;

  /** The bytes to read, which are not copied, or the size to write. */
  constructor(source: ArrayBuffer | Uint8Array<ArrayBuffer> | number) {
    this.m_bytes = source instanceof Uint8Array ? source : new Uint8Array(source as ArrayBuffer);
    // A view may begin in the middle of its buffer.
    this.m_view = new DataView(this.m_bytes.buffer, this.m_bytes.byteOffset, this.m_bytes.byteLength);
  }
  get bytes(): Uint8Array<ArrayBuffer> {
    return this.m_bytes;
  }
  get length(): number {
    return this.m_bytes.length;
  }
  readUint32(): number {
    const value = this.m_view.getUint32(this.pos, true);
    this.pos += 4;
    return value;
  }
  writeUint32(value: number): void {
    this.m_view.setUint32(this.pos, value, true);
    this.pos += 4;
  }
  /** All that follows, as a view of the same memory. */
  readRest(): Uint8Array<ArrayBuffer> {
    const rest = this.m_bytes.subarray(this.pos);
    this.pos = this.length;
    return rest;
  }
  writeBytes(bytes: Uint8Array): void {
    this.m_bytes.set(bytes, this.pos);
    this.pos += bytes.length;
  }
}
