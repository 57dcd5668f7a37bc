import { journey } from './harness';

journey('opens the client', async player => {
  await player.tap('同 意');
  await player.see('手机注册');
});

journey('starts without the list of its files', async player => {
  await player.page.route('**/version.json*', route => route.abort());
  await player.page.reload();
  await player.tap('同 意');
  await player.see('手机注册');
});
