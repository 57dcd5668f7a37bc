/** One console line a call, with a fixed prefix. */
export class Log {
  static error(text: string): void {
    console.error(`[error]:${text}`);
  }
  static warning(text: string): void {
    console.warn(`[warning]:${text}`);
  }
  static debug(text: string): void {
    console.debug(`[debug]:${text}`);
  }
  static info(text: string): void {
    console.info(`[info]:${text}`);
  }
  /**
   * For broken configuration and impossible states. It throws, and nobody catches it before the uncaught-error hook.
   */
  static fatal(text: string): never {
    console.error(`[fatal]:${text}`);
    throw new Error(text);
  }
  static assert(condition: boolean, text: string, throwException = false): boolean {
    if (!condition) throwException ? Log.fatal(text) : Log.error(text);
    return condition;
  }
}
