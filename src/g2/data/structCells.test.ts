import { expect, it } from 'vitest';
import { FurnFuncCollector, FurnFuncParamPlant, parseStructData } from './structCells';

const read = <R extends FurnFuncParamPlant | FurnFuncCollector>(cell: string, record: R): R => {
  parseStructData(cell, record);
  return record;
};

it.each([
  [' Plants @=> 1 ; 2; <=@ Slot @=> 4 ', { Slot: 4, SlotPoss: null, Plants: [1, 2, 0] }],
  ['Slot@=>1<=@Plants@=><=@noise<=@Slot@=>2@=>3<=@Other@=>x', { Slot: 2, SlotPoss: null, Plants: [] }],
  ['Plants@=>1;x', { Slot: NaN, SlotPoss: null, Plants: [1, NaN] }],
])('reads %s', (cell, record) => expect(read(cell, new FurnFuncParamPlant())).toEqual(record));

it('keeps a role program as it stands', () => {
  const update = 'BAG_UPDATE:40295,-1;BAG_UPDATE:30005,1';
  expect(read(`Cap@=>5<=@Update@=>${update}`, new FurnFuncCollector()).Update).toBe(update);
});

it('refuses an empty cell', () => {
  expect(() => parseStructData('', new FurnFuncCollector())).toThrow('invalid _str:');
});
