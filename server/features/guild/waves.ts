/*
 * Keeps the guild dungeon's progress: which boss of a chapter is next, what a felled wave changes,
 * and who is rewarded. Waves and victors are stored by boss id on guild.dungeon. fightWaves plays
 * a neighbour's turns by asking currentBoss for a target and passing it to fellWave.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import type { Deeds } from '../../players/Deed';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { Action } from '../../services/Action';
import type { Guild } from './guilds';
import { mailTo } from './mailTo';

const { 2: WAVES } = parameters[id_c_game.guildCopyCfg]!;

export const dungeonDeeds = {
  guildFights: { task: task.guildCopy, opening: 'guildCopy', isTallied: true },
  guildChapters: { task: task.guildChapter, isTallied: true },
} satisfies Deeds;

type Chapter = NamedRow<'t_guildCopy'>;

const bossesOf = ({ section }: Chapter): number[] => range(section![0], section![1]);

/**
 * Bosses fall in order, and undefined means that the chapter is cleared.
 */
export const currentBoss = ({ dungeon }: Guild, chapter: Chapter): number | undefined =>
  bossesOf(chapter).find((id) => (dungeon.waves[id] ?? 0) < WAVES!);

/** The last wave of a boss, and of a chapter, rewards all who have helped. */
export function fellWave(
  action: Action,
  guild: Guild,
  chapter: Chapter,
  bossId: number,
  victor: Player,
): void {
  const { waves, victors } = guild.dungeon;
  // One entry for each wave, so a player may appear repeatedly; the Set in helpers rewards him
  // once.
  (victors[bossId] ??= []).push(victor.id);
  waves[bossId] = (waves[bossId] ?? 0) + 1;
  // Expects a boss that currentBoss still offers: a wave beyond the last would pass here and mail
  // the rewards again.
  if (waves[bossId] < WAVES!) return;
  const helpers = (bosses: number[]): Set<number> =>
    new Set(bosses.flatMap((id) => victors[id] ?? []).filter((id) => id in guild.members));
  const ofBoss = {
    to: helpers([bossId]),
    type: mailTypeKey.guildBoss,
    goods: rowOf('t_guildCopyBoss', bossId)!.lastShotAward,
  };
  // Asked after the wave was counted, so the boss just felled no longer shows up as current.
  if (currentBoss(guild, chapter) !== undefined) return mailTo(action, [ofBoss]);
  const all = helpers(bossesOf(chapter));
  mailTo(action, [ofBoss, { to: all, type: mailTypeKey.guildChapter, goods: chapter.award }]);
  for (const player of [...all].flatMap((id) => action.players.get(id) ?? [])) {
    if (!isNeighbour(player)) action.callOf(player).player.did(dungeonDeeds.guildChapters);
  }
}

/** A neighbour fights in the hardest chapter that he can stand; answers how many of his fights found a boss. */
export function fightWaves(action: Action, guild: Guild, neighbour: Player, fights: number): number {
  const level = neighbour.user[dsConsts.UserEntity.lvl];
  // The chapter's first boss sets the level that a neighbour needs.
  const isFit = ({ openLvl, section }: Chapter): boolean =>
    guild.level >= openLvl! && level >= rowOf('t_monster', section![0])!.level!;
  const chapters = rowsOf('t_guildCopy').filter(isFit);
  for (let fought = 0; fought < fights; fought++) {
    // Looked up anew for each fight, as the last one may have finished a boss or a chapter.
    const chapter = chapters.findLast((one) => currentBoss(guild, one) !== undefined);
    // With 5 fights wanted and 2 waves left, this answers 2, and liveDay credits only those.
    if (!chapter) return fought;
    fellWave(action, guild, chapter, currentBoss(guild, chapter)!, neighbour);
  }
  return fights;
}
