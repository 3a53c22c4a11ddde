/*
 * Decides whether a boss of the devil field can be entered and, if not, which reason the player
 * reads. The checks run in a fixed order and the first that fails gives the text; undefined means
 * the way is free.
 */
import { newDate } from '../../../core/base/serverClock';
import { BossBattleType as kind } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { c_bossOther_fightTime, c_bossOther_startTime } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { BossList } from '../../../model/boss/bossLists';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { checkNextRefreshTime, entryWaitLeft, todayAt, type WaitingKind } from '../../../rules/bossEntries';
import { between } from '../../../rules/time/dates';
import { addSeconds } from '../../../rules/time/serverDays';
import { isTired } from '../entering';

/**
 * These are only the words of the message. The check reckons from the table, so a change of hours
 * there has to be made here too.
 */
const GUILD_HOURS = ['21:20', '21:30'] as const;

function isGuildHour({ bossCfg }: ListedBoss): boolean {
  const [hour, minute] = checkNextRefreshTime(bossCfg[c_bossOther_startTime]!);
  const start = todayAt([Number(hour), Number(minute)]);
  // Without a fight time the span shrinks to the start itself.
  return between(newDate(), start, addSeconds(start, bossCfg[c_bossOther_fightTime] ?? 0));
}

/** Why the player cannot go to a boss of the devil field now. */
export function obstacleTo(boss: ListedBoss, list: BossList): string | undefined {
  const isGuildBoss = boss.type === kind.csGuildBoss;
  // Comes before the check of hp, so outside the hours a fallen guild boss yields the hours.
  if (isGuildBoss && !isGuildHour(boss)) return getLang(Lang.fightHours, ...GUILD_HOURS);
  if (boss.hp <= 0) return getLang(Lang.bossAsleep);
  if (isGuildBoss && !list.guildId) return getLang(Lang.joinGuildFirst);
  const wait = entryWaitLeft(boss.type as WaitingKind, list.userId);
  if (wait > 0) return getLang(Lang.reenterIn, wait);
  // Fatigue holds back only from the devils.
  return !isGuildBoss && isTired(list) ? getLang(Lang.noOwningLeft) : undefined;
}
