// Joins what each area keeps in its own files: the schema, the language tables, and the types of messages and records.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { COMMANDS } from '../src/g2/define/commands';
import { messageTypes } from './messageTypes';
import { readTexts, tellBrokenFile } from './world';

const root = fileURLToPath(new URL('..', import.meta.url));

function buildContent(): void {
  const schema = joinSchema();
  write('public/proto/game.proto', schema);
  write('src/g2/define/messages.gen.ts', messageTypes(schema));
  write('src/g2/define/records.gen.ts', recordTypes());
  write('src/g2/views.gen.ts', viewTypes());
  for (const lang of ['CN', 'EN', 'TR']) {
    const rows = [...readTexts(root, lang)].map(([id, String]) => ({ ID: id.replace(/^@/, ''), String }));
    write(`public/lang/lang_${lang}.json`, JSON.stringify({ Lang: rows }));
  }
}

/** The files of `content/proto/` hold messages alone; head and command numbers are the same for all. */
function joinSchema(): string {
  const areas = filesOf('content/proto', '.proto').map(path => readFileSync(path, 'utf8').trim());
  const messages = withResult([...areas, ...emptyReplies(areas.join('\n'))].join('\n\n'));
  return `syntax = "proto3";\npackage game;\n\n${commandEnum()}\n\n${messages}\n`;
}

/** Most replies tell nothing but the result: no area writes these. */
function emptyReplies(written: string): string[] {
  const names = Object.values(COMMANDS).map(([, , reply]) => reply as string);
  const isWritten = (name: string) => written.includes(`message ${name} {`);
  return [...new Set(names)]
    .filter(name => name.endsWith('_RSP') && !isWritten(name))
    .map(name => `message ${name} {}`);
}

const FAILURE_TEXTS = `  optional string errorMsg = 102;
  optional int32 errorMethod = 103;
  optional int32 reason = 104;
`;

/** Any reply may tell of a failure: `error` (or the `errorCode` that it declares itself) is always written, also 0. */
function withResult(messages: string): string {
  return messages.replace(/^(message \w+_RSP \{)([^}]*)\}/gm, (_, head, fields: string) => {
    const code = fields.includes(' errorCode = ') ? '' : '  optional int32 error = 101;\n';
    return `${head}${fields.trimEnd()}\n${code}${FAILURE_TEXTS}}`;
  });
}

/** `NET_RPC_LOGIN` is LOGIN_REQ, `NET_PUSH_TIME` TIME_PUSH: the constant without its prefix, with its message's ending. */
function commandEnum(): string {
  const members = Object.entries(COMMANDS).map(([name, [id, sent]]) => {
    const ending = name.startsWith('NET_PUSH_') ? '_PUSH' : sent || name.startsWith('NET_RPC_') ? '_REQ' : '';
    const key = name.replace(/^NET_?(RPC|PUSH|CMD)_/, '');
    return `  ${/_(REQ|RSP|PUSH)$/.test(key) ? key : key + ending} = ${id};`;
  });
  return ['enum NetCMD {', '  UNKNOWN = 0;', ...members, '}'].join('\n');
}

/** The records by class name, each in a file of its own: all `Info...`, and what events carry besides. */
function recordTypes(): string {
  const events = readFileSync(join(root, 'src/g2/define/events.ts'), 'utf8');
  const records = (readdirSync(join(root, 'src/g2'), { recursive: true }) as string[])
    .filter(path => path.endsWith('.ts') && !path.endsWith('.test.ts'))
    .map(path => ({ name: basename(path, '.ts'), path: path.slice(0, -'.ts'.length).replaceAll('\\', '/') }))
    .filter(({ name, path }) => (name.startsWith('Info') && !path.includes('view/')) || events.includes(`'${name}'`))
    .filter(({ name, path }) => exportsType(path, name)) // a few files have several small types instead
    .sort((a, b) => (a.name < b.name ? -1 : 1));
  return [
    '// Written by tools/content.ts.',
    records.map(({ name, path }) => `import type { ${name} } from 'g2/${path}';`).join('\n'),
    `export interface WrittenRecords {\n${records.map(({ name }) => `  ${name}: ${name};\n`).join('')}}\n`,
  ].join('\n\n');
}

const exportsType = (path: string, name: string) =>
  new RegExp(`^export .*\\b${name}\\b`, 'm').test(readFileSync(join(root, 'src/g2', `${path}.ts`), 'utf8'));

/** The class behind each name under which a view is registered. */
function viewTypes(): string {
  const views = ['src/g2', 'src/ui'].flatMap(folder =>
    (readdirSync(join(root, folder), { recursive: true }) as string[])
      .filter(path => path.endsWith('.ts') && !path.endsWith('.test.ts'))
      .map(path => `${folder}/${path.replaceAll('\\', '/')}`)
      .flatMap(path => {
        const [, name, type] = /^registerView\('(.+)', (\w+)\);/m.exec(readFileSync(join(root, path), 'utf8')) ?? [];
        return name ? `    '${name}': typeof import('${path.slice('src/'.length, -'.ts'.length)}').${type};\n` : [];
      }),
  );
  return `// Written by tools/content.ts.\n\nimport 'engine';\n\ndeclare module 'engine' {\n  interface Views {\n${views.sort().join('')}  }\n}\n`;
}

function filesOf(folder: string, ending: string): string[] {
  const path = join(root, folder);
  const names = existsSync(path) ? readdirSync(path).filter(name => name.endsWith(ending)) : [];
  return names.sort().map(name => join(path, name));
}

/** Leaves an equal file alone, so that nobody who watches it wakes up. */
function write(path: string, text: string): void {
  const file = join(root, path);
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, text);
}

try {
  buildContent();
} catch (error) {
  tellBrokenFile(error);
}
