import { Dictionary, View } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { PropertyView } from 'g2/view/common/PropertyView';
import { CategoryFrame } from './categoryFrame';

const GRID = { width: 225, height: 18, columns: 3, gapX: 15, gapY: 16, left: 16, top: 6, right: 16, bottom: 6 };

/** The bonus of each type of weapon for hits at hand, and from afar. */
const WEAPON_BONUS: Record<number, Record<number, number>> = {
  [Const.PROPERTY_DISPLAY_MEL_EN]: {
    [Const.WEAPON_TYPE_BH]: Const.PROPERTY_BH_ADD_ATK,
    [Const.WEAPON_TYPE_MELEE]: Const.PROPERTY_MELEE_ADD_ATK,
    [Const.WEAPON_TYPE_SHIELD]: Const.PROPERTY_SHIELD_ADD_ATK,
  },
  [Const.PROPERTY_DISPLAY_RAG_EN]: {
    [Const.WEAPON_TYPE_BOW]: Const.PROPERTY_BOW_ADD_ATK,
    [Const.WEAPON_TYPE_PISTOL]: Const.PROPERTY_PISTOL_ADD_ATK,
    [Const.WEAPON_TYPE_RIFLE]: Const.PROPERTY_RIFLE_ADD_ATK,
  },
};

/** All values of the role, in three groups. */
export class RolePropertyView extends View {
  static readonly CATEGORY_PADDING_Y = 20;

  // biome-ignore format: three a row, as they are shown
  private readonly m_data = [
    { name: '@C_ROLEPROPETY_NAME1', propertys: [
      Const.PROPERTY_DISPLAY_HP_MAX_HP, Const.PROPERTY_DISPLAY_HUG_MAX_HUG, Const.PROPERTY_DISPLAY_ENG_MAX_ENG,
      Const.PROPERTY_DISPLAY_CON, Const.PROPERTY_DISPLAY_STR, Const.PROPERTY_DISPLAY_AGI,
    ] },
    { name: '@C_ROLEPROPETY_NAME2', propertys: [
      Const.PROPERTY_DISPLAY_MEL_ATK, Const.PROPERTY_DISPLAY_MEL_ATK_SPD, Const.PROPERTY_DISPLAY_DEF,
      Const.PROPERTY_DISPLAY_MIS, Const.PROPERTY_DISPLAY_CRIT_RES, Const.PROPERTY_DISPLAY_MOV_SPD,
      Const.PROPERTY_DISPLAY_MEL_HIT, Const.PROPERTY_DISPLAY_MEL_CRIT, Const.PROPERTY_DISPLAY_MEL_PRO,
      Const.PROPERTY_DISPLAY_PST_HIT, Const.PROPERTY_DISPLAY_PST_CRIT, Const.PROPERTY_DISPLAY_PST_PRO,
      Const.PROPERTY_DISPLAY_RIF_HIT, Const.PROPERTY_DISPLAY_RIF_CRIT, Const.PROPERTY_DISPLAY_RIF_PRO,
      Const.PROPERTY_DISPLAY_BOW_HIT, Const.PROPERTY_DISPLAY_BOW_CRIT, Const.PROPERTY_DISPLAY_BOW_PRO,
      Const.PROPERTY_DISPLAY_HEV_HIT, Const.PROPERTY_DISPLAY_HEV_CRIT, Const.PROPERTY_DISPLAY_HEV_PRO,
      Const.PROPERTY_DISPLAY_THR_HIT, Const.PROPERTY_DISPLAY_THR_CRIT, Const.PROPERTY_DISPLAY_THR_PRO,
      Const.PROPERTY_DISPLAY_MEL_RES, Const.PROPERTY_DISPLAY_RAG_RES, Const.PROPERTY_DISPLAY_MEL_EN,
      Const.PROPERTY_DISPLAY_RAG_EN, Const.PROPERTY_DISPLAY_ADD_ATK,
    ] },
    { name: '@C_ROLEPROPETY_NAME3', propertys: [Const.PROPERTY_DISPLAY_RAD_RES, Const.PROPERTY_DISPLAY_PK] },
  ];
  /** Display id -> view. */
  private readonly m_propertyViews = new Dictionary<number, PropertyView>();

  constructor() {
    super();
    this.width = CategoryFrame.WIDTH;
    this.initPropertyViews();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, () => this.refreshPropertyValues());
  }
  private initPropertyViews(): void {
    let y = 0;
    for (const { name, propertys } of this.m_data) {
      const frame = this.addChild(new CategoryFrame(TEXT(name)));
      fillList(frame.list, { ...GRID, minWidth: CategoryFrame.LIST_WIDTH }, propertys, id => {
        const cell = new PropertyView();
        cell.setName(`${TEXT(Common.getPropertyDisplayName(id))}:`);
        this.m_propertyViews.set(id, cell);
        return cell;
      });
      frame.fit(GRID.height + GRID.gapY);
      frame.y = y;
      y += frame.height + RolePropertyView.CATEGORY_PADDING_Y;
    }
    this.height = y;
  }

  refreshPropertyValues(): void {
    const properties = G2PropertyMgr.inst().getPropertyDic();
    for (const [i, id] of this.m_propertyViews.keys.entries()) {
      const value = id in WEAPON_BONUS ? withWeapon(id, properties) : Common.getPropertyDisplayValue(id, properties);
      if (value === null) return Log.error('RolePropertyView.refreshPropertyValues: null weaponType.');
      const cell = this.m_propertyViews.values[i];
      cell.setValue(value);
      cell.setHelpID(Common.getPropertyDisplayHelpID(id));
    }
  }
}

/** Null when the type of the weapon is unknown. */
function withWeapon(displayID: number, properties: Dictionary<number, number>): string | null {
  const weaponType = G2EquipMgr.inst().getCurEquipPlanSelectWeaponType();
  if (weaponType === null) return null;
  const bonus = properties.get(WEAPON_BONUS[displayID][weaponType]) ?? 0;
  return `${(((properties.get(displayID) ?? 0) + bonus) / 100).toFixed(1)}%`;
}
