// The client and its servers for somebody who works on it or plays it, behind one address.
import { createServer } from 'vite';

const vite = await createServer({ server: { host: '127.0.0.1', port: 8600 } });
await vite.listen();
const [address] = vite.resolvedUrls?.local ?? [];
console.log(`\n  苍垣纪行: ${address}\n`);
