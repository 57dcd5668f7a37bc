export class StringBuffer {
  str = '';

  append(text: string | null | undefined): this {
    this.str += text ?? '';
    return this;
  }
  toString(): string {
    return this.str;
  }
}
