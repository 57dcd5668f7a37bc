// Prints times and sizes, each beside its baseline: `npm run bench`, or `npm run bench -- dialog words` for some of
// them. A measurement is a function that returns figures by name, in milliseconds unless the name says otherwise. Add
// yours below.
import './lightPage';
import { bag } from './bag';
import { campMap } from './campMap';
import { dialog } from './dialog';
import { emptyStage } from './emptyStage';
import { entry } from './entry';
import { fight } from './fight';
import { figures } from './figures';
import { growth } from './growth';
import { map } from './map';
import { messages } from './messages';
import { mist } from './mist';
import { openings } from './openings';
import { room } from './room';
import { tables } from './tables';
import { words } from './words';

const measurements = {
  bag,
  campMap,
  dialog,
  fight,
  figures,
  growth,
  emptyStage,
  entry,
  map,
  messages,
  mist,
  openings,
  room,
  tables,
  words,
};

/**
 * A figure alone or beside its baseline. `most` is the highest multiple of the baseline, `limit` the highest value;
 * `shares` are its parts.
 */
type Figure =
  number | { ours: number; baseline?: number; most?: number; limit?: number; shares?: Record<string, number> };

const show = (value: number) => value.toFixed(value < 10 ? 2 : 1).padStart(9);

function line(name: string, figure: Figure): string {
  if (typeof figure === 'number') return `  ${name.padEnd(36)}${show(figure)}`;
  const { ours, baseline, most, limit, shares = {} } = figure;
  const notes = [
    ...Object.entries(shares).map(([share, value]) => `${share} ${value.toFixed(0).padStart(3)}`),
    baseline && most && `${ours <= most * baseline ? 'at' : 'MISSED: at'} most ${most} times the baseline`,
    limit !== undefined && `${ours <= limit ? 'at' : 'MISSED: at'} most ${limit}`,
  ];
  const beside = baseline ? `  baseline${show(baseline)}  ratio ${(ours / baseline).toFixed(2).padStart(5)}` : '';
  return `  ${name.padEnd(36)}${show(ours)}${beside}  ${notes.filter(Boolean).join(', ')}`;
}

const wanted = process.argv.slice(2);
for (const [name, measure] of Object.entries(measurements)) {
  if (wanted.length && !wanted.includes(name)) continue;
  console.log(name);
  const figures: Record<string, Figure> = await measure();
  for (const [figure, value] of Object.entries(figures)) console.log(line(figure, value));
}
