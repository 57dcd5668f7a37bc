import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { type GraphScheme, MGraphView } from 'g2/view/common/MGraphView';

const KINDS = [Const.PET_GROWTH_LIFE, Const.PET_GROWTH_DEF, Const.PET_GROWTH_ATK];
/** Colours of a chart on a page full of other things. */
export const LAMP_LIGHT = { baseColor: '#85775f', dataFillColor: '#f2a900', dataLineColor: '#ffd064' };

/** The growth of a pet, beside the highest growth of any pet. The first axis points up. */
export function growthChart(radius: number, nameSize: number, colours: Partial<GraphScheme> = {}): MGraphView {
  const chart = new MGraphView();
  chart.setScheme({
    radius,
    dims: KINDS.map(id => ({
      id,
      name: TEXT(Const.getPetGrowthName(id)),
      max: G2DataMgr.inst().getPetGrowthMaxDivBase(id),
    })),
    startAng: 270,
    baseAlpha: 1,
    baseColor: '#494949',
    dataAlpha: 0.5,
    dataFillColor: '#0f4a4a',
    dataLineColor: '#07a7a7',
    nameColor: '#dcdcdc',
    nameSize,
    valueColor: '#dcdcdc',
    valueSize: 16,
    fixPoint: 1,
    ...colours,
  });
  return chart;
}
