import type { View } from 'engine';
import { Const } from 'g2/define/Const';
import type { InfoRoleChange } from 'g2/info/InfoRoleChange';
import type { ChangeCell } from './changeCell';
import { RoleChangeCreatePetView } from './RoleChangeCreatePetView';
import {
  RoleChange_BagAddEx,
  RoleChange_BagImgView,
  RoleChange_BagTextView,
  RoleChange_DressUnlock,
  RoleChange_KnowledgeExp,
  RoleChange_NPCRs,
  RoleChange_PetIncExp,
  RoleChange_PropertyView,
  RoleChange_RechargeFF,
  RoleChange_SkillExp,
  RoleChange_ZaijuUnlock,
} from './RoleChangesCommonItemView';
import {
  RoleChangesItemView_BagUpdateRequire,
  RoleChangesItemView_ChkBagEquipRequire,
  RoleChangesItemView_KnowledgeChkLvRequire,
} from './RoleChangesRequireItemView';
import { WalletItemView } from './WalletItemView';

// Schemes for changes to a role: the groups, and a cell for each type.

type Maker = (change: InfoRoleChange) => View;

/** Changes that stand together. The size of the grid's cells is this one, whatever the views in them have. */
interface Group {
  types: string[];
  paddingX: number;
  paddingY: number;
  cellSize: { width: number; height: number };
  /** 0: all in one row. */
  columns: number;
}
export interface RoleChangesScheme {
  /** The mode for programs unless the caller names another: one of `ROLE_CHANGES_DISPLAY_MODE_...`. */
  mode: number;
  layout: { groups: Group[]; paddingY: number };
  creators: Record<string, Maker>;
}

const make =
  (Cell: new () => View & ChangeCell): Maker =>
  change => {
    const cell = new Cell();
    cell.setUserData(change);
    return cell;
  };
const ITEM_SIZE = 108;
/** Pictures have sizes from 100 to 110. Beside items they are made as large as these. */
const makeIcon =
  (Cell: new () => View & ChangeCell): Maker =>
  change => {
    const cell = make(Cell)(change);
    cell.scaleX = cell.scaleY = ITEM_SIZE / cell.width;
    return cell;
  };

export const createPropertyItemView = make(RoleChange_PropertyView);
export const createBagItemView_Img = make(RoleChange_BagImgView);
export const createBagItemView_Text = make(RoleChange_BagTextView);
export const createBagAddExView = make(RoleChange_BagAddEx);
export const createKnowledgeExpView = make(RoleChange_KnowledgeExp);
export const createSkillExpView = make(RoleChange_SkillExp);
export const createPetIncExpView = make(RoleChange_PetIncExp);
export const createNpcRsView = make(RoleChange_NPCRs);
export const createCreatePetView = makeIcon(RoleChangeCreatePetView);
export const createDressUnlockView = makeIcon(RoleChange_DressUnlock);
export const createZaijuUnlockView = makeIcon(RoleChange_ZaijuUnlock);
export const createWalletView = makeIcon(WalletItemView);
export const createRechargeFFView = make(RoleChange_RechargeFF);
export const createRoleChangesItemView_BagUpdateRequire = make(RoleChangesItemView_BagUpdateRequire);
export const createRoleChangesItemView_KnowledgeChkLvRequire = make(RoleChangesItemView_KnowledgeChkLvRequire);
export const createRoleChangesItemView_ChkBagEquipRequire = make(RoleChangesItemView_ChkBagEquipRequire);
export function createRoleChangesItemView_BagUpdateRequireCISS(change: InfoRoleChange): View {
  const cell = new RoleChangesItemView_BagUpdateRequire(true);
  cell.setUserData(change);
  return cell;
}

const group = (width: number, height: number, columns: number, ...types: string[]): Group => ({
  types,
  paddingX: 10,
  paddingY: 10,
  cellSize: { width, height },
  columns,
});

// Each call gives a new scheme, which its caller may change. `columns` are those of the items.

export const ROLE_CHANGES_SCHEME_TEXT = (): RoleChangesScheme => ({
  mode: Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE,
  layout: {
    groups: [
      group(300, 18, 2, Const.ROLE_CMD_BAG_UPDATE),
      group(350, 18, 2, Const.ROLE_CMD_KNOWLEDGE_INC_EXP),
      group(350, 18, 2, Const.ROLE_CMD_SKILL_INC_EXP),
      group(300, 18, 2, Const.ROLE_CMD_PROPERTY_UPDATE),
      group(350, 18, 2, Const.ROLE_CMD_UPDATE_NPC_RS),
    ],
    paddingY: 10,
  },
  creators: {
    [Const.ROLE_CMD_BAG_UPDATE]: createBagItemView_Text,
    [Const.ROLE_CMD_KNOWLEDGE_INC_EXP]: createKnowledgeExpView,
    [Const.ROLE_CMD_SKILL_INC_EXP]: createSkillExpView,
    [Const.ROLE_CMD_PROPERTY_UPDATE]: createPropertyItemView,
    [Const.ROLE_CMD_UPDATE_NPC_RS]: createNpcRsView,
  },
});

const requireScheme = (createItemView: Maker, columns: number): RoleChangesScheme => ({
  mode: Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE,
  layout: {
    groups: [
      group(100, 100, columns, Const.ROLE_CMD_BAG_UPDATE),
      group(350, 18, 2, Const.ROLE_CMD_KNOWLEDGE_CHK_LV),
      group(300, 18, 2, Const.ROLE_CMD_PROPERTY_UPDATE),
      group(350, 18, 2, Const.ROLE_CMD_CHK_BAG_EQUIP),
    ],
    paddingY: 15,
  },
  creators: {
    [Const.ROLE_CMD_BAG_UPDATE]: createItemView,
    [Const.ROLE_CMD_KNOWLEDGE_CHK_LV]: createRoleChangesItemView_KnowledgeChkLvRequire,
    [Const.ROLE_CMD_PROPERTY_UPDATE]: createPropertyItemView,
    [Const.ROLE_CMD_CHK_BAG_EQUIP]: createRoleChangesItemView_ChkBagEquipRequire,
  },
});
export const ROLE_CHANGES_SCHEME_REQUIRE = (columns = 4) =>
  requireScheme(createRoleChangesItemView_BagUpdateRequire, columns);
/** For costs that the camp's stores may help to pay. */
export const ROLE_CHANGES_SCHEME_REQUIRE_CISS = (columns = 4) =>
  requireScheme(createRoleChangesItemView_BagUpdateRequireCISS, columns);

export const ROLE_CHANGES_SCHEME_REWARD = (columns = 5): RoleChangesScheme => ({
  mode: Const.ROLE_CHANGES_DISPLAY_MODE_REWARD,
  layout: {
    groups: [
      group(
        100,
        100,
        columns,
        Const.ROLE_CMD_BAG_UPDATE,
        Const.ROLE_CMD_BAG_ADD_EX,
        Const.ROLE_CMD_BAG_ADD_EX_1,
        Const.ROLE_CMD_UPDATE_WALLET,
        Const.ROLE_CMD_DRESS_UNLOCK,
        Const.ROLE_CMD_ZAIJU_UNLOCK,
        Const.ROLE_CMD_CREATE_PET,
      ),
      group(300, 18, 1, Const.ROLE_CMD_RECHARGE_FF),
      group(300, 18, 1, Const.ROLE_CMD_PROPERTY_UPDATE),
      group(350, 18, 1, Const.ROLE_CMD_KNOWLEDGE_INC_EXP, Const.ROLE_CMD_PET_INC_EXP),
      group(350, 18, 1, Const.ROLE_CMD_UPDATE_NPC_RS),
    ],
    paddingY: 15,
  },
  creators: {
    [Const.ROLE_CMD_BAG_UPDATE]: createBagItemView_Img,
    [Const.ROLE_CMD_BAG_ADD_EX]: createBagAddExView,
    [Const.ROLE_CMD_BAG_ADD_EX_1]: createBagAddExView,
    [Const.ROLE_CMD_UPDATE_WALLET]: createWalletView,
    [Const.ROLE_CMD_DRESS_UNLOCK]: createDressUnlockView,
    [Const.ROLE_CMD_ZAIJU_UNLOCK]: createZaijuUnlockView,
    [Const.ROLE_CMD_CREATE_PET]: createCreatePetView,
    [Const.ROLE_CMD_RECHARGE_FF]: createRechargeFFView,
    [Const.ROLE_CMD_PROPERTY_UPDATE]: createPropertyItemView,
    [Const.ROLE_CMD_KNOWLEDGE_INC_EXP]: createKnowledgeExpView,
    [Const.ROLE_CMD_PET_INC_EXP]: createPetIncExpView,
    [Const.ROLE_CMD_UPDATE_NPC_RS]: createNpcRsView,
  },
});

export const ROLE_CHANGES_SCHEME_UPDATE = (): RoleChangesScheme => ({
  mode: Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE,
  layout: {
    groups: [
      group(350, 18, 2, Const.ROLE_CMD_KNOWLEDGE_INC_EXP, Const.ROLE_CMD_PET_INC_EXP, Const.ROLE_CMD_ZAIJU_UNLOCK),
      group(350, 18, 2, Const.ROLE_CMD_SKILL_INC_EXP),
      group(300, 18, 2, Const.ROLE_CMD_PROPERTY_UPDATE),
      group(100, 100, 4, Const.ROLE_CMD_BAG_UPDATE, Const.ROLE_CMD_CREATE_PET),
      group(350, 18, 2, Const.ROLE_CMD_UPDATE_NPC_RS),
    ],
    paddingY: 15,
  },
  creators: {
    [Const.ROLE_CMD_KNOWLEDGE_INC_EXP]: createKnowledgeExpView,
    [Const.ROLE_CMD_PET_INC_EXP]: createPetIncExpView,
    [Const.ROLE_CMD_ZAIJU_UNLOCK]: createZaijuUnlockView,
    [Const.ROLE_CMD_SKILL_INC_EXP]: createSkillExpView,
    [Const.ROLE_CMD_PROPERTY_UPDATE]: createPropertyItemView,
    [Const.ROLE_CMD_BAG_UPDATE]: createBagItemView_Img,
    [Const.ROLE_CMD_CREATE_PET]: createCreatePetView,
    [Const.ROLE_CMD_UPDATE_NPC_RS]: createNpcRsView,
  },
});
