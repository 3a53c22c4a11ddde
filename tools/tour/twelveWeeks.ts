import { activityId, KINDS } from '../../content/activities/calendar';
import { range } from '../../content/tables/table';
import type { Run } from '../../server/features/activity/Run';
import { hasIcon, running } from '../../server/features/activity/running';
import type { Player } from '../../server/players/Player';
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Kind } from '../../src/rules/activity/forms';
import { pastFirstDays } from './activityStops';
import { master, type Stop } from './Stop';
import type { Target } from './Target';
import type { Visit } from './Visit';

const DAY = 24 * 3600;
/** A row of eight, and a second one for what a newcomer has not yet done. */
const GRID_PLACES = 11;

/** The taps that lead from the field to an activity. */
export function wayTo(run: Run): Target[] {
  const { kind, plan } = run;
  if (!hasIcon(run)) return ['m_img_Recharge', ...(kind === 'feeding' ? ['m_btn_Feeding'] : [])];
  const row: Target = ['m_list_Activity', plan.title, 'Bg'];
  if (plan.group === group.youXuanUIType) return ['mainAct', row];
  if (plan.group === group.limitUIType) return ['limitAct', row];
  return [['FightTopMenu', plan.group === group.exchangeUIType ? 'goddrop2' : plan.icon]];
}

const progressOf = ({ user }: Player) => user[dsConsts.UserEntity.activity];
const FIRST_RECHARGE = activityId('firstRecharge');

const isHeldBack = ({ kind, player }: Run): boolean =>
  kind === 'exchangeLimit' && !(FIRST_RECHARGE in progressOf(player));

/** By visit: the start of the round in which each kind was last opened. */
const opened = new WeakMap<Visit, Map<Kind, number>>();

async function openNewRounds(visit: Visit): Promise<void> {
  const rounds = opened.get(visit) ?? new Map<Kind, number>();
  opened.set(visit, rounds);
  await visit.ask('see', ['FightTopMenu', 'm_grp_Items', 0]);
  await visit.ask('gone', ['FightTopMenu', 'm_grp_Items', GRID_PLACES]);
  for (const run of visit.world.services.game.actFor(visit.player, running)) {
    if (rounds.get(run.kind) === run.round.start || isHeldBack(run)) continue;
    rounds.set(run.kind, run.round.start);
    const way = wayTo(run);
    for (const target of way) await visit.act('tap', target);
    await visit.ask('gone', way.at(-1)!);
    await visit.ask('closeAll');
  }
}

function checkAllMet(visit: Visit): void {
  const unmet = KINDS.filter((kind) => !opened.get(visit)!.has(kind));
  if (unmet.length > 0) throw new Error(`these have never run: ${unmet.join(', ')}`);
}

/** Comes back every week, and opens each activity in each of its rounds. */
export const twelveWeeks = (): Stop =>
  range(1, 11)
    .reduce(
      (stop, week) =>
        stop
          .comeBack(7 * DAY)
          .until('OfflineGain', 20)
          .tap(['OfflineGain', 'sure'])
          .step(`week ${week}`, openNewRounds),
      pastFirstDays(
        master
          .with((player) => {
            for (const kind of ['tmFund', 'lvGift'] as const) delete progressOf(player)[activityId(kind)];
          })
          .step('first week', openNewRounds),
      )
        .comeBack(DAY)
        .until('OfflineGain', 20)
        .tap(['OfflineGain', 'sure'])
        .step('after the first days', openNewRounds)
        // He pays while he is away, for then the sales begin that week 1 looks at.
        .comeBack(1)
        .with((player) => (progressOf(player)[FIRST_RECHARGE] = 1)),
    )
    .step('every kind', checkAllMet);
