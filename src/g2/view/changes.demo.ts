/** What programs cost, ask for, give and have done: every command in every scheme, to look at. */
import { Label, stage, View } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { ACCOUNT_TABLES, G2DataMgr, GAME_TABLES, type Row } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoItem } from 'g2/info/InfoItem';
import { InfoMyRole } from 'g2/info/InfoMyRole';
import { InfoRoleKnowledge } from 'g2/info/InfoRoleKnowledge';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { LangMgr } from 'g2/lang/LangMgr';
import { textColor } from 'ui/textColor';
import { RoleChangesView } from './common/RoleChangesView';
import {
  ROLE_CHANGES_SCHEME_REQUIRE,
  ROLE_CHANGES_SCHEME_REQUIRE_CISS,
  ROLE_CHANGES_SCHEME_REWARD,
  ROLE_CHANGES_SCHEME_TEXT,
  ROLE_CHANGES_SCHEME_UPDATE,
} from './common/roleChangesSchemes';

export * from 'engine';

const COSTS = [
  'BAG_UPDATE:40001,-5,100040002,-20000,10001,-1,40003,-3,40004,-2',
  'PROPERTY_UPDATE:9,-30;PROPERTY_GET_CHK:8,60',
  'KNOWLEDGE_CHK_LV:1,3;KNOWLEDGE_CHK_LV:2,1;CHK_BAG_EQUIP:10006',
];
const GAINS = [
  'BAG_UPDATE:30001,15,100060004,1;BAG_ADD_EX:a,100010001,1,8000,3,1,5;BAG_ADD_EX_1:b,200010002,1,3000,2,0.5,1,5',
  'PROPERTY_UPDATE:8,40;KNOWLEDGE_INC_EXP:1,60;PET_INC_EXP:15;UPDATE_NPC_RS:2,5;UPDATE_NPC_RS:1,-5',
  'UPDATE_WALLET:1,12000;RECHARGE_FF:1,2;RECHARGE_FF:1001,1,1,300,30',
  'DRESS_UNLOCK:10010;ZAIJU_UNLOCK:1;CREATE_PET:1,3,4',
];

/** The tables and texts are those of the game, as its loader finds them. */
export function showChanges(): void {
  stage.graphics.drawRect(0, 0, 750, 1334, '#27221c');
  LangMgr.inst().load(LangMgr.CN, () =>
    G2DataMgr.inst().load([...ACCOUNT_TABLES, ...GAME_TABLES], () => {
      addSamples();
      enterRole();
      showSchemes();
    }),
  );
}

/** Whatever the tables hold by now. */
function addSamples(): void {
  const tables = G2DataMgr.inst();
  tables.getDic('Pet').set(1, { ID: 1, Name: '灰耳猎犬', DefaultPetOutlook: 1 } as Row<'Pet'>);
  tables.getDic('PetOutlook').set(1, { ID: 1, Outlook: 111 } as Row<'PetOutlook'>);
  tables.getDic('Zaiju').set(1, { ID: 1, Icon: 'jerrycan.png', Quality: 3 } as Row<'Zaiju'>);
  const product = { Name: '一袋瓶盖', WalletType: 1, WalletValue: 60, MonthCardDays: 0 };
  for (const ID of [1, 1001]) tables.getDic('Recharge').set(ID, { ...product, ID } as Row<'Recharge'>);
}

/** Somebody who has a part of what is asked for. */
function enterRole(): void {
  const role = new InfoMyRole();
  role.gender = Const.GENDER_MALE;
  role.getRoleKnowledgesInfo().add(InfoRoleKnowledge.valueOf(1, 3, 0));
  for (const [id, count] of [
    [100040001, 3],
    [200040001, 2],
    [100040002, 123456],
  ]) {
    const item = new InfoItem();
    item.setId(`${id}`);
    item.setConfigId(id);
    item.setCount(count);
    role.getRoleBagInfo().addItem(item);
  }
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MY_ROLE, role);
}

function showSchemes(): void {
  const [costs, gains] = [COSTS, GAINS].map(pieces => new InfoRoleProgram(pieces.join(';')));
  const all = new InfoRoleProgram([...COSTS, ...GAINS].join(';'));
  const page = stage.addChild(new View()).pos(20, 10);
  page.name = 'schemes';
  let y = 0;
  for (const { name, scheme, program } of [
    { name: 'TEXT', scheme: ROLE_CHANGES_SCHEME_TEXT(), program: all },
    { name: 'REQUIRE', scheme: ROLE_CHANGES_SCHEME_REQUIRE(), program: costs },
    { name: 'REQUIRE_CISS', scheme: ROLE_CHANGES_SCHEME_REQUIRE_CISS(), program: costs },
    { name: 'REWARD', scheme: ROLE_CHANGES_SCHEME_REWARD(), program: gains },
    { name: 'UPDATE', scheme: ROLE_CHANGES_SCHEME_UPDATE(), program: all },
  ]) {
    const title = page.addChild(new Label(name)).pos(0, y);
    Object.assign(title, { fontSize: 20, color: textColor.accent });
    const view = page.addChild(new RoleChangesView(710, scheme)).pos(0, y + 30);
    view.name = name;
    view.displayProgram(program);
    y += view.height + 40;
  }
}
