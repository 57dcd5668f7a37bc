import { type Dialog, DialogManager, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { tap, tapOn } from 'engine/testing/touch';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { OpenUriUnsupportDialog } from 'g2/common/OpenUriUnsupportDialog';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { GameListViewUI } from 'ui/account/GameListViewUI';
import { beforeEach, expect, test, vi } from 'vitest';
import { BlockInfoDialog } from './BlockInfoDialog';
import { ConfirmDialog } from './ConfirmDialog';
import { GiftDialog } from './GiftDialog';
import { HtmlDialog } from './HtmlDialog';
import { InfoDialog } from './InfoDialog';
import { showAnnouncement } from './noticeText';

let manager: DialogManager;
let answers: unknown[][];
const handler = (...answer: unknown[]) => void answers.push(answer);
const hub = G2EventMgr.inst();

beforeEach(() => {
  stage.destroyChildren();
  manager = stage.addChild(new DialogManager());
  answers = [];
});

function open<T extends Dialog>(dialog: T): T {
  manager.open(dialog);
  pass(300); // before that the shade takes no tap
  return dialog;
}

/** A text of exactly this height. */
const high = (height: number) => `<font size='${height / 1.25}'>字</font>`;

test('frames grow with their text around the middle of the screen', () => {
  const sizes: [content: string, confirm: number[], info: number[], block: number][] = [
    ['', [150, 335, 329, 160, 230], [100, 256, 256, 100, 75, 180], 100],
    [high(95), [150, 335, 329, 160, 230], [100, 256, 256, 100, 75, 180], 100],
    [high(100), [150, 335, 329, 160, 230], [140, 296, 296, 140, 115, 220], 140],
    [high(150), [190, 375, 369, 200, 270], [190, 346, 346, 190, 165, 270], 190],
  ];
  for (const [content, ...expected] of sizes) {
    const ask = new ConfirmDialog('', content, '', '', null, null);
    const tell = new InfoDialog('', content, '', null, null);
    const block = new BlockInfoDialog('', content);
    expect([
      [ask.ui_middle, ask.ui_dlg, ask.ui_bg, ask.ui_bg2].map(part => part.height).concat(ask.ui_bottom.y),
      [tell.ui_middle, tell.ui_dlg, tell.ui_frame1, tell.ui_frame2, tell.ui_frame3]
        .map(part => part.height)
        .concat(tell.ui_bottom.y),
      block.ui_middle.height,
    ]).toEqual(expected);
    expect(ask.ui_dlg.pivotY).toBe(ask.ui_dlg.height / 2);
  }
});

test('a text higher than the stage scrolls, and its buttons can still be tapped', () => {
  const text = `${'字<br>'.repeat(60)}字`;
  const ask = open(new ConfirmDialog('', text, '', '', null, handler));
  const tell = open(new InfoDialog('', text, '', null, handler));
  const block = open(new BlockInfoDialog('', text));
  for (const { ui_inner } of [ask, tell, block]) expect(ui_inner.barV.max).toBe(61 * 35 - 10 - ui_inner.height);
  for (const { ui_dlg, height } of [ask, tell]) expect(ui_dlg.height).toBeLessThan(height);
  block.close();
  tapOn(tell.ui_yesBtn);
  tapOn(ask.ui_noBtn);
  expect(answers).toEqual([[null], [false, null]]);
});

test('more gifts than the stage has room for can be scrolled', () => {
  const gift = (count: number) => {
    const program = new InfoRoleProgram();
    for (let id = 1; id <= count; id++) program.pushItemUpdate(id, 1);
    const dialog = open(new GiftDialog(''));
    dialog.setUserData(program);
    return dialog;
  };
  expect(gift(5).ui_rewardPanel.barV.max).toBe(0);
  const many = gift(80);
  expect([many.ui_rewardPanel.barV.max > 0, many.height < stage.designHeight]).toEqual([true, true]);
  tapOn(many.ui_confirmBtn);
  expect(many.displayedInStage).toBe(false);
});

test('a message that is no markup shows as it stands', () => {
  for (const { ui_content } of [
    new ConfirmDialog('', '&lt;a<b', '', '', null, null),
    new InfoDialog('', '&lt;a<b', '', null, null),
    new BlockInfoDialog('', '&lt;a<b'),
  ]) {
    expect(ui_content.textWidth).toBe('<a<b'.length * 10);
  }
});

test('an announcement is as high as its text, up to the stage; of one without end only the beginning shows', () => {
  const view = new GameListViewUI();
  const heightOf = (markup: string) => {
    showAnnouncement(view, markup);
    return view.ui_annoFrame.height;
  };
  const [short, long] = [10, 20].map(lines => heightOf('字<br>'.repeat(lines)));
  expect([long - short, view.m_annoPanel.barV.max]).toEqual([400, 0]);
  expect(heightOf("<font size='24'>字</font><br>".repeat(40_000))).toBeLessThan(stage.designHeight);
  expect(view.m_annoPanel.barV.max).toBeGreaterThan(0);
  expect(view.m_annoDiv.innerHTML.length).toBeLessThan(31_000);
});

test('a question is answered once, after it has closed; closing it answers nothing', () => {
  const ask = open(
    new ConfirmDialog('战斗', '加入吗?', '加入', '不', 7, (...answer: unknown[]) => {
      answers.push([...answer, ask.displayedInStage]);
    }),
  );
  tapOn(ask.ui_yesBtn);
  open(ask);
  tapOn(ask.ui_noBtn);
  expect(answers).toEqual([[true, 7, false]]);

  tapOn(open(new ConfirmDialog('', '', '', '', 8, handler)).ui_noBtn);
  tapOn(open(new ConfirmDialog('', '', '', '', 9, handler)).ui_closeBtn);
  tapOn(open(new InfoDialog('', '', '', 10, handler)).ui_yesBtn);
  tapOn(open(new InfoDialog('', '', '', 11, handler)).ui_closeBtn);
  tapOn(open(new InfoDialog('', '', '', null, null)).ui_yesBtn);
  expect(answers.slice(1)).toEqual([[false, 8], [10]]);
});

test('questions with an id tell that they are there and take their answer from elsewhere', () => {
  const told: number[] = [];
  const answerAtOnce = (id: number) => {
    told.push(id);
    if (id === 5) hub.event(G2EventMgr.EVENT_ID_INTERACT_CONFIRM, [id, true]);
  };
  hub.on(G2EventMgr.EVENT_ID_CONFIRM_ENTER, null, answerAtOnce);
  const ask = (name: string, id?: number) => open(new ConfirmDialog('', '', '', '', name, handler, id));
  ask('without');
  for (const name of ['a', 'b']) ask(name, 1);
  const other = ask('other', 2);
  hub.event(G2EventMgr.EVENT_ID_INTERACT_CONFIRM, [1, false]);
  expect([told, answers.splice(0)]).toEqual([
    [1, 1, 2],
    [
      [false, 'a'],
      [false, 'b'],
    ],
  ]);
  other.close();
  hub.event(G2EventMgr.EVENT_ID_INTERACT_CONFIRM, [2, true]);
  expect(answers).toEqual([]);
  ask('at once', 5);
  expect(answers).toEqual([[true, 'at once']]);
  hub.off(G2EventMgr.EVENT_ID_CONFIRM_ENTER, null, answerAtOnce);
});

test('nothing gets past the notice that the client has to be restarted', () => {
  const below = open(new InfoDialog('', '', '', null, handler));
  const block = open(new BlockInfoDialog('错误', '请重启'));
  tapOn(below.ui_yesBtn);
  tap(1, 1);
  expect([answers, block.displayedInStage]).toEqual([[], true]);
});

test('an agreement scrolls, bears bad markup and closes by a tap beside it', () => {
  const send = vi.spyOn(ClientInfo, 'send').mockReturnValue();
  const dialog = open(new HtmlDialog());
  dialog.set('游戏用户协议', '条款<br>'.repeat(50));
  expect([dialog.ui_title.text, dialog.ui_contentPanel.barV.max > 0]).toEqual(['游戏用户协议', true]);
  dialog.set('坏', `${'长'.repeat(30)}<font`);
  expect(send).toHaveBeenCalledWith(`${'长'.repeat(23)}...`);
  tap(375, 667);
  expect(dialog.displayedInStage).toBe(true);
  tap(20, 667);
  expect(dialog.displayedInStage).toBe(false);
});

test('a link that cannot be opened stands in a field', () => {
  const dialog = open(new OpenUriUnsupportDialog());
  dialog.userData = 'https://example.com/a?b=1';
  expect(dialog.ui_input.text).toBe('https://example.com/a?b=1');
  tapOn(dialog.ui_closeBtn);
  expect(dialog.displayedInStage).toBe(false);
});
