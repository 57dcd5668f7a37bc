import type { Callback, Sprite } from 'engine';

/** Functions of the game that lower floors need. Only `main.ts` fills it. */
export interface Shell {
  tip(text: string): void;
  showLoading(text?: string): void;
  hideLoading(): void;
  /** Takes the loading overlay off, however many requests have shown it. */
  clearLoading(): void;
  showInfoDialog(title: string, content: string, button: string, userParam?: unknown, handler?: Callback): void;
  showBlockInfoDialog(title: string, markup: string): void;
  showOpenUriUnsupportDialog(link: string): void;
  /** Puts a view on the topmost layer, above dialogs, tips and the loading overlay. */
  addToSystemLayer(view: Sprite): void;
  /** Fetches everything behind the account scene, in the background. */
  prefetchGame(): void;
  /** Runs the step once all of that is there. */
  withGame(then: () => void): void;
  /** Whether the server no longer has all files of this client. Then the player is told to start it anew. */
  mustRestart(): boolean;
  /** Ends the game session and shows the account scene. */
  logout(): void;
  /** The game server that the player chose, or null. */
  selectedGame(): { host: string } | null;
  /** "world-region-node" in words, for a node id. */
  worldRegionNodeStr(nodeId: number): string;
  /** True during the whole first run of an installation. */
  isFirstStart(): boolean;
  /** Language text of an id; other texts come back unchanged. */
  text(id: string): string;
  textF(id: string, ...args: unknown[]): string;
  resVersion(): number;
  httpTimeoutSec(): number;
}

const none = () => {};

/** Neutral answers, so that a file of a lower floor works alone, as in its tests. */
export const shell: Shell = {
  tip: none,
  showLoading: none,
  hideLoading: none,
  clearLoading: none,
  showInfoDialog: none,
  showBlockInfoDialog: none,
  showOpenUriUnsupportDialog: none,
  addToSystemLayer: none,
  prefetchGame: none,
  withGame: then => then(),
  mustRestart: () => false,
  logout: none,
  selectedGame: () => null,
  worldRegionNodeStr: () => '',
  isFirstStart: () => false,
  text: id => id,
  textF: (id, ...args) => [id, ...args].join(' '),
  resVersion: () => 0,
  httpTimeoutSec: () => 10,
};

export function fillShell(parts: Partial<Shell>): void {
  Object.assign(shell, parts);
}
