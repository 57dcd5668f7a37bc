import { journey } from './harness';

journey('opens the client', async player => {
  await player.see('Now Loading...');
});
