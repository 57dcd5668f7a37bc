// Prints what things cost, each beside its baseline: `npm run bench`, or `npm run bench -- dialog words` for some of them.
// A measurement is a function that gives figures by name, in milliseconds unless the name says otherwise. Add yours below.
import './lightPage';
import { dialog } from './dialog';
import { messages } from './messages';
import { tables } from './tables';
import { words } from './words';

const measurements = { dialog, messages, tables, words };

/** A figure alone or beside its baseline; `most` is how many times the baseline it may cost. */
type Figure = number | { ours: number; baseline: number; most?: number };

const show = (value: number) => value.toFixed(value < 10 ? 2 : 1).padStart(9);

function line(name: string, figure: Figure): string {
  if (typeof figure === 'number') return `  ${name.padEnd(36)}${show(figure)}`;
  const { ours, baseline, most } = figure;
  const ratio = ours / baseline;
  const verdict = most === undefined ? '' : ratio <= most ? ` (at most ${most})` : ` MISSED: at most ${most}`;
  return `  ${name.padEnd(36)}${show(ours)}  baseline${show(baseline)}  ratio ${ratio.toFixed(2)}${verdict}`;
}

const wanted = process.argv.slice(2);
for (const [name, measure] of Object.entries(measurements)) {
  if (wanted.length && !wanted.includes(name)) continue;
  console.log(name);
  const figures: Record<string, Figure> = await measure();
  for (const [figure, value] of Object.entries(figures)) console.log(line(figure, value));
}
