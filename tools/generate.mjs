// Joined content and drawn pictures, of which a clone only has the sources. Plain Node.js, like the rest of the set-up.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Each generator does nothing when its sources did not change. */
export async function generate() {
  // Waits for both, even if one fails: the other would still write files when the next start begins.
  const ends = await Promise.allSettled(['tools/content.ts', 'art/build.ts'].map(run));
  for (const { reason } of ends) if (reason) throw reason;
}
/** For callers that can't wait a second each time. */
export async function generateOnce() {
  if (!existsSync(join(root, 'public/res/atlas/ui.atlas'))) await generate();
}

function run(script) {
  return new Promise((resolve, reject) => {
    const tsx = pathToFileURL(join(root, 'node_modules/tsx/dist/loader.mjs')).href;
    const failed = () => reject(Object.assign(new Error(`${script} failed.`), { name: 'SetupError' }));
    spawn(process.execPath, ['--import', tsx, script], { cwd: root, stdio: 'inherit' })
      .on('error', reject)
      .on('exit', code => (code === 0 ? resolve() : failed())); // null after a crash
  });
}
