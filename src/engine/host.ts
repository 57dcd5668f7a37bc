import { guard } from './guard';

/** Functions of the phone shell, which it puts into the page as `window.nativeShell` before the game starts. */
export interface NativeShell {
  /** "ios" or "android". */
  readonly os: string;
  /** 32 bytes as base64, from the phone's key store. The game protects its data on the phone with them. */
  readonly secretKey?: string;
  /** Calls a static method of a native class with one text. Its result is only used by developers' tests. */
  call(className: string, method: string, text: string): unknown;
  /** Set by the game: the shell calls it with each text for the game. */
  receive?: (text: string) => void;
}

export interface NativeClass {
  call(method: string, text: string): unknown;
}

export type ErrorHook = (message: string, url: string, line: number, column: number, error: unknown) => void;

declare global {
  var nativeShell: NativeShell | undefined;
}

// The place in a line of a stack: "at f (url:1:2)", "at url:1:2" or "f@url:1:2".
const PLACE = /^.*?(?:at |\(|@)(\S+?):(\d+):(\d+)\)?$/m;

const agent = () => globalThis.navigator?.userAgent ?? '';
// A tablet of Apple's calls itself a desktop computer, but no such computer has a touch screen.
const isTablet = () => /Macintosh/.test(agent()) && navigator.maxTouchPoints > 1;

/** The device and the browser, as far as the game needs to know them. */
export const host = {
  /** Gets every error that no caller caught, those of promises included. */
  onError: null as ErrorHook | null,
  /** Called when the server no longer has a file of this client: it has a newer one. */
  onOutdated: null as (() => void) | null,

  get isWeChat(): boolean {
    return /MicroMessenger/i.test(agent());
  },
  get isIOS(): boolean {
    return /iPhone|iPad|iPod/.test(agent()) || isTablet();
  },
  get isAndroid(): boolean {
    return /Android/.test(agent());
  },
  get isDesktop(): boolean {
    return !host.isIOS && !host.isAndroid && !/Mobile/.test(agent());
  },
  get isNative(): boolean {
    return !!globalThis.nativeShell;
  },
  /** The native shell's operating system, "" in a browser. */
  get os(): string {
    return globalThis.nativeShell?.os ?? '';
  },

  /** For developers. */
  describe() {
    return {
      userAgent: agent(),
      protocol: globalThis.location?.protocol ?? '',
      hasWebAudio: 'AudioContext' in globalThis,
      hasTouch: navigator.maxTouchPoints > 0,
    };
  },

  /** A class of the native shell by its name; null in a browser. */
  nativeClass(name: string): NativeClass | null {
    const shell = globalThis.nativeShell;
    return shell ? { call: (method, text) => shell.call(name, method, text) } : null;
  },

  /** The callback gets every text that the native shell sends. */
  onNativeText(callback: (text: string) => void): void {
    if (globalThis.nativeShell) globalThis.nativeShell.receive = text => guard(() => callback(text));
  },

  /** Milliseconds of a clock that never runs backwards. */
  now(): number {
    return performance.now();
  },

  /** The system's own message box: it works when nothing else does. */
  alert(text: string): void {
    globalThis.alert(text);
  },

  /** Loads the client anew, as the server has it now. */
  restart(): void {
    globalThis.location.reload();
  },

  /** Hands an error to the hook. Without a hook it is the page's: the console shows it, and a test fails by it. */
  report(error: unknown): void {
    if (!host.onError) {
      queueMicrotask(() => {
        throw error;
      });
      return;
    }
    const [, url = '', line = 0, column = 0] = PLACE.exec(stackOf(error)) ?? [];
    callHook(`Uncaught ${error}`, url, Number(line), Number(column), error);
  },
};

const stackOf = (error: unknown) => (error instanceof Error && error.stack) || '';

const callHook: ErrorHook = (...args) => {
  try {
    host.onError?.(...args);
  } catch (error) {
    console.error('The error hook failed:', error);
  }
};

globalThis.addEventListener?.('error', e => {
  if (e instanceof ErrorEvent) callHook(e.message, e.filename, e.lineno, e.colno, e.error);
});
globalThis.addEventListener?.('unhandledrejection', e => {
  if (host.onError) host.report(e.reason);
});
