import { InfoRankingUserData_PATA, type RankedPlace } from 'g2/info/InfoRankingList';
import { TEXT_F } from 'g2/lang/LangMgr';
import { RoleFaceView2 } from 'g2/view/common/RoleFaceView2';
import { RankingItem_PATAUI } from 'ui/ranklist/RankingItem_PATAUI';

type Place = RankedPlace<InfoRankingUserData_PATA>;

/** A role with the height that it has climbed. */
export class RankingListItem_PATA extends RankingItem_PATAUI {
  private readonly m_faceView = this.ui_facePH.addChild(new RoleFaceView2(['FACE']));
  private m_userData: Place | null = null;

  setUserData(place: Place): void {
    this.m_userData = place;
    const { rank, data } = place;
    const { wave, time } = InfoRankingUserData_PATA.getWaveAndTimeFromSortNum(data.sortNum);
    this.ui_ranking.text = `NO.${rank}`;
    this.ui_wave.text = TEXT_F('@C_RANKLISTITEM_REFRESH1', wave);
    this.ui_time.text = TEXT_F('@C_RANKLISTITEM_REFRESH2', time);
    this.m_faceView.setUserData(data.userData.roleInfo);
  }
  getUserData(): Place | null {
    return this.m_userData;
  }
}
