const names = new Map<string, string>();
let sheet: CSSStyleSheet | null = null;

/**
 * A class for a look: one for each font with its outline, one for each picture with its slices. To parse eight shadows or
 * a whole picture for every element would cost more than the element itself.
 */
export function styleClass(css: string): string {
  let name = names.get(css);
  if (!name) {
    names.set(css, (name = `s${names.size}`));
    addRule(`.${name}{${css}}`);
  }
  return name;
}

export function addRule(rule: string): void {
  sheet ??= addSheet();
  sheet.insertRule(rule, sheet.cssRules.length);
}

/** A strict policy allows no element for it. Older web views know nothing else, and take the rules into the page's own sheet. */
function addSheet(): CSSStyleSheet {
  if (!document.adoptedStyleSheets)
    return document.styleSheets[0] ?? document.head.appendChild(document.createElement('style')).sheet;
  const sheet = new CSSStyleSheet();
  document.adoptedStyleSheets = [sheet];
  return sheet;
}

/** An address for CSS: nothing in it can end it. */
export function cssUrl(url: string): string {
  const encoded = url.replace(/["'(){}\\\s]/g, char => `%${char.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return `url("${encoded}")`;
}
