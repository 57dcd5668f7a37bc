import type { Service } from '../http';

/** The page that players read before they enter a game server. The client knows only a few of its tags. */
export const announcement: Service = {
  page: () =>
    [
      "<font color='#cd9b00' size='30'>致各位幸存者</font>",
      '',
      '苍垣的长夜将尽，远山二区现已开放。',
      '',
      "<font color='#cd9b00'>本次更新</font>",
      '· 新的营地已经可以建立，记得先备好木材。',
      '· 饿着肚子，伤口好得慢，上路前先吃饱。',
      '· 旧城集市恢复了每日补货。',
      '',
      '愿晨雾散去时，你我仍在路上。',
    ].join('<br>'),
};
