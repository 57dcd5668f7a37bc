// Runs all checks: types, lint, the floors of the house, tests, the production build, and journeys through it.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const cache = join(root, 'node_modules/.cache');

interface Result {
  passed: number;
  failed: number;
}

/** Runs a program of the project. Its output is only shown when it fails. */
function run(program: string, args: string[]): Promise<{ ok: boolean; output: string }> {
  return new Promise(resolve => {
    const path = join(root, 'node_modules/.bin', program);
    const child = spawn(path, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text));
    child.on('error', error => resolve({ ok: false, output: String(error) }));
    child.on('close', code => resolve({ ok: code === 0, output }));
  });
}

/** Runs one stage of the test, and prints a line with its time. */
async function stage(name: string, work: () => Promise<Result & { output: string }>): Promise<Result> {
  const start = performance.now();
  const { passed, failed, output } = await work();
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  if (failed) console.log(`\n${output.trim()}\n`);
  console.log(
    `${failed ? 'FAILED' : 'ok    '}  ${name.padEnd(10)} ${seconds.padStart(6)} s  ${passed} passed, ${failed} failed`,
  );
  return { passed, failed };
}

const check = (name: string, program: string, ...args: string[]) =>
  stage(name, async () => {
    const { ok, output } = await run(program, args);
    return { passed: Number(ok), failed: Number(!ok), output };
  });

const tests = (name: string, ...args: string[]) =>
  stage(name, async () => {
    const file = join(cache, `${name}.json`);
    rmSync(file, { force: true });
    const { ok, output } = await run('vitest', [
      'run',
      ...args,
      '--reporter=dot',
      '--reporter=json',
      `--outputFile.json=${file}`,
    ]);
    const { passed, failed } = readReport(file);
    // A file that does not load, or a run that breaks off, fails no single test.
    return { passed, failed: failed || Number(!ok || passed === 0), output };
  });

function readReport(file: string): Result {
  try {
    const report = JSON.parse(readFileSync(file, 'utf8'));
    return { passed: report.numPassedTests, failed: report.numFailedTests };
  } catch {
    return { passed: 0, failed: 0 };
  }
}

mkdirSync(cache, { recursive: true });

/** The journeys walk through the client that was just built. */
async function buildAndWalk(): Promise<Result[]> {
  const build = await check('build', 'tsx', 'tools/build.ts');
  if (build.failed) return [build];
  return [build, await tests('journeys', '--config', 'journeys/vitest.config.ts')];
}

const results = await Promise.all([
  buildAndWalk(),
  tests('tests'),
  check('types', 'tsc', '-p', '.'),
  check('lint', 'biome', 'check', '--error-on-warnings', '.'),
  check('floors', 'depcruise', 'src', '--config', '.dependency-cruiser.cjs'),
]).then(results => results.flat());

const sum = (key: keyof Result) => results.reduce((total, result) => total + result[key], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') ? 1 : 0;
