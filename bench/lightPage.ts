// The page without layout that the client's files need to load in Node.
import { Window } from 'happy-dom';

const window = new Window({ url: 'http://localhost/' });
const NAMES = ['window', 'document', 'HTMLElement', 'HTMLCanvasElement', 'Element', 'CSSStyleSheet'] as const;
for (const name of NAMES) {
  Object.defineProperty(globalThis, name, { value: name === 'window' ? window : window[name], configurable: true });
}
