import { Dictionary, loader } from 'engine';
import { tap, tapOn } from 'engine/testing/touch';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2TalkMgr, type TalkFrame } from 'g2/TalkMgr';
import { useShippedTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { beforeEach, expect, it, vi } from 'vitest';
import type { TalkPlayer } from './TalkPlayer';
import 'g2/view/common/LoadingView';
import './TalkPlayer';

const player = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_TALK_PLAYER).children[0] as TalkPlayer | undefined;
const heights = () => [player()!.ui_frame1.height, player()!.ui_frame2.height, player()!.ui_speechBg.height];
const touch = () => tap(375, 100);
const isGone = () => !player();

beforeEach(useShippedTables);

/** Returns the calls of the talk's callbacks: a line's place, or the answer and whether the talk was gone by then. */
function play(talks: TalkFrame[] | undefined, answers: string[] = [], program = ''): unknown[] {
  vi.spyOn(loader, 'load').mockImplementation((_files, complete) => (complete as (success: boolean) => void)(true));
  vi.spyOn(loader, 'get').mockReturnValue({ Talks: talks });
  const options = new Dictionary<number, string>();
  for (const [i, answer] of answers.entries()) options.set(i + 1, answer);
  const reward = program ? new InfoRoleProgram() : null;
  reward?.pushString(program);
  const heard: unknown[] = [];
  G2TalkMgr.inst().playTalk('talks/1.json', options, reward, 7, (quest, type, params) =>
    heard.push(type === G2TalkMgr.TAKE_EVENT_FRAME ? [params.playIndex, params.lastFrame] : [quest, params, isGone()]),
  );
  return heard;
}

it('goes on line by line at a tap, and ends with an answer alone', () => {
  const heard = play(
    [
      { Name: '老乔', Text: '一', Outlook: 3 },
      { Text: '二', Outlook: 0 },
      { Name: '老乔', Text: '三', Outlook: 3 },
    ],
    ['行', '没空'],
    'BAG_UPDATE:30002,2',
  );
  const seen = () => [player()!.ui_speechBg.visible, player()!.ui_narrationBg.visible, player()!.ui_bustPH.visible];
  expect([seen(), heard]).toEqual([[true, false, true], [[0, false]]]);
  const [frame1, frame2] = heights();
  touch();
  expect([seen(), heights()]).toEqual([
    [false, true, false],
    [frame1, frame2, 200],
  ]);
  touch();
  const more = 160 + 2 * 120;
  expect([seen(), heights()]).toEqual([
    [true, false, true],
    [frame1 + more, frame2 + more, 200],
  ]);
  touch();
  tapOn(player()!.ui_options.children[1]);
  touch();
  expect(heard).toEqual([
    [0, false],
    [1, false],
    [2, true],
    [7, 2, true],
  ]);
});

it('gives a long line a larger paper, above the answers', () => {
  play([{ Name: '老乔', Text: '长'.repeat(25 * 5), Outlook: 3 }], ['行']);
  const { ui_speechBg: paper, ui_options } = player()!;
  expect(heights()).toEqual([270 + 60 + 120, 177 + 60 + 120, 204 + 60]);
  expect(ui_options.y).toBeGreaterThan(paper.y + paper.height);
  tapOn(ui_options.children[0]);
});

it('ends at a tap where there is nothing to answer', () => {
  play([{ Text: '一', Outlook: 0 }]);
  touch();
  expect(isGone()).toBe(true);
});

it.each([[undefined], [[]]])('never stays without a line to say: %j', talks => {
  expect([play(talks, ['行']), isGone()]).toEqual([[], true]);
});

it('ends without a word at a logout', () => {
  const heard = play([{ Text: '一', Outlook: 0 }], ['行']);
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LOGOUT);
  expect([isGone(), heard]).toEqual([true, [[0, true]]]);
});
