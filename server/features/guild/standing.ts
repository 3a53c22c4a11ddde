import { rowOf, rowsOf } from '../../../content/data';
import { GiftGoal } from '../../../content/tables/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import type { Pairs } from '../../../src/defs/tables/cells';
import { underFlag } from '../../../src/rules/guild';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { dailyKeepsake, keepsake, weeklyKeepsake } from '../Feature';
import type { Guild } from './guilds';

/** What a player takes along from guild to guild. */
interface Standing {
  contribution: number;
  /** By id of the gift pack. */
  gifts: ById<[isEarned: number, isTaken: number]>;
  wasCritical: number;
  lastSeen?: number;
  leftAt?: number;
  dissolvedAt?: number;
  /** Copied from the guild, because strength is worked out from the player alone. Level 0 without a guild. */
  flag: { level: number; title: number };
}

export const standingOf = keepsake<Standing>('guild', () => ({
  contribution: 0,
  gifts: {},
  wasCritical: 0,
  flag: { level: 0, title: 0 },
}));

export const memberDay = dailyKeepsake('guildDay', () => ({
  donations: {} as ById<[count: number]>,
  chests: [0, 0, 0, 0, 0],
  welfareChests: [0, 0, 0],
}));

export const memberWeek = weeklyKeepsake('guildWeek', () => ({ chests: [0, 0, 0] }));

/** Counts towards the member's level, and gives as many points to spend. */
export function contribute(player: Player, points: number): void {
  standingOf(player).contribution += points;
  player.give([[item.guildAct, points]]);
}

export function memberLevelOf(player: Player): number {
  const { contribution } = standingOf(player);
  return rowsOf('c_lvl').filter(({ rankFileNeedAct = Infinity }) => rankFileNeedAct <= contribution).length;
}

/** Brings what the player has from his guild in line with it. */
export function followGuild(player: Player, guild: Readonly<Guild> | undefined): void {
  const standing = standingOf(player);
  standing.flag = { level: guild?.level ?? 0, title: guild?.members[player.id].title ?? 0 };
  if (!guild) return;
  const reached: ById<number> = {
    [GiftGoal.member]: 1,
    [GiftGoal.contribution]: standing.contribution,
    [GiftGoal.guildLevel]: guild.level,
  };
  for (const { id, type, targetValue } of rowsOf('c_guildGift')) {
    if (reached[type!] >= targetValue!) standing.gifts[id] ??= [1, 0];
  }
}

/** Nothing for a neighbour who was taken in too early: newcomers begin against such as him. */
export function flagProperties(player: Player): Pairs {
  if (!isOpen(player, 'guild')) return [];
  const { level, title } = standingOf(player).flag;
  return underFlag(rowOf('c_guildLvl', level)?.props, rowOf('c_guildEnnoble', title)?.props);
}
