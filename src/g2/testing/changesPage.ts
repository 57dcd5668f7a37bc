/** Costs, conditions, rewards and results of programs on one page: every command in every scheme. */
import { Label, Panel, stage, View } from 'engine';
import { G2CacheMgr } from 'g2/CacheMgr';
import { ACCOUNT_TABLES, G2DataMgr, GAME_TABLES, type Row } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoItem } from 'g2/info/InfoItem';
import { InfoMyRole } from 'g2/info/InfoMyRole';
import { InfoRoleKnowledge } from 'g2/info/InfoRoleKnowledge';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { LangMgr } from 'g2/lang/LangMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import {
  ROLE_CHANGES_SCHEME_REQUIRE,
  ROLE_CHANGES_SCHEME_REQUIRE_CISS,
  ROLE_CHANGES_SCHEME_REWARD,
  ROLE_CHANGES_SCHEME_TEXT,
  ROLE_CHANGES_SCHEME_UPDATE,
} from 'g2/view/common/roleChangesSchemes';
import { textColor } from 'ui/textColor';

export * from 'engine';

const COMMANDS = [
  'BAG_UPDATE:40001,-5,100040002,-20000,10001,-1,40003,-3,40004,-2,30001,15,100060004,1',
  'PROPERTY_UPDATE:9,-30;PROPERTY_UPDATE:8,40;PROPERTY_GET_CHK:8,60',
  'KNOWLEDGE_INC_EXP:1,60;KNOWLEDGE_CHK_LV:1,3;KNOWLEDGE_CHK_LV:2,1;CHK_BAG_EQUIP:10006',
  'BAG_ADD_EX:a,100010001,1,8000,3,1,5;BAG_ADD_EX_1:b,200010002,1,3000,2,0.5,1,5',
  'UPDATE_NPC_RS:2,5;UPDATE_NPC_RS:1,-5',
  'UPDATE_WALLET:1,12000;RECHARGE_FF:1,2;RECHARGE_FF:1001,1,1,300,30',
  'DRESS_UNLOCK:10010;ZAIJU_UNLOCK:1;CREATE_PET:1,3,4;PET_INC_EXP:15',
];
const SCHEMES = {
  TEXT: ROLE_CHANGES_SCHEME_TEXT,
  REQUIRE: ROLE_CHANGES_SCHEME_REQUIRE,
  REQUIRE_CISS: ROLE_CHANGES_SCHEME_REQUIRE_CISS,
  REWARD: ROLE_CHANGES_SCHEME_REWARD,
  UPDATE: ROLE_CHANGES_SCHEME_UPDATE,
};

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

/** Rows that the shipped tables may lack. */
function addSamples(): void {
  const tables = G2DataMgr.inst();
  tables.getDic('Zaiju').set(1, { ID: 1, Icon: 'jerrycan.png', Quality: 3 } as Row<'Zaiju'>);
  const product = { Name: '一袋瓶盖', WalletType: 1, WalletValue: 60, MonthCardDays: 0 };
  for (const ID of [1, 1001]) tables.getDic('Recharge').set(ID, { ...product, ID } as Row<'Recharge'>);
}

/** Enters a role that meets some of the conditions. */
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
  const panel = stage.addChild(new Panel()).size(750, 1334);
  panel.name = 'schemes';
  panel.barV.skin = 'ui/vscroll.png';
  const page = panel.addChild(new View()).pos(20, 0);
  let y = 20;
  for (const [name, scheme] of Object.entries(SCHEMES)) {
    const title = page.addChild(new Label(name)).pos(0, y);
    Object.assign(title, { fontSize: 20, color: textColor.accent });
    const view = page.addChild(new RoleChangesView(710, scheme())).pos(0, y + 30);
    view.name = name;
    const changes = new InfoRoleProgram(COMMANDS.join(';')).toRoleChanges(scheme().mode);
    changes.putChange1(Const.ROLE_CMD_SKILL_INC_EXP, 101, 25); // no command: it comes from the server alone
    view.setUserData(changes);
    y += view.height + 40;
  }
  page.size(710, y);
}
