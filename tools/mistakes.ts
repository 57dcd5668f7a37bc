// Slips in the tables, texts and talks of a world, each with its file and row: they would only show in the game.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { isWhole } from '../src/engine/markup';
import type { TableId } from '../src/g2/data/rows';
import { TableIds } from '../src/g2/data/TableIds';
import * as script from '../src/g2/define/blackScreen';
import { COMMAND_IDS } from '../src/g2/define/commands';
import { ENTITY_TYPE_NPC, getItemCfgIDBase } from '../src/g2/define/constants';
import { LEVELS, PROGRAMS, REFERENCES, type Reference } from './references';
import {
  type AnyRow,
  jsonFiles,
  placeOf,
  placeOfText,
  readJson,
  readTables,
  readTexts,
  TABLE_FILES,
  type Tables,
  tellBrokenFile,
  textCells,
} from './world';

const project = join(import.meta.dirname, '..');

interface World {
  root: string;
  tables: Tables;
  texts: Map<string, string>;
}
type Mistake = [table: TableId, row: AnyRow, what: string];

export function mistakesIn(root: string): string[] {
  const world: World = { root, tables: readTables(root), texts: readTexts(root, 'CN') };
  const inRows = [wrongColumns, doubleIds, unknownIds, gapsInLevels, wrongTexts, wrongStories, missingTalks];
  return [
    ...unreadTables(root),
    ...inRows.flatMap(look => look(world)).map(([table, row, what]) => `${placeOf(root, table, row)}: ${what}`),
    ...[...world.texts]
      .filter(([, text]) => !isWhole(text))
      .map(([id]) => `${placeOfText(root, 'CN', id)} ${id}: ${ENDLESS}`),
    ...wrongTalks(world),
  ];
}

const ENDLESS = 'a tag begins with "<" and never ends';

/** A misspelt name would leave its table empty. */
function unreadTables(root: string): string[] {
  const folder = 'public/data';
  return jsonFiles(root, folder).flatMap(name => {
    const known: readonly string[] = TABLE_FILES.find(({ url }) => url === `data/${name}`)?.id ?? [];
    const file = readJson<Record<string, unknown>>(root, `${folder}/${name}`);
    const tables = Object.keys(file).filter(key => Array.isArray(file[key]));
    return [
      ...known.filter(table => !tables.includes(table)).map(table => `${folder}/${name}: no table "${table}"`),
      ...tables.filter(table => !known.includes(table)).map(table => `${folder}/${name}: nobody reads "${table}" here`),
    ];
  });
}

/** The compiler compares each row with the type that its readers rely on. */
function wrongColumns({ tables }: World): Mistake[] {
  const rows = Object.entries(tables).flatMap(([table, rows]) => rows.map(row => [table as TableId, row] as const));
  const source = [
    "import type { WrittenRow } from './references';",
    ...rows.map(([table, row], i) => `export const row${i}: WrittenRow<'${table}'> = ${JSON.stringify(row)};`),
  ];
  const path = join(import.meta.dirname, 'rows.check.ts');
  const { config } = ts.readConfigFile(join(project, 'tsconfig.json'), ts.sys.readFile);
  const { options } = ts.parseJsonConfigFileContent({ ...config, include: [], files: [path] }, ts.sys, project);
  const file = ts.createSourceFile(path, source.join('\n'), ts.ScriptTarget.ES2021);
  const compiler = ts.createCompilerHost(options);
  const { getSourceFile } = compiler;
  compiler.getSourceFile = (name, ...rest) => (name === path ? file : getSourceFile(name, ...rest));
  const program = ts.createProgram([path], { ...options, incremental: false, tsBuildInfoFile: undefined }, compiler);
  return program.getSemanticDiagnostics(file).map(({ messageText, start }): Mistake => {
    const [table, row] = rows[file.getLineAndCharacterOfPosition(start!).line - 1];
    const said = ts.flattenDiagnosticMessageText(messageText, '\n').split('\n').pop()!;
    const reason = said.replace(/^.*known properties, .*?'.*?'|( in| from) type '.*'(?=[.:])/g, '').trim();
    const column = /^"(\w+)"/.exec(file.text.slice(start))?.[1];
    return [table, row, column ? `${column}: ${reason}` : reason];
  });
}

const idsOf = (rows: AnyRow[]) => new Set(rows.map(({ ID }) => ID));

function doubleIds({ tables }: World): Mistake[] {
  const byId = TABLE_FILES.filter(({ configType }) => configType === TableIds.CONFIG_TYPE_DIC).flatMap(({ id }) => id);
  return byId.flatMap(table => {
    const seen = new Set<number>();
    const again = tables[table].filter(({ ID }) => seen.has(ID) || !seen.add(ID));
    return again.map((row): Mistake => [table, row, 'another row has the same ID']);
  });
}

function unknownIds({ tables }: World): Mistake[] {
  const ids = Object.fromEntries(Object.entries(tables).map(([table, rows]) => [table, idsOf(rows)]));
  const found: Mistake[] = [];
  const check = (table: TableId, row: AnyRow, column: string, target: TableId, id: number) => {
    const isKnown = !id || ids[target].has(target === 'Item' ? getItemCfgIDBase(id) : id);
    if (!isKnown) found.push([table, row, `${column}: no ${target} ${id}`]);
  };
  for (const [table, columns] of Object.entries(REFERENCES) as [TableId, Record<string, Reference>][]) {
    for (const row of tables[table]) {
      for (const [column, target] of Object.entries(columns)) {
        const cell = [row[column] ?? []].flat() as number[];
        if (typeof target === 'string') for (const id of cell) check(table, row, column, target, id);
        else for (let i = 0; i < cell.length; i += 2) check(table, row, column, target.pairs, cell[i]);
      }
    }
  }
  for (const { table, row, column, text } of textCells(tables)) {
    for (const [pattern, target] of PROGRAMS) {
      for (const [, id] of text.matchAll(pattern)) check(table, row, column, target, Number(id));
    }
  }
  for (const row of tables.NodeObj) {
    if (row.ObjType === ENTITY_TYPE_NPC) check('NodeObj', row, 'ObjId', 'NPC', row.ObjId as number);
  }
  const commands = new Set<unknown>(Object.values(COMMAND_IDS));
  const unheard = tables.Response.filter(({ NetCmd }) => !commands.has(NetCmd));
  return [...found, ...unheard.map((row): Mistake => ['Response', row, `NetCmd: no command ${row.NetCmd}`])];
}

function gapsInLevels({ tables }: World): Mistake[] {
  return LEVELS.flatMap(([table, owner, level, first]) =>
    [...new Set(tables[table].map(row => row[owner]))].flatMap((id): Mistake[] => {
      const levels = tables[table].filter(row => row[owner] === id).sort((a, b) => Number(a[level]) - Number(b[level]));
      const wrong = levels.find((row, i) => row[level] !== first + i);
      return wrong ? [[table, wrong, `${level} must go up from ${first} without a gap`]] : [];
    }),
  );
}

/** A file with another ending would be neither drawn nor missed. */
const MISNAMED_FILE = /^[\w/@-]+\.(?!(?:png|jpg|mp3|wav|atlas)$)[A-Za-z]{3,5}$/;
const ENDINGS = 'the ending .png, .jpg, .mp3 or .wav';

function wrongTexts({ tables, texts }: World): Mistake[] {
  return [...textCells(tables)].flatMap(({ table, row, column, text }): Mistake[] => {
    const missing = (text.match(/@(?:C|D|UI)_\w+/g) ?? []).filter(id => !texts.has(id));
    return [
      ...missing.map((id): Mistake => [table, row, `${column}: no text "${id}" in content/lang/CN`]),
      ...(MISNAMED_FILE.test(text) ? [[table, row, `${column}: ${text} needs ${ENDINGS}`] satisfies Mistake] : []),
      ...(isWhole(text) ? [] : [[table, row, `${column}: ${ENDLESS}`] satisfies Mistake]),
    ];
  });
}

/** The story's player leaves out what it can't read. */
function wrongStories({ tables, texts }: World): Mistake[] {
  const commands: string[] = Object.values(script);
  return tables.BlackScreen.flatMap(row => {
    const content = String(row.Content ?? '');
    const lines = (texts.get(content) ?? content).split('\n');
    const wrong = lines.filter(line => line && !commands.includes(line.split(':')[0]));
    return wrong.map((line): Mistake => ['BlackScreen', row, `no command of a story: "${line}"`]);
  });
}

/** People need something to say at each level of friendship, and talks their files. */
function missingTalks({ root, tables }: World): Mistake[] {
  const columns = (tables.Game[0].NPCRSNames as string[]).map((_, level) => `Talks${level + 1}`);
  const silent = tables.NPC.flatMap(row =>
    columns
      .filter(column => ![row[column] ?? []].flat().length)
      .map((column): Mistake => ['NPC', row, `${column} names no talk`]),
  );
  const lost = (['NPC', 'Quest'] as const).flatMap(table =>
    tables[table].flatMap(row =>
      Object.entries(row)
        .flatMap(([column, cell]) => (/^Talks\d|Talk$/.test(column) ? [cell].flat() : []))
        .filter(id => id && typeof id === 'number' && !existsSync(join(root, `public/talks/${id}.json`)))
        .map((id): Mistake => [table, row, `public/talks/${id}.json is missing`]),
    ),
  );
  return [...silent, ...lost];
}

/** A line without a text would leave the player before an empty box. */
function wrongTalks({ root, tables }: World): string[] {
  const looks = idsOf(tables.Outlook);
  const folder = 'public/talks';
  return jsonFiles(root, folder).flatMap(name => {
    const { Talks = [] } = readJson<{ Talks?: { Text?: string; Outlook?: number }[] }>(root, `${folder}/${name}`);
    const isRight = ({ Text, Outlook }: (typeof Talks)[number]) =>
      Text && isWhole(Text) && (!Outlook || looks.has(Outlook));
    const wrong = Talks.flatMap((line, i) => (isRight(line) ? [] : [i + 1]));
    return wrong.map(line => `${folder}/${name}: line ${line} needs a whole text, and an Outlook that exists or 0`);
  });
}

if (process.argv[1] === import.meta.filename) {
  try {
    for (const mistake of mistakesIn(project)) console.warn(mistake);
  } catch (error) {
    tellBrokenFile(error);
  }
}
