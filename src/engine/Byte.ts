/** Reads and writes binary data, little-endian, from `pos` on. */
export class Byte {
  pos = 0;
  readonly bytes: Uint8Array;
  private _view: DataView;

  /** The bytes to read, which are not copied, or the size to write. */
  constructor(source: ArrayBuffer | Uint8Array | number) {
    this.bytes = source instanceof Uint8Array ? source : new Uint8Array(source as ArrayBuffer);
    // A view may begin in the middle of its buffer.
    this._view = new DataView(this.bytes.buffer, this.bytes.byteOffset, this.bytes.byteLength);
  }
  get length(): number {
    return this.bytes.length;
  }
  readUint32(): number {
    this.pos += 4;
    return this._view.getUint32(this.pos - 4, true);
  }
  writeUint32(value: number): void {
    this._view.setUint32(this.pos, value, true);
    this.pos += 4;
  }
  /** All bytes from here on, as a view of the same memory. */
  readRest(): Uint8Array {
    const rest = this.bytes.subarray(this.pos);
    this.pos = this.length;
    return rest;
  }
  writeBytes(bytes: Uint8Array): void {
    this.bytes.set(bytes, this.pos);
    this.pos += bytes.length;
  }
}
