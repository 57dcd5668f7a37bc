/** The present festival. */
export class ActivityConst {
  static readonly FESTIVAL_TAB_TYPE_QIFU = 1;
  static readonly FESTIVAL_TAB_TYPE_MAZE = 2;
  static readonly FESTIVAL_TAB_TYPE_INFO = 3;

  static readonly FESTIVAL_TAB_CONFIG: { type: number; name: string }[] = [
    { type: ActivityConst.FESTIVAL_TAB_TYPE_QIFU, name: '祈福' },
    { type: ActivityConst.FESTIVAL_TAB_TYPE_MAZE, name: '探查研究所' },
    { type: ActivityConst.FESTIVAL_TAB_TYPE_INFO, name: '活动说明' },
  ];

  static readonly FESTIVAL_INFO_HTML = [
    "各位幸存者，元宵好。<font color='#e5d9cd'>今晚集市不收摊，河边的灯也不灭。</font><br/><br/><br/>",
    "<font color='#e5d9cd'>放灯祈福</font><br/>在祈福页放一盏花灯，就有一份随机奖励；放得够多，还能领取累计奖励。",
  ].join('');
}
