/*
 * Adds a list of recent winners to an activity page, and a way to open the result of a draw.
 * Taking an activity stores its title and type and then asks for the history. The answer arrives
 * in the `cp_rewardHistory` setter, where the stored title is written into each row.
 */
import { getEntityInfo } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import type { View } from '../../../core/screen/View';
import { screens } from '../../../defs/screens/screens';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { ClaimReply } from '../../../model/activity/claims';
import type { Winner } from '../../../model/activity/draws';
import type { List } from '../../../platform/controls/List';
import { activityPage } from '../shared/activityPage';
import type { ClassOf } from '../shared/ClassOf';
import { titleOf, typeOf } from '../shared/record';
import type { WinnerRow } from './RewardHistoryItem';

/** The page of an activity that lists what all players have won lately. */
export function winnersPage<B extends ClassOf<View & { m_list_History: List }>>(Base: B) {
  abstract class WinnersPage extends activityPage(Base) {
    m_activityName = '';
    m_activityType = 0;

    override takeActivity(data: ShowData): void {
      // Stored before the history is asked for, since the rows in `cp_rewardHistory` need the
      // title.
      this.m_activityName = titleOf(data);
      this.m_activityType = typeOf(data);
      super.takeActivity(data);
      getEntityInfo('activityEntity', 'cp_rewardHistory', { para: this.m_activityId });
    }

    set cp_rewardHistory(winners: readonly Winner[]) {
      this.m_list_History.array = winners.map((one): WinnerRow => ({
        ...one,
        activityName: this.m_activityName,
      }));
    }

    openResult(reply: ClaimReply): void {
      // The page's own id and type come after the spread, so they win over fields of the same name
      // in the reply.
      const opening = { ...reply, actId: this.m_activityId, activityType: this.m_activityType };
      Scene.loadDialog(screens.LotteryResult.url, false, opening);
    }
  }
  // The cast keeps the static members of `Base` visible to classes that extend the result.
  return WinnersPage as B & typeof WinnersPage;
}
