import { journey } from './harness';

journey('opens the client', async player => {
  await player.tap('同 意');
  await player.see('手机注册');
});
