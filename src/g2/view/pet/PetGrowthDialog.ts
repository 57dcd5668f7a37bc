import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2Theme } from 'g2/Theme';
import { PetGrowthDialogUI } from 'ui/pet/PetGrowthDialogUI';
import { closeWithPet } from './closeWithPet';
import { growthChart } from './growthChart';

const { formatGrowth, getGrowthIncVal } = G2PetMgr;

/** The gains of a pet at each level, beside the highest possible ones. */
export class PetGrowthDialog extends PetGrowthDialogUI {
  private m_userData: InfoPet | null = null;
  // biome-ignore format: a row a line
  private readonly m_rows = [
    [Const.PET_GROWTH_LIFE, Const.PROPERTY_MAX_HP, '@C_PETGROWTH_REFRESH1', this.ui_growthLifeVal, this.ui_growthLifeDes, this.ui_maxLife],
    [Const.PET_GROWTH_ATK, Const.PROPERTY_BH_ATK, '@C_PETGROWTH_REFRESH2', this.ui_growthAtkVal, this.ui_growthAtkDes, this.ui_maxAtk],
    [Const.PET_GROWTH_DEF, Const.PROPERTY_DEF, '@C_PETGROWTH_REFRESH3', this.ui_growthDefVal, this.ui_growthDefDes, this.ui_maxDef],
  ] as const;
  private readonly m_mgraphView = this.ui_mgraphPH.addChild(growthChart(90, 20));

  constructor() {
    super();
    const { m_mgraphView: chart, ui_mgraphPH: place } = this;
    chart.pos((place.width - chart.width) / 2, (place.height - chart.height) / 2);
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
    closeWithPet(this, () => this.m_userData?.id);
  }
  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
    this.refreshView();
  }

  refreshView(): void {
    const pet = this.m_userData;
    if (!pet) return Log.error('PetGrowthDialog.refreshView():null petInfo');
    this.ui_name.text = pet.getName();
    this.ui_quality.text = Const.getPetQualityName(pet.quality);
    this.m_mgraphView.setData(pet.getGrowthDicForDisplay());
    this.ui_total.text = formatGrowth(pet.getTotalGrowth());

    const isKnown = !!G2DataMgr.inst().lookupPet(pet.configID);
    if (!isKnown) Log.error(`PetGrowthDialog.refreshView():can't find pet config with id:${pet.configID}`);
    for (const [kind, propertyID, gain, valueLabel, gainLabel, maxLabel] of this.m_rows) {
      const value = pet.getGrowth(kind);
      const max = G2DataMgr.inst().getPetMaxGrowth(pet.configID, kind);
      valueLabel.text = formatGrowth(value);
      valueLabel.color = value >= max ? G2Theme.COLOR_HIGH_LIGHT_YELLOW : '#d9d8d6';
      gainLabel.text = TEXT_F(gain, getGrowthIncVal(propertyID, value));
      if (isKnown) maxLabel.text = `成长上限:[${formatGrowth(max)}]`;
    }
  }
}
registerView('g2.view.pet.PetGrowthDialog', PetGrowthDialog);
