/** Success is 0, failures are negative: for codes made here and for those of server replies. */
export class GErrors {
  static readonly OK = 0;
  static readonly ERROR = -1;

  static throw(code: number): never {
    throw new Error(`error code:${code}`);
  }
}
