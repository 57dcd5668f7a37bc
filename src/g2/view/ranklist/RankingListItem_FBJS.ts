import type { InfoRankingData, InfoRankingUserData_FBJS } from 'g2/info/InfoRankingList';
import { TEXT_F } from 'g2/lang/LangMgr';
import { RoleMembersView } from 'g2/view/common/RoleMembersView';
import { RankingItem_FBJSUI } from 'ui/ranklist/RankingItem_FBJSUI';

/** A team, and how long it took. */
export class RankingListItem_FBJS extends RankingItem_FBJSUI {
  private readonly m_membersView = this.ui_membersPH.addChild(new RoleMembersView());

  setUserData({ rank, data }: { rank: number; data: InfoRankingData<InfoRankingUserData_FBJS> }): void {
    this.ui_ranking.text = `NO.${rank}`;
    this.ui_time.text = TEXT_F('@C_COMMON_FORMATSECONDS_4', data.sortNum);
    this.m_membersView.setUserData(data.userData.teamMembers);
  }
}
