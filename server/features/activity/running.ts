/*
 * Joins the rule tables of all kinds of activity and leads a player's activities through their
 * rounds. The calendar remembers for each activity the start of the round to which its progress
 * belongs; turnRounds compares it with the present round, drops what is outdated and begins what
 * is new. turnCalendar and bringCalendarBack prepare the calendar and then both go through
 * turnRounds. The remaining functions pick out runs and turn them into what clients receive,
 * asking the rules of the kind wherever these have a say.
 */
import { activityId, ENTRIES, type Entry, HELP_IDS } from '../../../content/activities/calendar';
import { FOLDS } from '../../../content/activities/Plan';
import { newActivityTypeKey as type } from '../../../src/defs/enums/activities';
import { openRequireTypeKey } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Kind } from '../../../src/rules/activity/forms';
import type { Player } from '../../players/Player';
import { key } from '../../services/input';
import { startOfDay } from '../../services/serverDay';
import type { Call } from '../Feature';
import { type Calendar, calendarOf } from './calendarOf';
import { doings } from './doings';
import { carnivalRules } from './rules/carnival';
import { exchangeRules } from './rules/exchanges';
import { lotteryRules } from './rules/lotteries';
import { offerRules } from './rules/offers';
import { settleTargetDays, sevenTargetRules } from './rules/sevenTarget';
import { targetRules } from './rules/targets';
import { turntableRules } from './rules/turntables';
import { Run, type Rules, type RuleTable } from './Run';

const user = dsConsts.UserEntity;
const field = dsConsts.ActivityEntity;
const { activity, extData } = dsConsts.ExActivity;

const RULES: RuleTable = {
  ...offerRules,
  ...targetRules,
  ...exchangeRules,
  ...lotteryRules,
  ...turntableRules,
  carnival: carnivalRules,
  sevenTarget: sevenTargetRules,
};

/**
 * A kind without rules gets an empty object, so callers must treat each hook as optional.
 */
export const rulesOf = <K extends Kind>({ kind }: Run<K>): Rules<K> => RULES[kind] ?? {};

/**
 * Entries for which Run.at gives no run drop out through the empty list.
 */
export const running = (call: Call): Run[] => ENTRIES.flatMap((entry) => Run.at(call, entry) ?? []);

export const withId = (runs: readonly Run[], id: unknown): Run | undefined =>
  runs.find((run) => run.id === key(id));

/**
 * Looks up the round in which the player last took part, by its stored start, and lets the rules
 * decide whether it still matters. Without a stored start there is nothing to linger.
 */
function lingering(call: Call, entry: Entry): Run | undefined {
  const start = calendarOf(call.player).starts[entry.id];
  const run = start === undefined ? undefined : Run.at(call, entry, start);
  return run && rulesOf(run).lingers?.(run) ? run : undefined;
}

/** What clients are told of: the running activities, and ended ones that linger. */
export const listed = (call: Call): Run[] =>
  ENTRIES.flatMap((entry) => Run.at(call, entry) ?? lingering(call, entry) ?? []);

/** Marks of the gold pass are places of rows, and it has lost its first row. */
function moveGoldPass({ user: record }: Player, calendar: Calendar): void {
  // The shift must happen once per player, since a second pass would move the marks again.
  if (calendar.isPassMoved) return;
  calendar.isPassMoved = true;
  const id = activityId('goldPass');
  const claimed = record[user.activity][id] as number[] | undefined;
  // The mark of the lost row vanishes and the others move down by one: [0, 1, 3] becomes [0, 2].
  if (claimed) record[user.activity][id] = claimed.flatMap((row) => (row > 0 ? row - 1 : []));
}

/** Once a day: forgets the progress of rounds that have ended, and begins the new ones. */
export function turnCalendar(call: Call): void {
  const { player, now } = call;
  const calendar = calendarOf(player);
  moveGoldPass(player, calendar);
  // Later calls on the same day begin just those activities that have no stored start; known ones
  // wait for the next day.
  if (calendar.day === startOfDay(now)) {
    // An update may have brought some since.
    const unbegun = ENTRIES.filter(({ id }) => !(id in calendar.starts));
    return turnRounds(call, false, unbegun);
  }
  calendar.day = startOfDay(now);
  // This has to precede turnRounds, which may delete the progress of rounds that have ended.
  settleTargetDays(call);
  turnRounds(call, true);
  // Recorded after the rounds have turned, so that a round which begins today already has its
  // progress.
  player.did(doings.daysPlayed);
}

/** A round of the future goes on as the present one of its kind. */
export function bringCalendarBack(call: Call): void {
  const { player, now } = call;
  const calendar = calendarOf(player);
  calendar.day = startOfDay(now);
  for (const entry of ENTRIES) {
    const run = Run.at(call, entry);
    // A start later than now can only come from a clock that was ahead. Setting it to the present
    // round makes turnRounds see no change, which saves the progress from deletion.
    if (run && calendar.starts[run.id] > now) calendar.starts[run.id] = run.round.start;
  }
  turnRounds(call, false);
}

function turnRounds(call: Call, isNewDay: boolean, entries = ENTRIES): void {
  const { player } = call;
  const calendar = calendarOf(player);
  for (const entry of entries) {
    const { id } = entry;
    const run = Run.at(call, entry);
    // A lingering activity keeps both its start and its progress until its rules let go of it.
    if (!run && lingering(call, entry)) continue;
    // This also catches an activity that has ended, as its missing run gives undefined, which
    // differs from the stored start.
    if (id in calendar.starts && calendar.starts[id] !== run?.round.start) {
      delete player.user[user.activity][id];
      delete calendar.starts[id];
    }
    if (!run) continue;
    const rules = rulesOf(run);
    // Must be read before the next line stores the start, or no round would ever look new.
    const isNew = calendar.starts[id] !== run.round.start;
    calendar.starts[id] = run.round.start;
    // Existing progress is kept. This comes before newDay, whose rules write into the progress and
    // need it in place.
    if (rules.begin) run.progress ??= rules.begin(run);
    // A round that begins in the middle of a day gets its newDay at once as well.
    if (isNew || isNewDay) rules.newDay?.(run);
  }
}

export const dataOf = (run: Run): object => rulesOf(run).data?.(run) ?? run.data;

/** No list shows the activities of this group. */
const UNLISTED = -1;

export const hasIcon = (run: Run): boolean => rulesOf(run).hasIcon?.(run) ?? true;

/** An activity as clients get it. */
export function exActivity(run: Run): object {
  const { title, icon, banner, group, sort, level, isProminent } = run.plan;
  // An activity without an icon is still sent, but with group -1. The flags persist and showEffect
  // go out as 0 or 1, and persist holds for a sort up to FOLDS.
  return {
    [activity]: {
      [field.id]: run.id,
      [field.type]: type[run.kind],
      [field.title]: title,
      [field.icon]: icon,
      [field.showGroup]: hasIcon(run) ? group : UNLISTED,
      [field.imgBg]: banner,
      [field.startTime]: run.round.start,
      [field.endTime]: run.round.end,
      [field.actData]: dataOf(run),
      [field.sort]: sort,
      [field.helpId]: HELP_IDS.get(run.id),
      [field.exData]: {
        cond: level ? `${openRequireTypeKey.lvl},${level}` : '',
        persist: Number(sort <= FOLDS),
        showEffect: Number(isProminent ?? false),
      },
    },
    [extData]: rulesOf(run).extra?.(run) ?? {},
  };
}

/**
 * Merely looks for the key in the saved state and creates nothing.
 */
export const hasCalendar = (player: Player): boolean => 'activityRounds' in player.state.more;
