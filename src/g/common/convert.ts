import { Dictionary } from 'engine';
import { Log } from './Log';
import type { Maybe } from './Maybe';
import { Set } from './Set';

// A map travels as one flat list [key1, value1, key2, value2, ...], in server messages and in table cells alike.

/** Returned in place of null; nobody changes them. */
export const EMPTY_ANY_ARRAY: any[] = [];
export const EMPTY_DICTIONARY = new Dictionary<any, any>();
export const EMPTY_SET = Set.EMPTY_SET;

export function convertArray2Dictionary<K = any, V = any>(
  array: Maybe<readonly any[]>,
  dic?: Maybe<Dictionary<K, V>>,
): Dictionary<K, V> {
  const result = dic ?? new Dictionary<K, V>();
  for (let i = 0; array && i < array.length; i += 2) result.set(array[i], array[i + 1]);
  return result;
}
export function convertArray2Obj(array: Maybe<readonly any[]>): Record<string, any> {
  const dic = convertArray2Dictionary(array);
  return Object.fromEntries(dic.keys.map((key, i) => [key, dic.values[i]]));
}
export function convert2Array2Dictionary<K = any, V = any>(
  keys: Maybe<readonly K[]>,
  values: Maybe<readonly V[]>,
  dic?: Maybe<Dictionary<K, V>>,
): Dictionary<K, V> {
  const result = dic ?? new Dictionary<K, V>();
  if (!keys || !values) return result;
  for (let i = 0; i < Math.min(keys.length, values.length); i++) result.set(keys[i], values[i]);
  return result;
}
export function convertDictionary2Array(dic: Maybe<Dictionary>): any[] {
  return dic ? dic.keys.flatMap((key, i) => [key, dic.values[i]]) : [];
}
/** Names that are decimal numbers become number keys, so that the map answers like one read from a flat list. */
export function convertObject2Dictionary<V = any>(record: Maybe<Record<string, V>>): Dictionary<any, V> {
  const dic = new Dictionary<any, V>();
  for (const [name, value] of Object.entries(record ?? {})) {
    dic.set(/^-?\d+(\.\d+)?$/.test(name) ? Number(name) : name, value);
  }
  return dic;
}
export function convertArray2Set<K = any>(array: Maybe<readonly K[]>, set?: Maybe<Set<K>>): Set<K> {
  const result = set ?? new Set<K>();
  result.mergeArray(array);
  return result;
}
export function AppendSet<K>(set: Set<K>, array: Maybe<readonly K[]>): void {
  if (!array) return Log.error('Common.AppendSet():null _append');
  set.mergeArray(array);
}
export function cloneDic<K, V>(dic: Maybe<Dictionary<K, V>>): Dictionary<K, V> | null {
  return dic ? convert2Array2Dictionary(dic.keys, dic.values) : null;
}
export function mergeDic<K, V>(dic1: Maybe<Dictionary<K, V>>, dic2: Maybe<Dictionary<K, V>>): void {
  if (dic1 && dic2) convert2Array2Dictionary(dic2.keys, dic2.values, dic1);
}
export function cloneArray<T>(array: readonly T[]): T[] {
  return array.slice();
}
export function AppendArray<T>(target: T[], source: Maybe<readonly T[]>): void {
  for (const element of source ?? []) target.push(element);
}
export const mergeArray = AppendArray;

export function dicSafeGet<K, V>(dic: Maybe<Dictionary<K, V>>, key: K): V | null;
export function dicSafeGet<K, V>(dic: Maybe<Dictionary<K, V>>, key: K, otherwise: V): V;
export function dicSafeGet<K, V>(dic: Maybe<Dictionary<K, V>>, key: K, otherwise: V | null = null): V | null {
  return dic?.get(key) ?? otherwise;
}
/** Keeps 0, false and "": decoded messages leave out optional fields, and those alone get the default. */
export function objSafeGate<T = any>(record: Maybe<object>, key: string, otherwise: T | null = null): T {
  return ((record as Record<string, T> | null)?.[key] ?? otherwise) as T;
}
