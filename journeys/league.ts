import { control, journey } from './harness';

journey('leaves a league, founds another and takes somebody in', async player => {
  const { world } = player.servers;
  await player.enterGame();
  await player.tap(control('m_tabBtn3'));
  await player.tap('联盟');
  await player.see('夜行人');
  await player.picture('league');
  await player.tap('退出联盟');
  await player.tap('是');

  await player.type(control('ui_input'), '灯塔');
  await player.tap('搜 索');
  await player.miss('北坡守望');
  await player.tap('换一批');
  await player.see('北坡守望');
  await player.picture('leagues');

  await player.tap('创建联盟');
  await player.type(control('ui_input'), '山那边');
  await player.picture('league foundation');
  await player.tap('确 认');
  await player.see('你就是会长');
  await player.tap('确认');
  await player.see('成员数:1');

  world.passTime(); // somebody hears of it
  await player.tap('申请列表');
  await player.see('申请加入联盟');
  await player.picture('league requests');
  await player.tap(control('m_agreeBtn'));
  await player.see('现在没有人申请');
  await player.tap(control('ui_closeBtn'));
  await player.see('成员数:2');

  await player.tap(control('ui_memoBtn'));
  await player.type(control('ui_memoEdit'), '八点在火车站集合。');
  await player.picture('league memo');
  await player.tap('保存');
  await player.see('八点在火车站');
  await player.tap('小棠');
  await player.see('移出联盟');
  await player.picture('league member');
});
