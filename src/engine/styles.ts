const names = new Map<string, string>();
let sheet: CSSStyleSheet | null = null;

/**
 * A class for a look: one for each font with its outline, one for each picture with its slices. Parsing eight shadows
 * or a whole picture for every element would cost more than the element itself. `over` is drawn on it, below its
 * children.
 */
export function styleClass(css: string, over = ''): string {
  const look = css + over;
  let name = names.get(look);
  if (!name) {
    names.set(look, (name = `s${names.size}`));
    addRule(`.${name}{${css}}`);
    if (over) addRule(`.${name}::before{${over}}`);
  }
  return name;
}

export function addRule(rule: string): void {
  sheet ??= findSheet();
  if (sheet) sheet.insertRule(rule, sheet.cssRules.length);
  else early.push(rule);
}

/** Rules for a sheet that is still loading. */
const early: string[] = [];

/**
 * A strict policy allows no new element. Older web views have nothing else: there the page's own sheet takes the rules.
 */
function findSheet(): CSSStyleSheet | null {
  if (document.adoptedStyleSheets) {
    const made = new CSSStyleSheet();
    document.adoptedStyleSheets = [made];
    return made;
  }
  const link = document.querySelector<HTMLLinkElement>('link[rel=stylesheet]');
  if (!link) return document.head.appendChild(document.createElement('style')).sheet;
  if (!early.length) link.addEventListener('load', () => early.splice(0).forEach(addRule));
  return link.sheet;
}

/** An address for CSS, with all characters escaped that could end it. */
export function cssUrl(url: string): string {
  const encoded = url.replace(/["'(){}\\\s]/g, char => `%${char.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return `url("${encoded}")`;
}
