/*
 * Turns the carnival's challenges into claim rows and lays the dots on them. Progress is stored by
 * challenge type while claims are stored by position, so challenges of one type share a count but
 * are claimed separately.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { activityTaskTypeKey as task } from '../../../defs/enums/tasks';
import type { Shown } from '../../../model/activity/kinds';
import { stringFormat } from '../../../rules/text/parameters';
import { CarnivalChallengeUI } from '../../../ui/activity';
import type { ClaimRow } from '../shared/claimRow';
import { dataOf, idOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { carnivalPanel } from './carnivalPanel';

/** These challenges count in ids of copies, which begin beyond these. */
const FIRST_COPY: Readonly<Record<number, number | undefined>> = {
  [task.passCooperateBoss]: 980_000,
  [task.passPataNum]: 8000,
};

/** Challenges that are met once in a carnival. */
export class CarnivalChallenge extends carnivalPanel(CarnivalChallengeUI) {
  showCarnival(data: Shown<'carnival'>): void {
    const { userActivity } = data;
    this.m_list_Challenge.array = dataOf(data).challenge.map(
      ({ type, para, title, items }, index): ClaimRow => {
        const done = userActivity?.challenge[type] ?? 0;
        // Types outside the table subtract nothing. For passPataNum, a para of 8050 and a done of
        // 8030 read as "30/50".
        const first = FIRST_COPY[type] ?? 0;
        return {
          activityId: idOf(data),
          index: `1_${index}`,
          title: stringFormat(title, [para - first]),
          progress: `${done && done - first}/${para - first}`,
          items,
          isReached: done >= para,
          hasGet: Boolean(userActivity?.challengeReward[index]),
        };
      },
    );
    getEntityPoint(['rd_carnivalChallengeList']);
  }

  /**
   * One flag for each challenge, in the order of the rows.
   */
  set rd_carnivalChallengeList(flags: readonly boolean[]) {
    layDots(this.m_list_Challenge, flags);
  }
}
