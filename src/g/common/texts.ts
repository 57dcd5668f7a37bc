import type { Dictionary } from 'engine';
import { Log } from './Log';
import type { Maybe } from './Maybe';
import type { Set } from './Set';

/** Fills the placeholders in one pass: a value is never searched for placeholders, and a missing one shows as "?". */
export function format(text: string, placeholder = '${}', ...values: unknown[]): string {
  const parts = placeholder === '' ? [text] : text.split(placeholder);
  return parts.reduce((sum, part, i) => sum + (i - 1 < values.length ? String(values[i - 1] ?? null) : '?') + part);
}
export function strStartWith(text: Maybe<string>, prefix: Maybe<string>): boolean {
  if (text == null || prefix == null) return (text ?? null) === (prefix ?? null);
  return text.startsWith(prefix);
}
export function isEmptyString(text: Maybe<string>): boolean {
  return text == null || text.trim() === '';
}

const FULL_WIDTH: Record<string, string> = { '"': '＂', '&': '＆', '<': '＜', '>': '＞' };
/** Makes a player's text safe to join into rich text. */
export function filterHtml(text: string): string;
export function filterHtml(text: Maybe<string>): string | null;
export function filterHtml(text: Maybe<string>): string | null {
  return text == null ? null : text.replace(/["&<>]/g, char => FULL_WIDTH[char]);
}
export function cutString(text: string, maxLength: number, suffix?: string): string;
export function cutString(text: Maybe<string>, maxLength: number, suffix?: string): string | null;
export function cutString(text: Maybe<string>, maxLength: number, suffix = '...'): string | null {
  if (text == null) {
    Log.error('Common.cutString():null _str');
    return null;
  }
  return text.length <= maxLength ? text : text.slice(0, Math.max(0, maxLength - 1)) + suffix;
}
export function checkMobile(text: Maybe<string>): boolean {
  return text != null && /^[0-9]{11}$/.test(text);
}
export function str2NumberArray(text: Maybe<string>, separator = ','): number[] | null {
  if (text == null) {
    Log.error('Common.str2NumberArray():null _str');
    return null;
  }
  const numbers: number[] = [];
  for (const piece of text.split(separator)) {
    if (!/^([+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?)?$/i.test(piece.trim())) {
      Log.error(`Common.str2NumberArray():invalid item:${piece}`);
      return null;
    }
    numbers.push(Number(piece));
  }
  return numbers;
}
export function set2string(set: Maybe<Set>): string {
  return set ? set.string() : 'null';
}
export function dic2string(dic: Maybe<Dictionary>, separator = ','): string {
  return dic ? dic.keys.map((key, i) => `${key}=${dic.values[i]}`).join(separator) : 'null';
}
export function array2string(array: Maybe<readonly unknown[]>, separator = ','): string {
  return array ? array.join(separator) : 'null';
}

/** An id for an error report, for player and support: it need not be secret. */
export function uuid(): string {
  const pick = (from: string) => from[Math.floor(Math.random() * from.length)];
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, char =>
    pick(char === 'x' ? '0123456789abcdef' : '89ab'),
  );
}

/** The version number of the resources packs three parts into one whole number. */
export function parseRV(rv: number): { major: number; middle: number; minnor: number } {
  const rest = rv % 100000;
  return { major: Math.floor(rv / 100000), middle: Math.floor(rest / 1000), minnor: rest % 1000 };
}
export function getRVString(rv: number): string {
  const { major, middle, minnor } = parseRV(rv);
  return `${major}.${middle}.${minnor}`;
}
export function toString(value: number): string {
  return String(value);
}
export function str2bool(text: Maybe<string>): boolean {
  return text === 'true' || text === '1';
}
export function obj2str(record: object): string {
  return Object.entries(record)
    .map(([name, value]) => `${name}: ${typeof value === 'object' ? JSON.stringify(value) : value}`)
    .join('\n');
}
export function indent(n: number, text: string): string {
  return ' '.repeat(n) + text;
}
/** Escapes a player's text, so that rich text shows it unchanged. */
export function escapeHtml(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
}
