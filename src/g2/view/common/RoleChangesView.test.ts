/*
 * Tests RoleChangesView together with its schemes and cells, from a program string to the finished
 * children. Programs list changes as a name and parameters, separated by semicolons, and the
 * scheme decides which of them appear, in which groups and order. The tests read back positions,
 * visible texts, colours and the scale; the one about costs also puts a role with a filled bag
 * into the cache.
 */
import { HtmlText, Label, type Sprite } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoItem } from 'g2/info/InfoItem';
import { InfoMyRole } from 'g2/info/InfoMyRole';
import { InfoRoleKnowledge } from 'g2/info/InfoRoleKnowledge';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2Theme } from 'g2/Theme';
import { useShippedTexts, useTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { RoleChangesView } from './RoleChangesView';
import {
  ROLE_CHANGES_SCHEME_REQUIRE,
  ROLE_CHANGES_SCHEME_REQUIRE_CISS,
  ROLE_CHANGES_SCHEME_REWARD,
  ROLE_CHANGES_SCHEME_TEXT,
  ROLE_CHANGES_SCHEME_UPDATE,
  type RoleChangesScheme,
} from './roleChangesSchemes';

beforeEach(() => {
  useShippedTexts();
  // Shared by two products. The second overrides the wallet with 0, so that it holds a month card
  // but no money.
  const pack = { Name: '礼包', WalletType: 1, WalletValue: 60, MonthCardDays: 30 };
  useTables(
    {
      Item: [1, 2, 3, 4, 5, 6].map(ID => ({ ID, Name: `物${ID}`, Quality: 1, Icon: '' })),
      Property: [{ ID: 8, Name: '生命' }],
      Knowledge: [{ ID: 1, Name: '求生' }],
      NPC: [{ ID: 1, Name: '阿梨' }],
      Wallet: [{ ID: 1, Name: '瓶盖', Icon: '' }],
      Pet: [{ ID: 1, Name: '猎犬', DefaultPetOutlook: 1 }],
      PetOutlook: [{ ID: 1, PetID: 1, Outlook: 1 }],
      Zaiju: [{ ID: 1, Icon: '', Quality: 1, ValueItems: [] }],
      Recharge: [
        { ...pack, ID: 1 },
        { ...pack, ID: 2, WalletType: 0 },
      ],
    },
    G2DataMgr.inst(),
  );
});

function shown(scheme: RoleChangesScheme, program: string, width: number | null = null): RoleChangesView {
  const view = new RoleChangesView(width, scheme);
  view.displayProgram(new InfoRoleProgram(program));
  return view;
}
/**
 * Positions in the order of the children, which is the order of the groups and not that of the
 * program.
 */
const places = ({ children }: RoleChangesView) => children.map(({ x, y }) => [x, y]);

it('groups what it shows on grids, and has its size at once', () => {
  const items = 'BAG_UPDATE:1,-1,2,-1,3,-1,4,-1,5,-1';
  // The property comes first in the program but is shown below the items. Cells of 100 with gaps
  // of 10 put four in a row, 430 wide; the fifth ends at 210, and the next group starts 15 further
  // down.
  const costs = shown(ROLE_CHANGES_SCHEME_REQUIRE(), `PROPERTY_UPDATE:8,-1;${items}`);
  expect(places(costs)).toEqual([
    [0, 0],
    [110, 0],
    [220, 0],
    [330, 0],
    [0, 110],
    [0, 225],
  ]);
  expect([costs.width, costs.height]).toEqual([430, 258]);
  // Refreshing must replace the cells: added to the old ones, they would be 12.
  costs.refreshView();
  expect(costs.children.length).toBe(6);

  expect(places(shown(ROLE_CHANGES_SCHEME_REQUIRE(1), 'BAG_UPDATE:1,-1,2,-1'))).toEqual([
    [0, 0],
    [0, 110],
  ]);
  // An amount above zero is no cost, so this scheme shows nothing. The given width of 300 stays,
  // with a height of 0.
  const nothing = shown(ROLE_CHANGES_SCHEME_REQUIRE(), 'BAG_UPDATE:1,5', 300);
  expect([nothing.width, nothing.height]).toEqual([300, 0]);
});

it('leaves room for a vehicle between lines of text', () => {
  // The second place starts at 360, which is a text line of 350 and a gap of 10. The group below
  // begins at 125.
  const events = shown(ROLE_CHANGES_SCHEME_UPDATE(), 'CREATE_PET:1,1,1;BAG_UPDATE:1,1;PET_INC_EXP:5;ZAIJU_UNLOCK:1');
  expect(places(events)).toEqual([
    [0, 0],
    [360, 0],
    [0, 125],
    [110, 125],
  ]);
});

/** All texts of the cells, as a player reads them: coloured ones with their colour. */
function texts(node: Sprite): string[] {
  const own = node instanceof Label ? [node.text] : node instanceof HtmlText ? [node.innerHTML] : [];
  // Hidden children are skipped with all they contain, and empty texts are dropped, so the
  // expected lists hold just what can be read.
  return [...own, ...node.children.filter(({ visible }) => visible).flatMap(texts)].filter(Boolean);
}

// Expected texts follow the order of the scheme. Product 3 has no row and so leaves no text, and a
// change of 0 reads as a green "+0". Icons show the plain amount, such as -200, where lines add
// sign and colour.
it.each<[scheme: () => RoleChangesScheme, program: string, expected: string[]]>([
  [
    ROLE_CHANGES_SCHEME_TEXT,
    'BAG_UPDATE:1,-5,2,3;PROPERTY_UPDATE:8,0;KNOWLEDGE_INC_EXP:1,60;UPDATE_NPC_RS:1,-5',
    ['物1   [red -5]', '物2   [green +3]', '求生 经验 [green +60]', '生命   [green +0]', '阿梨 亲密度 [red -5]'],
  ],
  [ROLE_CHANGES_SCHEME_UPDATE, 'BAG_UPDATE:1,-200,2,15;PET_INC_EXP:9', ['宠物经验 [green +9]', '-200', '15']],
  [
    ROLE_CHANGES_SCHEME_REWARD,
    'RECHARGE_FF:1,3;RECHARGE_FF:2,1;RECHARGE_FF:3,1;UPDATE_WALLET:1,7;DRESS_UNLOCK:1;CREATE_PET:1,1,1',
    ['7', '(外观)', '猎犬', '礼包 X 3 (含180瓶盖、90天月卡)', '礼包 X 1 (含30天月卡)'],
  ],
])('tells what came and went %#', (scheme, program, expected) => {
  // Rewrites the markup into short marks. The two colour codes must match those of the cells, or
  // the raw tags stay in the text and the comparison fails.
  const read = (text: string) =>
    text
      .replaceAll('&nbsp;', ' ')
      .replaceAll("<font color='#25ec09'>", '[green ')
      .replaceAll("<font color='#d4020f'>", '[red ')
      .replaceAll('</font>', ']');
  expect(texts(shown(scheme(), program)).map(read)).toEqual(expected);
});

it('counts what the player has of a cost, and of what may be spent', () => {
  const role = new InfoMyRole();
  role.getRoleKnowledgesInfo().add(InfoRoleKnowledge.valueOf(1, 3, 0));
  // Two stacks of 3 of the same item, one in each form, and only the unbound one is locked. This
  // lets the tests tell the bag's count from the spendable one.
  for (const [form, lock] of [
    [Const.getItemCfgIDBinding(1), false],
    [Const.getItemCfgIDUnbinding(1), true],
  ] as const) {
    const item = new InfoItem();
    Object.assign(item, { count: 3, lock });
    item.setId(`${form}`);
    item.setConfigId(form);
    role.getRoleBagInfo().addItem(item);
  }
  // The role goes into the cache before any view is made, since the cells count while they are
  // drawn.
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MY_ROLE, role);
  const told = (scheme: RoleChangesScheme, program: string) =>
    shown(scheme, program).children.flatMap(function read(node): unknown[] {
      // Gives a word only for labels in one of the two condition colours. For other nodes the
      // result is falsy, and the search goes on in their children.
      const color =
        node instanceof Label && { [G2Theme.COLOR_FULLFILL]: 'met', [G2Theme.COLOR_UNFULLFILL]: 'unmet' }[node.color];
      return color ? [(node as Label).text, color] : node.children.flatMap(read);
    });
  // The plain id counts both stacks, 6 of 6, while an id of one particular form finds just one, 3
  // of 4. Level 3 meets the required 3.
  expect(told(ROLE_CHANGES_SCHEME_REQUIRE(), 'BAG_UPDATE:1,-6,100000001,-4;KNOWLEDGE_CHK_LV:1,3')).toEqual([
    '6/6',
    'met',
    '3/4',
    'unmet',
    '需要 求生 达到3级',
    'met',
  ]);
  // The locked stack can't be spent, so 3 of 6 remain.
  expect(told(ROLE_CHANGES_SCHEME_REQUIRE_CISS(), 'BAG_UPDATE:1,-6')).toEqual(['3/6', 'unmet']);
});

it('shrinks in a room that is too small for all cells', () => {
  const view = new RoleChangesView(100, ROLE_CHANGES_SCHEME_REWARD(), { width: 210, height: 100 });
  // One view is reused for all four programs. Two cells are 210 wide and just fit, five take 5 *
  // 100 + 4 * 10 = 540 and shrink to 210 / 540. The last program proves that the scale returns to
  // 1.
  const scales = ['1,1', '1,1,2,1', '1,1,2,1,3,1,4,1,5,1', '1,1'].map(items => {
    view.displayProgram(new InfoRoleProgram(`BAG_UPDATE:${items}`));
    return view.scaleX;
  });
  expect(scales).toEqual([1, 1, 210 / 540, 1]);
});
