import { expect, vi } from 'vitest';
import { codesOf } from '../server/areas/account';
import { control, journey, type Player } from './harness';

const MOBILE = '13812345678';
/** The frame in which the guide wants a tap. */
const HERE = control('m_clickFrame');
const MAP = control('ui_worldBtn');
const RIFLE = control('item10001');
const SECONDS_FOR_A_RIFLE = 20;

journey('makes a role, and is led from the first step to a camp of its own', async player => {
  await makeRole(player);

  await makeRifle(player);
  await player.tapUntil('本事都在技能里', HERE);
  await comeBack(player);
  await player.tapUntil('战斗准备', HERE);
  await player.tapUntil('按住不放', HERE);
  await player.hold(HERE);
  await player.see('战斗胜利');
  await player.tap('确 定');
  await player.tapUntil('路在脚下了', HERE);
  await player.tap(HERE);
  await player.miss(MAP);

  await talk(player, '杜老师', 2, '您说');
  await talk(player, '杜老师', 3, '我这就回去');
  await travel(player, '北郊加油站');
  for (let i = 0; i < 2; i++) {
    await player.tap(control('m_engCostLabel'));
    await player.tap('离开');
  }
  await talk(player, '老乔', 3, '都在');
  await talk(player, '老乔', 7, '我带到');
  await travel(player, '公路收费站');
  await travel(player, '旧城集市', { from: '公路收费站', region: '旧城', drag: -150 });
  await talk(player, '石根', 7, '斧子我收下');

  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.5); // a better rank would be told in a dialog of its own
  await player.tapUntil('每一锤都不一样', HERE);
  luck.mockRestore();
  await player.tap(HERE);
  await player.tap(control('ui_closeBtn'));
  await player.tap('取消');
  await travel(player, '麦田农舍', { from: '旧城集市', region: '北郊', drag: 150 });
  await travel(player, '老槐营地');
  await player.tapUntil('灯亮着，门开着', HERE);
  await player.tap(HERE);
  await player.miss(HERE);
  await player.picture('own camp');
});

journey('leads also a player who goes home first, builds a bed, and drops the first rifle', async player => {
  await makeRole(player);
  await player.tapUntil(control('m_createFurnBtn'), control('m_backHomeBtn')); // who insists may go another way
  await player.tapUntil('创建家具', HERE);
  await player.tapUntil(control('furn10'), '创 建');
  await makeRifle(player);

  await player.tapUntil('枪还压在背包里', HERE);
  await player.tapUntil(RIFLE, control('m_tabBtn1'));
  await player.tap(RIFLE);
  await player.tap(control('ui_dropBtn'));
  await player.tap('是');
  await makeRifle(player);
  await player.tapUntil('本事都在技能里', HERE);
});

async function makeRole(player: Player): Promise<void> {
  player.servers.world.leadsNewRoles = true;
  await player.tap('同 意');
  await player.type(control('m_mobileInput'), MOBILE);
  await player.tap('获取校验码');
  const code = () => codesOf(player.servers.world).get(MOBILE)?.code;
  await expect.poll(code).toBeTruthy();
  await player.type(control('m_validCodeInput'), code()!);
  await player.type(control('m_passwordInput'), 'secret123');
  await player.tap('注 册 账 号');

  await player.tap(control('m_btnCloseAnno'));
  await player.tap('开始游戏');
  await player.see('角色列表');
  await player.miss('继续');
  await player.tap(control('m_createBtn'));

  await player.tap(control('m_genderCheck'));
  await player.tap('眼睛');
  await player.tap('厨师');
  await player.see('能让十个人靠一锅汤熬过一晚。');
  await player.type(control('m_nameInput'), '阿梨');
  await player.tap('继 续');

  await player.see('信号断掉的那天');
  await player.tapUntil('生命', control('ui_black'));
}

/** Follows the guide to the work table, and waits for what it makes. */
async function makeRifle(player: Player): Promise<void> {
  await player.tapUntil('制作中...', HERE);
  player.servers.world.clockOffset += SECONDS_FOR_A_RIFLE;
  await comeBack(player);
}

async function comeBack(player: Player): Promise<void> {
  await player.page.reload();
  await player.startGame();
}

async function talk(player: Player, person: string, quest: number, answer: string): Promise<void> {
  await player.tapUntil(control(`quest${quest}`), person); // the journey may not quite be over
  await player.tap(control(`quest${quest}`));
  await player.tapUntil(control('option1'), control('ui_frame1'));
  await player.tap(answer);
}

/** Travels to a place that may lie behind a border: then a sign at the edge of this map leads to the next one. */
async function travel(
  player: Player,
  place: string,
  next?: { from: string; region: string; drag: number },
): Promise<void> {
  await player.tap(control('m_nameLabel'));
  await player.see(MAP);
  if (next) {
    await player.drag(next.from, next.drag, 0);
    await player.tap(next.region);
  }
  await player.tap(place);
  await player.tap('前往');
  await player.miss(MAP);
  await player.see(place);
}
