import { Dictionary, View } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { KVPairView } from 'g2/view/common/KVPairView';

/** A pet's values in a fight, kept up to date while shown. */
export class PetPropertiesView extends View {
  static readonly CELL_WIDTH = 170;
  static readonly CELL_HEIGHT = 38;
  static readonly DISPLAY_PROPERTIES: readonly number[] = [
    Const.PROPERTY_MAX_HP,
    Const.PROPERTY_DEF,
    Const.PROPERTY_BH_ATK,
    Const.PROPERTY_BH_HIT,
    Const.PROPERTY_BH_CRIT,
    Const.PROPERTY_BH_ATK_SPD,
    Const.PROPERTY_MIS,
    Const.PROPERTY_CRIT_RES,
    Const.PROPERTY_MOV_SPD,
  ];

  private m_userData: InfoPet | null = null;
  private readonly m_propertieViews = new Dictionary<number, KVPairView>();

  constructor(width: number, height: number, left: number, top: number, gapX: number, gapY: number, columns: number) {
    super();
    this.size(width, height);
    const { CELL_WIDTH, CELL_HEIGHT, DISPLAY_PROPERTIES: ids } = PetPropertiesView;
    const { poss } = Base.tableLayout(left, top, 0, 0, gapX, gapY, CELL_WIDTH, CELL_HEIGHT, columns, ids.length);
    for (const [i, id] of ids.entries()) {
      const row = this.addChild(new KVPairView(CELL_WIDTH, CELL_HEIGHT, '#cbc4b1', '#fcfdff'));
      row.pos(poss[i].x, poss[i].y);
      row.setBG('#000000', i % 2 ? 0.65 : 0.2);
      row.setKey(G2PetMgr.getPetPropertyName(id));
      Object.assign(row.m_valueLabel, { x: CELL_WIDTH - 10, anchorX: 1 });
      this.m_propertieViews.set(id, row);
    }
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this.onEventPropertyUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, this.onEventKnowledgeLvExpUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_HP_UPDATE, this.onEventPetHPUPdate);
  }

  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
    this.refreshView();
  }

  refreshView(): void {
    const pet = this.m_userData;
    if (!pet) return Log.error('PetPropertiesView.refreshView():null petInfo');
    const role = G2RoleMgr.inst().getMyRoleInfo();
    const roleProperties = role?.getPropertyDic() ?? null;
    const roleLv = role && G2KnowledgeMgr.inst().getMainKnowledgeLv();
    for (const [i, id] of this.m_propertieViews.keys.entries()) {
      const value = pet.getProperty(id, roleProperties, roleLv);
      const text = id === Const.PROPERTY_MAX_HP ? `${pet.hp}/${value}` : Common.propertyFormat(id, value);
      this.m_propertieViews.values[i].setValue(text);
    }
  }

  onEventPropertyUpdate(update: Dictionary<number, unknown>): void {
    const counts = [Const.PROPERTY_PET_HP_RATIO, Const.PROPERTY_PET_ATK_RATIO].some(id => update.get(id));
    if (counts && this.m_userData) this.refreshView();
  }
  onEventKnowledgeLvExpUpdate(knowledgeID: number, oldLv: number, newLv: number): void {
    const counts = oldLv !== newLv && knowledgeID === G2KnowledgeMgr.inst().getMainKnowledgeID();
    if (counts && this.m_userData) this.refreshView();
  }
  onEventPetHPUPdate(petID: string): void {
    if (petID === this.m_userData?.id) this.refreshView();
  }
}
