// Makes a clone ready to run: packages, joined content, pictures and, with --browser, what browser tests need.
// Runs on plain Node.js, because before it there are no packages. Does nothing that is done already.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { generate } from './generate.mjs';

const root = fileURLToPath(new URL('..', import.meta.url));
const stampFile = join(root, 'node_modules/.cache/setup');

class SetupError extends Error {}

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 12)) {
    throw new SetupError(`Node.js 20.12 or newer is needed; this is ${process.version}.`);
  }
}

/** Installs packages when the lock file changed since the last time. */
function installPackages() {
  const stamp = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .update(`${process.platform} ${process.arch}`)
    .digest('hex');
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return;
  console.log('Installing packages ...');
  // `ci` starts from nothing; a tree in use keeps what it has.
  const fresh = !existsSync(join(root, 'node_modules'));
  const args = [...(fresh ? ['ci'] : ['install', '--no-save']), '--no-audit', '--no-fund', '--loglevel=error'];
  try {
    execFileSync('npm', args, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
  } catch {
    throw new SetupError('npm could not install the packages; its own message stands above.');
  }
  mkdirSync(dirname(stampFile), { recursive: true });
  writeFileSync(stampFile, stamp);
}

try {
  checkNode();
  installPackages();
  await generate();
  if (process.argv.includes('--browser')) (await import('./browser.mjs')).ensureBrowser();
} catch (error) {
  if (!(error instanceof SetupError) && error.name !== 'SetupError') throw error;
  console.error(error.message);
  process.exit(1);
}
