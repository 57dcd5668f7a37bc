import { type InfoRankingData, InfoRankingUserData_PATA } from 'g2/info/InfoRankingList';
import { TEXT_F } from 'g2/lang/LangMgr';
import { RoleFaceView2 } from 'g2/view/common/RoleFaceView2';
import { RankingItem_PATAUI } from 'ui/ranklist/RankingItem_PATAUI';

/** Somebody, and how high that one has climbed. */
export class RankingListItem_PATA extends RankingItem_PATAUI {
  private readonly m_faceView = this.ui_facePH.addChild(new RoleFaceView2(['FACE']));

  setUserData({ rank, data }: { rank: number; data: InfoRankingData<InfoRankingUserData_PATA> }): void {
    const { wave, time } = InfoRankingUserData_PATA.getWaveAndTimeFromSortNum(data.sortNum);
    this.ui_ranking.text = `NO.${rank}`;
    this.ui_wave.text = TEXT_F('@C_RANKLISTITEM_REFRESH1', wave);
    this.ui_time.text = TEXT_F('@C_RANKLISTITEM_REFRESH2', time);
    this.m_faceView.setUserData(data.userData.roleInfo);
  }
}
