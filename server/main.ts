// The servers as a process of their own, for `npm start`: it starts them anew after a change of their code or data.
import { startServers } from './index';

const { settings, controlUrl } = await startServers({
  ports: [8601, 8602, 8603],
  tell: line => console.log(`  ${line}`),
});
process.send?.({ settings, controlUrl });
process.on('disconnect', () => process.exit());
