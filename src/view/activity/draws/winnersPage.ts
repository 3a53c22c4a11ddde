// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type ScreenClass = abstract new (...args: any[]) => View & { m_list_History: List };

/** The page of an activity that lists what all players have won lately. */
export function winnersPage<B extends ScreenClass>(Base: B) {
  abstract class WinnersPage extends activityPage(Base) {
    m_activityName = '';
    m_activityType = 0;

    override takeActivity(data: ShowData): void {
      this.m_activityName = titleOf(data);
      this.m_activityType = typeOf(data);
      super.takeActivity(data);
      getEntityInfo('activityEntity', 'cp_rewardHistory', { para: this.m_activityId });
    }

    set cp_rewardHistory(winners: readonly Winner[]) {
      this.m_list_History.array = winners.map((one): WinnerRow => ({ ...one, activityName: this.m_activityName }));
    }

    openResult(reply: ClaimReply): void {
      const opening = { ...reply, actId: this.m_activityId, activityType: this.m_activityType };
      Scene.loadDialog(screens.LotteryResult.url, false, opening);
    }
  }
  return WinnersPage;
}
