import type { Run, TextLook } from './lines';
import { FIXED_BLANK } from './measure';

const ENTITIES: Record<string, string> = { nbsp: FIXED_BLANK, lt: '<', gt: '>', amp: '&', quot: '"' };
const ATTRIBUTES = /\b(color|size|style)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/gi;
const TAG_START = /<(?=[a-z/!?])/gi;

/** Whether each tag ends. */
export function isWhole(markup: string): boolean {
  return markup.slice(markup.lastIndexOf('>') + 1).search(TAG_START) < 0;
}

/**
 * The small markup of rich text. Lines come from other players and from remote pages, so they never reach the page's
 * own parser: `br` and `font` count, all other tags are dropped and their text stays. The beginning of a tag that never
 * ends shows as it stands.
 */
export function parseMarkup(markup: string, look: TextLook): Run[] {
  const runs: Run[] = [];
  const looks = [look];
  let at = 0;
  for (const { index } of markup.matchAll(TAG_START)) {
    if (index < at) continue; // inside the tag before
    const end = markup.indexOf('>', index);
    if (end < 0) break;
    const current = looks[looks.length - 1];
    if (index > at) runs.push({ ...current, text: plainText(markup.slice(at, index)) });
    const tag = markup.slice(index + 1, end);
    at = end + 1;
    if (/^br\b/i.test(tag)) runs.push({ ...current, text: '\n' });
    else if (/^font\b/i.test(tag)) looks.push(fontLook(tag, current));
    else if (/^\/\s*font\b/i.test(tag) && looks.length > 1) looks.pop();
  }
  if (at < markup.length) runs.push({ ...looks[looks.length - 1], text: plainText(markup.slice(at)) });
  return runs;
}

function plainText(text: string): string {
  return text.replace(/&(nbsp|lt|gt|amp|quot);/g, (_, name) => ENTITIES[name]);
}

function fontLook(tag: string, outer: TextLook): TextLook {
  const given: Record<string, string> = {};
  for (const [, name, ...values] of tag.matchAll(ATTRIBUTES)) {
    const value = values.find(text => text !== undefined) ?? '';
    if (name.toLowerCase() !== 'style') given[name.toLowerCase()] = value;
    else for (const part of value.split(';')) addStyle(given, part);
  }
  return {
    ...outer,
    color: colour(given.color, outer.color),
    size: size(given.fontsize ?? given.size, outer.size),
    stroke: size(given.stroke, outer.stroke ?? 0),
    strokeColor: colour(given.strokecolor, outer.strokeColor),
  };
}

function addStyle(given: Record<string, string>, part: string): void {
  const colon = part.indexOf(':');
  if (colon > 0) given[part.slice(0, colon).trim().toLowerCase()] = part.slice(colon + 1).trim();
}

/** Colours end in a style sheet: only a plain one passes. */
function colour<T>(text: string | undefined, otherwise: T): string | T {
  return text !== undefined && /^(#[0-9a-f]{3,8}|[a-z]+)$/i.test(text) ? text : otherwise;
}
function size(text: string | undefined, otherwise: number): number {
  const number = Number.parseFloat(text ?? '');
  return number >= 0 && number <= 500 ? number : otherwise;
}
