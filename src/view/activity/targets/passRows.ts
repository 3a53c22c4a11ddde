/*
 * Turns the data of a pass activity into claim rows by lining up parallel arrays: the position of
 * a copy in `paras` also picks its items, its passed flag and its entry in `claimed`. The rows are
 * sorted afterwards, so `index` identifies a copy and the place in the result does not.
 */
import { t_copy_name, t_copy_name_para } from '../../../defs/tables/columns';
import type { Shown } from '../../../model/activity/kinds';
import { cellText } from '../../../rules/text/cellText';
import { stringFormat } from '../../../rules/text/parameters';
import type { ClaimRow } from '../shared/claimRow';
import { dataOf, idOf } from '../shared/record';

/** A row for each copy of a pass: what can be claimed first, what was claimed last. */
export function passRows(data: Shown<'abyssPass'>, needsPassing = false): ClaimRow[] {
  const { paras, itemsArr, title } = dataOf(data);
  const rows = paras.map((copyId, index) => {
    const copy = data.copyCfg[copyId];
    return {
      activityId: idOf(data),
      index,
      title: stringFormat(title, [cellText(copy?.[t_copy_name], copy?.[t_copy_name_para])]),
      items: itemsArr[index],
      isReached: data.passed[index],
      hasGet: data.claimed.includes(index) && (data.passed[index] || !needsPassing),
    };
  });
  // Claimable rows get 0, unreached ones 1 and claimed ones 2. The sort is stable, so copies keep
  // their order within a group.
  const groupOf = ({ hasGet, isReached }: ClaimRow): number => (hasGet ? 2 : isReached ? 0 : 1);
  return rows.sort((a, b) => groupOf(a) - groupOf(b));
}
