import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';

// Some text cells hold a small record: "Cap@=>10<=@IsGlobal@=>false".

/** A cell's keys and values, still as texts. */
export type StructMap = Dictionary<string, string>;

export interface StructRecord {
  load(map: StructMap): void;
}

export function parseStructData(str: string, record: StructRecord): void {
  if (!str) Log.fatal(`parseStructData:invalid _str:${str}`);
  if (!record) Log.fatal('parseStructData:null _struct');
  const map: StructMap = new Dictionary();
  for (const field of str.split('<=@')) {
    const [key, value] = field.split('@=>');
    if (value !== undefined) map.set(key.trim(), value.trim());
  }
  record.load(map);
}

/** A list value: numbers joined by ";". Null when the cell lacks the key. */
export function getNumberArrayFromDic(map: StructMap | null | undefined, key: string): number[] | null {
  if (!map) {
    Log.error('getNumberArrayFromDic():null _dic');
    return null;
  }
  const value = map.get(key);
  if (value === undefined) return null;
  return value === '' ? [] : value.split(';').map(item => Number(item.trim()));
}

const number = (map: StructMap, key: string) => Number(map.get(key));
const text = (map: StructMap, key: string) => map.get(key) ?? null;

/** The function of furniture that roles can go into. Texts are language ids. */
export class FurnFuncParamEnter implements StructRecord {
  Space!: number;
  EnterBtnName!: string | null;
  ExitBtnName!: string | null;
  EnterStatusName!: string | null;
  EnterStatusDes!: string | null;

  load(map: StructMap): void {
    this.Space = number(map, 'Space');
    this.EnterBtnName = text(map, 'EnterBtnName');
    this.ExitBtnName = text(map, 'ExitBtnName');
    this.EnterStatusName = text(map, 'EnterStatusName');
    this.EnterStatusDes = text(map, 'EnterStatusDes');
  }
}

export class FurnFuncParamBox implements StructRecord {
  Cap!: number;

  load(map: StructMap): void {
    this.Cap = number(map, 'Cap');
  }
}

export class FurnFuncParamMake implements StructRecord {
  QueueSize!: number;
  /** Recipes that this level adds. */
  Recipes!: number[] | null;

  load(map: StructMap): void {
    this.QueueSize = number(map, 'QueueSize');
    this.Recipes = getNumberArrayFromDic(map, 'Recipes');
  }
}

export class FurnFuncParamPlant implements StructRecord {
  Slot!: number;
  /** Slot i stands at [2i], [2i + 1] of the furniture's picture. */
  SlotPoss!: number[] | null;
  /** Plants that this level adds. */
  Plants!: number[] | null;

  load(map: StructMap): void {
    this.Slot = number(map, 'Slot');
    this.SlotPoss = getNumberArrayFromDic(map, 'SlotPoss');
    this.Plants = getNumberArrayFromDic(map, 'Plants');
  }
}

export class FurnFuncParamPetContainer implements StructRecord {
  Space!: number;

  load(map: StructMap): void {
    this.Space = number(map, 'Space');
  }
}

/** The function of a collector, which fills itself while a weather lasts. */
export class FurnFuncCollector implements StructRecord {
  Cap!: number;
  /** Role program of one collection. */
  Update!: string | null;
  WeatherID!: number;
  Inc!: number;

  load(map: StructMap): void {
    this.Cap = number(map, 'Cap');
    this.Update = text(map, 'Update');
    this.WeatherID = number(map, 'WeatherID');
    this.Inc = number(map, 'Inc');
  }
}
