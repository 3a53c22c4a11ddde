import { isPlainObject } from '../../../src/core/base/values';
import type { GuildRankRow, RankRow } from '../../../src/defs/protocol/battleMessages';
import type { ById } from '../../players/records';
import type { Action } from '../../services/Action';
import { shared } from '../shared';
import { lastEndedWar, warOfWeek } from './warTimes';

/** What somebody has done in a war. He fights for the guild with which he first came. */
export interface Warrior extends RankRow {
  readonly guildId: number;
  /** 1 for each box of the score that he has taken. */
  boxes: number[];
  eggs: number;
}

export interface Wars {
  /** The latest war that a player has entered. */
  current: { opens: number; warriors: ById<Warrior> };
  /** The latest that was decided. */
  last: {
    opens: number;
    winnerId: number;
    guilds: (GuildRankRow & { chairmanName: string })[];
    players: RankRow[];
  };
}

/** Whether all entries of lists and maps are records; what is missing can be made up. */
const areRecords = (...entries: unknown[]): boolean =>
  entries.every((list) => Object.values(list ?? {}).every(isPlainObject));

const isWars = (saved: unknown): boolean => {
  const { current, last } = (saved ?? {}) as Partial<Wars>;
  return areRecords(current?.warriors, last?.guilds, last?.players);
};

/** By server. */
export const wars = shared<Wars>(
  'guildWar',
  () => ({
    current: { opens: 0, warriors: {} },
    last: { opens: 0, winnerId: 0, guilds: [], players: [] },
  }),
  isWars,
);

export const openWars = (action: Action, serverId: number): Wars => wars.change(action, serverId);

/** Whether the war that opens then is decided. Its week tells, for an update may have moved the hour since. */
export const isDecided = ({ last }: Readonly<Wars>, opens: number): boolean =>
  warOfWeek(last.opens).opens >= opens;

/** Wars that a clock has brought too early have not been, so that each is fought from the start and rewarded once. */
export function forgetFuture(record: Wars, now: number): void {
  record.last.opens = Math.min(record.last.opens, lastEndedWar(now).opens);
  record.current = { opens: 0, warriors: {} };
}

/** Those who have scored, the best first. */
export const byScore = (warriors: ById<Warrior>): Warrior[] =>
  Object.values(warriors)
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score);
