import type { InfoRankingUserData_FBJS, RankedPlace } from 'g2/info/InfoRankingList';
import { TEXT_F } from 'g2/lang/LangMgr';
import { RoleMembersView } from 'g2/view/common/RoleMembersView';
import { RankingItem_FBJSUI } from 'ui/ranklist/RankingItem_FBJSUI';

type Place = RankedPlace<InfoRankingUserData_FBJS>;

/** A team with its time. */
export class RankingListItem_FBJS extends RankingItem_FBJSUI {
  private readonly m_membersView = this.ui_membersPH.addChild(new RoleMembersView());
  private m_userData: Place | null = null;

  setUserData(place: Place): void {
    this.m_userData = place;
    const { rank, data } = place;
    this.ui_ranking.text = `NO.${rank}`;
    this.ui_time.text = TEXT_F('@C_COMMON_FORMATSECONDS_4', data.sortNum);
    this.m_membersView.setUserData(data.userData.teamMembers);
  }
  getUserData(): Place | null {
    return this.m_userData;
  }
}
